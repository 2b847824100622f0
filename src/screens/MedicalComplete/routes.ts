/*
 * Declares the route apart from its component, which load imports on demand.
 */
import { route } from '@/common/navigation/route';

export const routes = { MedicalComplete: route({ screenView: 'MedicalComplete' }) };

export const load = () => import('./screens');
