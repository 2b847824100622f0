/*
 * Maps the route names of the deletion to their components, typed against `routes`, of which
 * nothing but the type is imported here.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DeleteAccountAfterConfirm } from './DeleteAccountAfterConfirm';
import { DeleteAccountConfirmation } from './DeleteAccountConfirmation';
import type { routes } from './routes';
import { UnsubscribeDeleteStack } from './UnsubscribeDeleteStack';

export const screens: ScreensOf<typeof routes> = {
  UnsubscribeDelete: UnsubscribeDeleteStack,
  DeleteAccountConfirmation,
  DeleteAccountAfterConfirm,
};
