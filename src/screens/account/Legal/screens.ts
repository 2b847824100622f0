/*
 * Pairs the legal route names with their components; ScreensOf ties the keys to routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { PrivacyPolicyFC as PrivacyPolicy } from './PrivacyPolicy';
import type { routes } from './routes';
import { TOSFC as TOS } from './TermsOfService';

export const screens: ScreensOf<typeof routes> = { PrivacyPolicy, TOS };
