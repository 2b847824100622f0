import { useState } from 'react';
import { signInWithGoogle } from './signInWithGoogle';
import type { SocialSignIn } from './types';

export const useGoogleSignin = (options: SocialSignIn) => {
  const [googleButtonsDisabled, setDisabled] = useState(false);
  const googleSignInPress = () => {
    setDisabled(true);
    void signInWithGoogle({ ...options, enableButtons: () => setDisabled(false) });
  };
  return { googleSignInPress, googleButtonsDisabled };
};
