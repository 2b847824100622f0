/*
 * Signs in with Google's native package and turns its answer into the app's identity. Loading the
 * module configures the package, so that is done before any function here can run. An answer
 * without data gives null, one without a token an error.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { GoogleSignInConfig } from '@/constants/buildConfig';
import type { SocialIdentity } from './types';

GoogleSignin.configure(GoogleSignInConfig);

export const prepare = () => GoogleSignin.hasPlayServices();

export const signIn = async (): Promise<SocialIdentity | null> => {
  const { data } = await GoogleSignin.signIn();
  if (!data) return null;
  const { idToken, user } = data;
  if (!idToken) throw new Error('Google gave no identity token');
  return {
    provider: 'GMAIL',
    idToken,
    email: user.email,
    firstName: user.givenName,
    lastName: user.familyName,
  };
};

export const signOut = async () => {
  // Without an earlier sign-in there is no account to forget, and neither call is made.
  if (!GoogleSignin.hasPreviousSignIn()) return;
  // Each may fail, offline for instance; the choice of an account comes all the same.
  await GoogleSignin.revokeAccess().catch(() => null);
  await GoogleSignin.signOut().catch(() => null);
};
