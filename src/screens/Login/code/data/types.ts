import type { ScreenOverlayProps } from '@/common/VelmorScreen';
import type { LoginMethod, UserAuthenticationFlow } from '@/constants/buckets';

/** Sets the status overlay of the screen that hosts a sign-in. */
export type SetOverlay = (
  next: ScreenOverlayProps | ((previous: ScreenOverlayProps) => ScreenOverlayProps),
) => void;

export type Send = (event: string, fields?: Record<string, unknown>) => void;

/** What the backend answers to every kind of sign-in. */
export type AuthReply = {
  id: number;
  email?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  /** "<media source>:<campaign>" of the link that first brought the user. */
  channel_id?: string | null;
  experiment_buckets?: { webSignupFlow?: string | null } & Record<string, unknown>;
};

export type PostLoginArgs = {
  userIdInt: number;
  authToken: string;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  isThisNewUser: boolean;
  loginMethod: LoginMethod;
  userAuthenticatedFrom: UserAuthenticationFlow;
  channelId?: string | null;
  experimentBuckets?: AuthReply['experiment_buckets'];
};
