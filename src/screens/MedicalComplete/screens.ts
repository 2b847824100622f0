/*
 * Maps the route's name to its component, typed by the routes.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { MedicalComplete } from './MedicalComplete';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { MedicalComplete };
