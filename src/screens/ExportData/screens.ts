/*
 * Binds the ExportData route to the stack that holds its steps.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { ExportDataStack } from './ExportDataStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ExportData: ExportDataStack };
