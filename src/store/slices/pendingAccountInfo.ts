/*
 * Keeps the accounts found in a linking session, split into new and unlinked ones, while the user
 * decides which of them to take. A session payload passes through fromSession, which fills gaps
 * and preselects accounts; toggles and card usage edits then work on those lists by account id.
 * Clearing drops everything and returns to the starting state. The load status and the saving flag
 * are set by separate actions and do not influence each other, except that clearing resets both.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { CardUsageType } from '@/contract/records/linkedAccount';
import type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';
import {
  CLEAR_CURRENT_SESSION_PENDING_ACCOUNTS,
  SET_CARD_USAGE_TYPE_IN_PENDING_ACCOUNT_INFO,
  SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
  SET_PENDING_ACCOUNTS_SAVING,
  TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO,
  TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO,
  UPDATE_PENDING_ACCOUNT_INFO_STATUS,
} from '../actionTypes';

export type PendingAccountInfoState = PendingAccountInfo & {
  status: ReduxStatus;
  /** The choice is on its way to the backend. */
  isSaving: boolean;
};

export const initialState: PendingAccountInfoState = {
  new_accounts: [],
  unlinked_accounts: [],
  institution: {},
  more_info: {},
  status: REDUX_STATUS.IDLE,
  isSaving: false,
};

/**
 * The default stands before the spread so that a value carried by the account wins: { id: 7 }
 * becomes selected, while { id: 7, isSelected: false } stays unselected. A null or missing list
 * gives an empty one.
 */
const selectedUnlessSaidOtherwise = (accounts?: PendingAccount[] | null): PendingAccount[] =>
  (accounts ?? []).map((account) => ({ isSelected: true, ...account }));

/**
 * An absent payload still counts as a finished load, with empty lists and SUCCEEDED. `isSaving` is
 * left out on purpose of the merge below: spreading this result over the state keeps the flag as
 * it was.
 */
const fromSession = (info?: Partial<PendingAccountInfo> | null) => ({
  new_accounts: selectedUnlessSaidOtherwise(info?.new_accounts),
  unlinked_accounts: selectedUnlessSaidOtherwise(info?.unlinked_accounts),
  institution: info?.institution ?? {},
  more_info: info?.more_info ?? {},
  status: REDUX_STATUS.SUCCEEDED,
});

/**
 * Flips each account with this id and keeps the other objects by reference. An absent mark counts
 * as unselected and turns true. An unknown id changes no account, yet the list itself is still a
 * new array.
 */
const toggle = (accounts: PendingAccount[], id: number) =>
  accounts.map((account) =>
    account.id === id ? { ...account, isSelected: !account.isSelected } : account,
  );

export type PendingAccountInfoAction =
  | { type: typeof UPDATE_PENDING_ACCOUNT_INFO_STATUS; payload: ReduxStatus }
  | { type: typeof SET_PENDING_ACCOUNTS_SAVING; payload: boolean }
  | {
      type: typeof SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO;
      payload?: Partial<PendingAccountInfo> | null;
    }
  | { type: typeof TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO; payload: number }
  | { type: typeof TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO; payload: number }
  | {
      type: typeof SET_CARD_USAGE_TYPE_IN_PENDING_ACCOUNT_INFO;
      payload: { id: number; type: CardUsageType };
    }
  | { type: typeof CLEAR_CURRENT_SESSION_PENDING_ACCOUNTS };

export const pendingAccountInfo = (
  state = initialState,
  action: PendingAccountInfoAction,
): PendingAccountInfoState => {
  switch (action.type) {
    case UPDATE_PENDING_ACCOUNT_INFO_STATUS:
      return { ...state, status: action.payload };
    case SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO:
      // Both lists are replaced, so earlier toggles survive only if the payload carries them in
      // `isSelected`.
      return { ...state, ...fromSession(action.payload) };
    case SET_PENDING_ACCOUNTS_SAVING:
      return { ...state, isSaving: action.payload };
    case TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO:
      return { ...state, new_accounts: toggle(state.new_accounts, action.payload) };
    case TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO:
      return { ...state, unlinked_accounts: toggle(state.unlinked_accounts, action.payload) };
    // Only new accounts are searched; the id of an unlinked account leaves the contents of both
    // lists as they were.
    case SET_CARD_USAGE_TYPE_IN_PENDING_ACCOUNT_INFO: {
      const { id, type } = action.payload;
      return {
        ...state,
        new_accounts: state.new_accounts.map((account) =>
          account.id === id ? { ...account, card_usage_type: type } : account,
        ),
      };
    }
    case CLEAR_CURRENT_SESSION_PENDING_ACCOUNTS:
      // Also puts `status` back to IDLE and `isSaving` back to false, so a save still under way is
      // no longer shown as such.
      return initialState;
    default:
      return state;
  }
};
