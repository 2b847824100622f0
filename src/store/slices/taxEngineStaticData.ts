/*
 * Keeps the tax engine's data by year. A payload is merged at the level of years: a year it names
 * is replaced whole, and one it omits keeps its data. Other actions return the same state.
 */
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import { SET_TAX_ENGINE_STATIC_DATA } from '../actionTypes';

/** What the tax engine knows about a year, among others `std_deductions` and `qtc_data`. */
export type TaxEngineYearData = Record<string, unknown>;
export type TaxEngineStaticDataState = AppYearMap<TaxEngineYearData>;

export const initialState: TaxEngineStaticDataState = createAppYearMap(() => ({}));

export type TaxEngineStaticDataAction = {
  type: typeof SET_TAX_ENGINE_STATIC_DATA;
  payload: TaxEngineStaticDataState;
};

export const taxEngineStaticData = (
  state = initialState,
  action: TaxEngineStaticDataAction,
): TaxEngineStaticDataState =>
  action.type === SET_TAX_ENGINE_STATIC_DATA ? { ...state, ...action.payload } : state;
