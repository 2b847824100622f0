/*
 * Registers three login screens, pairing a route name with a function that imports the screen's
 * module when called and with the name its view goes by.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { LandingLogin, AccountNotExist } = APP_ROUTE_NAMES.Levels;

export const routes: RouteRegistration[] = [
  {
    name: LandingLogin,
    load: () => import('./LandingLoginScreen'),
    screenView: 'LoginScreen',
  },
  {
    name: AccountNotExist,
    load: () => import('./AccountNotExist'),
    screenView: 'SecLoginAccountNotExist',
  },
  {
    name: APP_ROUTE_NAMES.VerifyOTP,
    load: () => import('./VerifyOTP'),
    screenView: 'VerifyOTP',
  },
];
