/*
 * Starts an Apple sign-in from a button press and keeps the buttons disabled until the attempt
 * calls `enableButtons`, which may be well after the press handler has returned.
 */
import { useState } from 'react';
import { useIsWanted } from '../code/hooks/useIsWanted';
import { signInWithApple } from './signInWithApple';
import type { SocialSignIn } from './types';

export const useAppleSignin = (options: SocialSignIn) => {
  const isWanted = useIsWanted();
  const [appleButtonsDisabled, setDisabled] = useState(false);
  const onAppleButtonPress = () => {
    setDisabled(true);
    void signInWithApple({ ...options, isWanted, enableButtons: () => setDisabled(false) });
  };
  return { onAppleButtonPress, appleButtonsDisabled };
};
