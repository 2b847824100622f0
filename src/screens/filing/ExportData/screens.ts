/*
 * Binds the export's one route to the stack with its screens.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ExportDataStack } from './ExportDataStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ExportData: ExportDataStack };
