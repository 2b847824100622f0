/*
 * Declares the ContactUs route with its optional texts and imports the screen on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  ContactUs: route<{ h1?: string; h2?: string } | undefined>({ screenView: 'ContactUs' }),
};

export const load = () => import('./screens');
