/*
 * Declares the two legal text routes with their optional opener parameter, and puts off importing
 * the screens until load is called.
 */
import { route } from '@/kit/navigation/route';
import type { Opener } from '@/services/actions/levelsNavigation';

/** During the sign-up, who opened the text. */
type LegalParams = { screen?: Opener } | undefined;

export const routes = {
  PrivacyPolicy: route<LegalParams>({ screenView: 'PrivacyPolicy' }),
  TOS: route<LegalParams>({ screenView: 'TOS' }),
};

export const load = () => import('./screens');
