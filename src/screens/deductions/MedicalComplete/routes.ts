/*
 * Declares the single route and imports its screen on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = { MedicalComplete: route({ screenView: 'MedicalComplete' }) };

export const load = () => import('./screens');
