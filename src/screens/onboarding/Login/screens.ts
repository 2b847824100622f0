/*
 * Collects the screen components of the login part under their route names. The route table loads
 * this module through a dynamic import and is itself used here only as a type.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AccountNotExist } from './code/AccountNotExist';
import { LandingLoginRevamp as LandingLogin } from './code/LandingLoginScreen';
import { VerifyOTP } from './code/VerifyOTP';
import { EnterNameSwitch as EnterName } from './names/EnterNameSwitch';
import { SecondaryEmail } from './names/SecondaryEmail';
import type { routes } from './routes';
import { EnterEmailRevamp as EnterEmail } from './signUp/EnterEmail';
import { LandingSignup as Login } from './signUp/LandingSignup';
import { LoginOtp } from './signUp/LoginOtp';
import { WelcomeBack } from './welcomeBack/WelcomeBack';

/**
 * The shorthand keys are the route names, which is why some imports above are renamed.
 */
export const screens: ScreensOf<typeof routes> = {
  LandingLogin,
  AccountNotExist,
  VerifyOTP,
  Login,
  EnterEmail,
  LoginOtp,
  EnterName,
  SecondaryEmail,
  WelcomeBack,
};
