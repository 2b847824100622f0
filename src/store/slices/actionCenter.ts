/*
 * Keeps the recommended cards of each year together with the bookkeeping around loading them. The
 * reducer only stores what it is sent: merging years, collecting cancelled cards and moving the
 * status along are up to the sender. An action of another slice returns the same state object, so
 * nothing appears to have changed.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import * as types from '../actionTypes';

export type ActionCenterState = {
  recommendedActionCardSequence: AppYearMap<ActionCardRecord[]>;
  /** An empty list of another year only means that nobody has asked yet. */
  loadedYears: readonly number[];
  /** Closed by the user; they stay away until the app restarts. */
  cancelledCardsList: number[];
  reduxStatus: ReduxStatus;
  /** The first load also loads the year that isn't selected. */
  isStateInitialized: boolean;
};

export const initialState: ActionCenterState = {
  recommendedActionCardSequence: createAppYearMap(() => []),
  loadedYears: [],
  cancelledCardsList: [],
  reduxStatus: REDUX_STATUS.IDLE,
  isStateInitialized: false,
};

export type ActionCenterAction =
  | {
      /**
       * The cards and the loaded years travel in one action, so no reader sees a list without its
       * mark.
       */
      type: typeof types.SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE;
      payload: Pick<ActionCenterState, 'recommendedActionCardSequence' | 'loadedYears'>;
    }
  | {
      /**
       * The list replaces the stored one, so it has to contain the earlier cancellations too.
       */
      type: typeof types.UPDATE_CANCELLED_CARDS_LIST;
      payload: Pick<ActionCenterState, 'cancelledCardsList'>;
    }
  | {
      type: typeof types.UPDATE_ACTION_CENTER_REDUX_STATUS;
      payload: Pick<ActionCenterState, 'reduxStatus'>;
    }
  | {
      type: typeof types.UPDATE_ACTION_CENTER_STATE_INIT;
      payload: Pick<ActionCenterState, 'isStateInitialized'>;
    };

export const actionCenter = (
  state: ActionCenterState = initialState,
  action: ActionCenterAction,
): ActionCenterState => {
  switch (action.type) {
    case types.SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE:
      // Both fields are overwritten whole; a year left out of the payload is not carried over from
      // the state.
      return { ...state, ...action.payload };
    case types.UPDATE_CANCELLED_CARDS_LIST:
      return { ...state, cancelledCardsList: action.payload.cancelledCardsList };
    case types.UPDATE_ACTION_CENTER_REDUX_STATUS:
      return { ...state, reduxStatus: action.payload.reduxStatus };
    case types.UPDATE_ACTION_CENTER_STATE_INIT:
      return { ...state, isStateInitialized: action.payload.isStateInitialized };
    default:
      return state;
  }
};
