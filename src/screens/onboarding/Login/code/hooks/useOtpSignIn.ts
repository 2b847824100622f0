import { type CodeSignIn, signInWithCode } from '../data/signInWithCode';

/** The outcome arrives through the overlay, the levels machine and `onIncorrectOtp`. */
export const useOtpSignIn = (attempt: CodeSignIn) => ({
  otpSignInPress: () => {
    void signInWithCode(attempt);
  },
});
