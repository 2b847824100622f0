import type { UserAuthenticationFlow } from '@/constants/buckets';
import type { Send, SetOverlay } from '../code/data/types';

export type SocialSignIn = {
  setOverlay: SetOverlay;
  send: Send;
  /** On the login screens, which only let existing accounts in. */
  dontCreateNewUser?: boolean;
  currentScreenName?: string;
  userAuthenticatedFrom: UserAuthenticationFlow;
};

/** A sign-in and the way to make its buttons pressable again. */
export type SocialAttempt = SocialSignIn & {
  enableButtons: () => void;
  /** False once it has been called off. */
  isWanted?: () => boolean;
};
