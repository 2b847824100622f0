/*
 * Keeps the time of the last response as text. The default parameter calls createInitialState
 * whenever the state is undefined, so the starting time is computed then, two minutes back, and
 * not when the module loads.
 */
import { subMinutes } from 'date-fns';
import { toTimeText } from '@/constants/helpers/dates';
import { SET_LAST_RESPONSE_TIME } from '../actionTypes';

export type CalendlyResponseTimeState = { lastResponse: string };

/** Old enough that a missing booking counts as not scheduled from the start. */
const createInitialState = (): CalendlyResponseTimeState => ({
  lastResponse: toTimeText(subMinutes(new Date(), 2)),
});

export type CalendlyResponseTimeAction = { type: typeof SET_LAST_RESPONSE_TIME };

export const calendlyResponseTime = (
  state = createInitialState(),
  action: CalendlyResponseTimeAction,
): CalendlyResponseTimeState =>
  action.type === SET_LAST_RESPONSE_TIME ? { ...state, lastResponse: toTimeText() } : state;
