import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';

export const routes = {
  /** `intent` names the deletion in the analytics. */
  UnsubscribeDelete: route<{ intent?: string } | undefined>({
    screenView: 'UnsubscribeDelete',
    initialParams: { intent: 'DELETE_ACCOUNT' },
    holdsScreens: true,
  }),
  /** Deletes in one step, for who has asked for the reason already. */
  DeleteAccountConfirmation: route<
    { leaveReason?: string; reasonCategories?: unknown } | undefined
  >({ screenView: 'DeleteAccountConfirmation', options: commonNavigationScreenOptions }),
  DeleteAccountAfterConfirm: route({
    screenView: 'DeleteAccountAfterConfirm',
    options: commonNavigationScreenOptions,
  }),
};

export const load = () => import('./screens');
