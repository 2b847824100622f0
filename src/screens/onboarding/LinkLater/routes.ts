import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { LinkLaterScreens } from './flow';

/** The home of those who have neither linked a bank nor sent statements. */
export const routes = {
  LinkLater: route<FlowParams<LinkLaterScreens>>({
    screenView: 'link_later_home',
    isRecorded: true,
    holdsScreens: true,
  }),
};

export const load = () => import('./screens');
