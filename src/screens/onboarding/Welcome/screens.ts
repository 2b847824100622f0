/*
 * Pairs the route names with their components, type-checked against the declared routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { HowItWorks } from './HowItWorks';
import type { routes } from './routes';
import { WelcomeFC as Welcome } from './WelcomeFC';

export const screens: ScreensOf<typeof routes> = { Welcome, HowItWorks };
