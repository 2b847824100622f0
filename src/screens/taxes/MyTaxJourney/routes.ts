/*
 * Declares the journey's route apart from its screens, which load imports on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = { MyTaxJourney: route({ screenView: 'MyTaxJourney' }) };

export const load = () => import('./screens');
