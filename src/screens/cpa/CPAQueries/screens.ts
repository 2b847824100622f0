/*
 * Pairs the route name with its stack, under keys typed by routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { CpaQueriesStack } from './CpaQueriesStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { CPAQueries: CpaQueriesStack };
