/*
 * Maps the route to its component, with keys tied to the declared routes.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { CpaCenterStack } from './CpaCenterStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { CPACenter: CpaCenterStack };
