/*
 * Pairs the two route names with their components, which load together with this module.
 */
import type { ScreensOf } from '@/common/navigation/types';
import LaterCardScreen from './LaterCardScreen';
import PossibleCards from './PossibleCont';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { PossibleCards, LaterCardScreen };
