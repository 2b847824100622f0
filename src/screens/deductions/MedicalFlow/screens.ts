/*
 * Connects the MedicalFlow route to its stack, with the keys typed by routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { MedicalFlowStack } from './MedicalFlowStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { MedicalFlow: MedicalFlowStack };
