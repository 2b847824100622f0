/*
 * Holds the selected year and ignores a year outside SUPPORTED_YEARS, so the current choice stays.
 */
import { APP_DEFAULT_YEAR, SUPPORTED_YEARS } from '@/constants/years';
import { SET_CURRENT_YEAR } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export const initialState: number = APP_DEFAULT_YEAR;

export const appYear = (state = initialState, action: Action): number =>
  action.type === SET_CURRENT_YEAR && SUPPORTED_YEARS.includes(action.payload)
    ? action.payload
    : state;
