/*
 * Ties route names to their components; routes is imported as a type only, adding no runtime
 * dependency.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { QTCReengagementRedirect } from './flow/QTCReengagementRedirect';
import { QtcFlowStack } from './flow/QtcFlowStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { QtcFlow: QtcFlowStack, QTCReengagementRedirect };
