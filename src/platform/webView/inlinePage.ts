import { VelmorWebConfig } from '@/constants/buildConfig';

/** Inline pages would be bound to the rules of the app's own page, so this one takes them in. */
export const INLINE_PAGE = `${VelmorWebConfig.baseUrl}/inline`;
