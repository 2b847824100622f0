/*
 * Holds the selected year; a payload outside SUPPORTED_YEARS is ignored and the previous selection
 * stays, so no error is raised.
 */
import { APP_DEFAULT_YEAR, SUPPORTED_YEARS } from '@/constants/years';
import { SET_CURRENT_YEAR } from '../actionTypes';

export const initialState: number = APP_DEFAULT_YEAR;

export type AppYearAction = { type: typeof SET_CURRENT_YEAR; payload: number };

export const appYear = (state = initialState, action: AppYearAction): number =>
  action.type === SET_CURRENT_YEAR && SUPPORTED_YEARS.includes(action.payload)
    ? action.payload
    : state;
