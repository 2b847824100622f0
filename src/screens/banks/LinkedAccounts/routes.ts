/*
 * Declares the routes of the linked accounts with their params.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { route } from '@/kit/navigation/route';
import type { CardTexts } from './data/cardTexts';

export const routes = {
  MyCards: route({ screenView: 'MyCards' }),
  CardDetails: route<CardTexts & Pick<LinkedAccount, 'id'>>({ screenView: 'CardDetails' }),
  UnlinkingReason: route<{ account: LinkedAccount }>({ screenView: 'UnlinkingReason' }),
};

/**
 * Imported on demand, so that reading the routes does not load the screens.
 */
export const load = () => import('./screens');
