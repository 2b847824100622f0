import { AppleSignInConfig, GoogleSignInConfig } from '@/constants/buildConfig';
import { isIOS } from '../device';
import type { SocialProvider, SocialService } from './types';

/** Each phone has a client of its own at Google; iPhones name theirs, Android's is found there. */
const hasGoogle = () =>
  Boolean(isIOS ? GoogleSignInConfig.iosClientId : GoogleSignInConfig.webClientId);

/** The provider's own sign-in, or nothing without an account there. */
export const loadService = async (provider: SocialProvider): Promise<SocialService | undefined> => {
  if (provider === 'APPLE') return AppleSignInConfig.teamId ? import('./apple') : undefined;
  return hasGoogle() ? import('./google') : undefined;
};
