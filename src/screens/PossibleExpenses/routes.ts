/*
 * Describes two screens as plain data and keeps their components behind a dynamic import, so the
 * table can be read without loading them.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { Bucket } from '@/constants/classification';
import type { PossibleCardsParams } from './hooks/usePossibleCards';

export const routes = {
  PossibleCards: route<PossibleCardsParams | undefined>({
    screenView: 'PossibleCards',
    options: commonNavigationScreenOptions,
    // Tied to focus and not to mounting, so coming back to the screen runs it again.
    onFocus: ({ setImageRewardValue }) => setImageRewardValue(),
  }),
  LaterCardScreen: route<{ merchant_name: string; bucket: Bucket }>({
    screenView: 'LaterCardScreen',
    initialParams: { bucket: 'LATER' },
  }),
};

export const load = () => import('./screens');
