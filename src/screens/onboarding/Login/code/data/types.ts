/*
 * Holds the shapes that the sign-in code passes around: how to set the host screen's overlay, and
 * what is known about a user once signed in.
 */
import type { LoginMethod, UserAuthenticationFlow } from '@/constants/buckets';
import type { SignInReply } from '@/contract/records/signIn';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';

/** Sets the status overlay of the screen that hosts a sign-in. */
export type SetOverlay = (
  next: ScreenOverlayProps | ((previous: ScreenOverlayProps) => ScreenOverlayProps),
) => void;

export type { Send } from '@/flows/levels/service';

/**
 * Optional strings may be absent or null, so readers have to handle both.
 */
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
  experimentBuckets?: SignInReply['experiment_buckets'];
};
