import type { ScreensOf } from '@/kit/navigation/types';
import PrivacyPolicy from './PrivacyPolicy';
import type { routes } from './routes';
import TOS from './TermsOfService';

export const screens: ScreensOf<typeof routes> = { PrivacyPolicy, TOS };
