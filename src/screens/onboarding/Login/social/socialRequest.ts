import type { LoginProvider } from '@/constants/buckets';
import type { SignInReply } from '@/contract/records/signIn';
import type { ApiError, ApiResponse } from '@/services/api/http';
import { textOfRefusal } from '@/services/api/refusal';
import { authenticateUser } from '@/services/api/users';
import { hideOverlay } from '../code/data/overlay';
import { reportUnknownUser } from '../code/data/signInEvents';
import { originOfSignIn } from '../code/data/signInRequest';
import type { SocialAttempt } from './types';

/** Gives nothing when no account belongs to the identity and none may be made: that is dealt with here. */
export const authenticate = async (
  { provider, ...identity }: { provider: LoginProvider } & Record<string, unknown>,
  attempt: SocialAttempt,
): Promise<ApiResponse<SignInReply> | undefined> => {
  try {
    return await authenticateUser({
      provider,
      ...identity,
      is_data_policy_accepted: true,
      ...(attempt.dontCreateNewUser && { dont_create_new: true }),
      ...originOfSignIn(),
    });
  } catch (error) {
    const { response } = error as ApiError;
    if (response?.status !== 404) throw error;
    reportUnknownUser(provider);
    hideOverlay(attempt.setOverlay);
    attempt.enableButtons();
    const email = textOfRefusal(error, 'email') ?? '';
    attempt.send('NO_ACCOUNT_FOUND', { email, screen: attempt.currentScreenName ?? '' });
    return undefined;
  }
};
