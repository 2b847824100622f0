import { GoogleSignInConfig } from '@/constants/buildConfig';
import type { SocialProvider, SocialService } from './types';

export const loadService = async (provider: SocialProvider): Promise<SocialService | undefined> =>
  provider === 'GMAIL' && GoogleSignInConfig.webClientId ? import('./google') : undefined;
