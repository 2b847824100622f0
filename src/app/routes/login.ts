/*
 * Describes the welcome, login and sign-up routes as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * Where a `recordingTag` is set it equals the route name, not the `screenView`: `LoginOtp` keeps
 * its name as tag beside `OTPScreen`.
 */
export const loginRoutes: RouteRegistration[] = [
  { name: 'Welcome' },
  { name: 'LandingLogin', screenView: 'LoginScreen' },
  { name: 'WelcomeBack', screenView: 'WelcomeBackScreen' },
  { name: 'LoginOtp', screenView: 'OTPScreen', recordingTag: 'LoginOtp' },
  { name: 'VerifyOTP', screenView: 'VerifyOTP' },
  { name: 'AccountNotExist', screenView: 'SecLoginAccountNotExist' },
  { name: 'Login', screenView: 'Login', recordingTag: 'Login' },
  { name: 'HowItWorks', screenView: 'HowItWorks' },
  { name: 'EnterEmail', screenView: 'EnterEmail', recordingTag: 'EnterEmail' },
  { name: 'EnterName', screenView: 'EnterName' },
  { name: 'SecondaryEmail', screenView: 'secondary_email' },
];
