/*
 * Pairs the CPA center's route with its component.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { CpaCenterStack } from './CpaCenterStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { CPACenter: CpaCenterStack };
