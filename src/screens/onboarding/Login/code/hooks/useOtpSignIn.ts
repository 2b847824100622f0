import { type CodeSignIn, signInWithCode } from '../data/signInWithCode';
import { useIsWanted } from './useIsWanted';

/** The outcome arrives through the overlay, the levels machine and `onIncorrectOtp`. */
export const useOtpSignIn = (attempt: CodeSignIn) => {
  const isWanted = useIsWanted();
  return {
    otpSignInPress: () => {
      void signInWithCode({ ...attempt, isWanted });
    },
  };
};
