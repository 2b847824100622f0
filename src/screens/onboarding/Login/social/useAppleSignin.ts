import { useState } from 'react';
import { signInWithApple } from './signInWithApple';
import type { SocialSignIn } from './types';

export const useAppleSignin = (options: SocialSignIn) => {
  const [appleButtonsDisabled, setDisabled] = useState(false);
  const onAppleButtonPress = () => {
    setDisabled(true);
    void signInWithApple({ ...options, enableButtons: () => setDisabled(false) });
  };
  return { onAppleButtonPress, appleButtonsDisabled };
};
