/*
 * Maps each route to its component; its type demands one for every route.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { CardDetails } from './CardDetails';
import { MyCards } from './MyCards';
import type { routes } from './routes';
import { UnlinkingReason } from './UnlinkingReason';

export const screens: ScreensOf<typeof routes> = { MyCards, CardDetails, UnlinkingReason };
