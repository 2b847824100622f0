import { route } from '@/common/navigation/route';

/** During the sign-up, who opened the text. */
type LegalParams = { screen?: string } | undefined;

export const routes = {
  PrivacyPolicy: route<LegalParams>({ screenView: 'PrivacyPolicy' }),
  TOS: route<LegalParams>({ screenView: 'TOS' }),
};

export const load = () => import('./screens');
