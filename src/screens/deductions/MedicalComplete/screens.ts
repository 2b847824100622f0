/*
 * Pairs the component with the route of the same name.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { MedicalComplete } from './MedicalComplete';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { MedicalComplete };
