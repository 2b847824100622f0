/*
 * Maps the route names to their components, with the type checking them against routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ModifyExpenses } from './ModifyExpenses';
import { ModifyPercentage } from './ModifyPercentage';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ModifyExpenses, ModifyPercentage };
