import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { Login, EnterEmail, LoginOtp, EnterName, SecondaryEmail, WelcomeBack } =
  APP_ROUTE_NAMES.Levels;

/** The sign-up; how these screens are reported is known to the app's own list. */
export const routes: RouteRegistration[] = [
  { name: Login, load: () => import('./signUp/LandingSignup') },
  { name: EnterEmail, load: () => import('./signUp/EnterEmail') },
  { name: LoginOtp, load: () => import('./signUp/LoginOtp') },
  { name: EnterName, load: () => import('./names/EnterNameSwitch') },
  { name: SecondaryEmail, load: () => import('./names/SecondaryEmail') },
  {
    name: WelcomeBack,
    load: () => import('./welcomeBack/WelcomeBack'),
    // The greeting after the login may still lie below, and its clip is over.
    getId: ({ params }) => params?.actionToPerform,
  },
];
