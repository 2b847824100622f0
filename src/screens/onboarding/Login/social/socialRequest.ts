/*
 * Signs a social identity in with the backend and turns the outcome into what the screen shows. A
 * wanted reply goes back to the caller with the overlay held, a 404 becomes NO_ACCOUNT_FOUND, and
 * other errors are thrown on to the caller.
 */
import type { LoginProvider } from '@/constants/buckets';
import type { SignInReply } from '@/contract/records/signIn';
import type { ApiError, ApiResponse } from '@/services/api/http';
import { textOfRefusal } from '@/services/api/refusal';
import { authenticateUser } from '@/services/api/users';
import { hideOverlay, holdOverlay } from '../code/data/overlay';
import { reportUnknownUser } from '../code/data/signInEvents';
import { originOfSignIn } from '../code/data/signInRequest';
import type { SocialAttempt } from './types';

/**
 * Gives nothing when no account belongs to the identity and none may be made, which is dealt with
 * here, and nothing when the sign-in was called off meanwhile.
 */
export const authenticate = async (
  { provider, ...identity }: { provider: LoginProvider } & Record<string, unknown>,
  attempt: SocialAttempt,
): Promise<ApiResponse<SignInReply> | undefined> => {
  const { setOverlay, isWanted = () => true } = attempt;
  const callOff = () => {
    hideOverlay(setOverlay);
    attempt.enableButtons();
    return undefined;
  };
  try {
    const reply = await authenticateUser({
      provider,
      ...identity,
      is_data_policy_accepted: true,
      ...(attempt.dontCreateNewUser && { dont_create_new: true }),
      ...originOfSignIn(),
    });
    if (!isWanted()) return callOff();
    holdOverlay(setOverlay);
    return reply;
  } catch (error) {
    // A failure that comes after the sign-in was called off is dropped, whatever its status, so
    // the caller sees no error for it.
    if (!isWanted()) return callOff();
    const { response } = error as ApiError;
    // Without a response, as when the network fails, the status is undefined, so that error is
    // thrown on as well.
    if (response?.status !== 404) throw error;
    reportUnknownUser(provider);
    callOff();
    const email = textOfRefusal(error, 'email') ?? '';
    attempt.send('NO_ACCOUNT_FOUND', { email, screen: attempt.currentScreenName ?? '' });
    return undefined;
  }
};
