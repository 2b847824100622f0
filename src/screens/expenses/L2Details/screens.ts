/*
 * Maps the flow's route name to the stack that runs it.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { L2PreviousUserStack } from './L2PreviousUserStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { L2FlowPreviousUsers: L2PreviousUserStack };
