/*
 * Starts a Google sign-in from a button press and keeps the buttons disabled until the attempt
 * calls `enableButtons`, which may be well after the press handler has returned.
 */
import { useState } from 'react';
import { useIsWanted } from '../code/hooks/useIsWanted';
import { signInWithGoogle } from './signInWithGoogle';
import type { SocialSignIn } from './types';

export const useGoogleSignin = (options: SocialSignIn) => {
  const isWanted = useIsWanted();
  const [googleButtonsDisabled, setDisabled] = useState(false);
  const googleSignInPress = () => {
    setDisabled(true);
    void signInWithGoogle({ ...options, isWanted, enableButtons: () => setDisabled(false) });
  };
  return { googleSignInPress, googleButtonsDisabled };
};
