import type { UserAuthenticationFlow } from '@/constants/buckets';
import type { FlowEventName } from '@/flows/levels/types';
import { route } from '@/kit/navigation/route';
import type { Opener } from '@/services/actions/levelsNavigation';

/** The names that the sign-in brought along. */
type KnownNames = { firstName?: string | null; lastName?: string | null };

export type EnterEmailParams = {
  /** Only someone with an account may go on. */
  dontCreateNewUser?: boolean;
  /** Who opened this screen, for the way back. */
  screen?: Opener;
};

export type LoginOtpParams = {
  /** The address or phone number that received the code, as it was sent. */
  numberEmail?: string;
  phone?: string | null;
  email?: string | null;
  screen?: Opener;
  onlyEmail?: boolean;
  createNewUser?: boolean;
  userAuthenticatedFrom?: UserAuthenticationFlow;
};

type VerifyOtpParams = {
  email: string;
  onSuccessVerification?: () => void;
  /** Goes into the check and into every resend. */
  extraParamForVerfiy?: Record<string, unknown>;
  /** False sends the session token along. */
  authTokenNotNeeded?: boolean;
};

/** The event that leads to where the onboarding was left. */
export type WelcomeBackParams = KnownNames & { actionToPerform: FlowEventName };

export const routes = {
  LandingLogin: route({ screenView: 'LoginScreen' }),
  AccountNotExist: route<{ screen?: Opener; email?: string } | undefined>({
    screenView: 'SecLoginAccountNotExist',
  }),
  VerifyOTP: route<VerifyOtpParams>({ screenView: 'VerifyOTP' }),
  Login: route<{ prevScreen?: string } | undefined>({ screenView: 'Login', recordingTag: 'Login' }),
  EnterEmail: route<EnterEmailParams | undefined>({
    screenView: 'EnterEmail',
    recordingTag: 'EnterEmail',
  }),
  LoginOtp: route<LoginOtpParams | undefined>({
    screenView: 'OTPScreen',
    recordingTag: 'LoginOtp',
  }),
  EnterName: route<KnownNames | undefined>({ screenView: 'EnterName' }),
  SecondaryEmail: route({ screenView: 'secondary_email' }),
  WelcomeBack: route<WelcomeBackParams>({
    screenView: 'WelcomeBackScreen',
    // The greeting after the login may still lie below, and its clip is over.
    getId: ({ params }) => params?.actionToPerform,
  }),
};

export const load = () => import('./screens');
