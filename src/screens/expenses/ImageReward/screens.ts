/*
 * Maps the reward route name to the component that draws it.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ImageReward } from './ImageReward';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ImageReward };
