/*
 * Keeps the list of linked bank accounts with the status and time of its last full load. Full
 * lists go through `loaded`, which stamps the time and marks success; changes to single accounts
 * go through nextAccounts and leave both alone. On a normal full load the stored list is compared
 * with the incoming one, so that an account whose past transactions have just finished syncing is
 * flagged for a pop-up. The flag then stays up over later loads of that kind until it is cleared
 * by its own action or replaced by newer account data.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { CardUsageType, LinkedAccount } from '@/contract/records/linkedAccount';
import {
  ADD_PLAID_ACCOUNT,
  ADD_PLAID_PUBLIC_TOKENS,
  DELETE_CARD,
  EDIT_CARD_USAGE_TYPE,
  ONBOARD_PLAID_ACCOUNTS,
  PLAID_ITEM_AUTH_REFRESHED,
  RESET_ACCOUNT,
  SET_PLAID_ACCOUNT_IDLE,
  SET_PLAID_ACCOUNT_INFO,
  SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG,
  SET_PLAID_ACCOUNT_PENDING,
  SET_PLAID_ACCOUNT_REJECTED,
  SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE,
  UNLINK_CARD,
  UPDATE_PLAID_ACCOUNT,
} from '../actionTypes';

export type PlaidAccountInfoState = {
  /**
   * Accounts are matched by `id`. The order is not fixed: UPDATE_PLAID_ACCOUNT moves its account
   * to the end, while ADD_PLAID_ACCOUNT keeps known ones in place.
   */
  plaidAccounts: LinkedAccount[];
  /** Milliseconds since the epoch of the last full list. */
  lastUpdated: number;
  /**
   * Describes loading the full list; edits to single accounts do not change it.
   */
  status: ReduxStatus;
};

export const initialState: PlaidAccountInfoState = {
  plaidAccounts: [],
  lastUpdated: 0,
  status: REDUX_STATUS.IDLE,
};

type AccountId = LinkedAccount['id'];

export type PlaidAccountInfoAction =
  | { type: typeof SET_PLAID_ACCOUNT_INFO; payload: LinkedAccount[] }
  | { type: typeof SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG; payload: LinkedAccount[] }
  | { type: typeof SET_PLAID_ACCOUNT_REJECTED; payload?: unknown }
  | { type: typeof SET_PLAID_ACCOUNT_PENDING }
  | { type: typeof SET_PLAID_ACCOUNT_IDLE }
  | { type: typeof ADD_PLAID_ACCOUNT; payload: LinkedAccount[] }
  | { type: typeof UPDATE_PLAID_ACCOUNT; payload: LinkedAccount }
  | { type: typeof ONBOARD_PLAID_ACCOUNTS; payload: AccountId[] }
  | { type: typeof PLAID_ITEM_AUTH_REFRESHED; payload: LinkedAccount['plaid_item_id'] }
  | {
      type: typeof ADD_PLAID_PUBLIC_TOKENS;
      payload: { listOfIds: AccountId[]; responses: string[] };
    }
  | { type: typeof SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE }
  | { type: typeof EDIT_CARD_USAGE_TYPE; payload: { id: AccountId; type: CardUsageType } }
  | { type: typeof UNLINK_CARD; payload: { id: AccountId; status?: unknown } }
  | {
      type: typeof RESET_ACCOUNT;
      payload: { id: AccountId; data: Pick<LinkedAccount, 'historical_txns_synced'> };
    }
  | { type: typeof DELETE_CARD; payload: AccountId };

/**
 * If an id occurs twice, the later account wins but takes the place of the first.
 */
const byId = (accounts: LinkedAccount[]) =>
  new Map(accounts.map((account) => [account.id, account]));

/**
 * The incoming list decides which accounts remain, so stored ones that it lacks disappear. For a
 * known account the flag is worked out here and replaces whatever the payload carried. Stored
 * false and incoming true raise it; stored undefined and incoming true do not, unless it was up
 * already.
 */
const withPopupFlags = (stored: LinkedAccount[], incoming: LinkedAccount[]): LinkedAccount[] => {
  const known = byId(stored);
  return incoming.map((account) => {
    const before = known.get(account.id);
    // An account seen for the first time has no earlier sync state to compare with, so it is taken
    // as delivered.
    if (!before) return account;
    // An absent flag is no news: only a change from "not yet" to "synced" is announced.
    const justSynced = before.historical_txns_synced === false && account.historical_txns_synced;
    // Being up already is enough to stay up, so a second load before the pop-up was shown does not
    // lose it. The `!!` keeps the result a plain boolean when the incoming sync flag is absent.
    return { ...account, should_show_popup: before.should_show_popup === true || !!justSynced };
  });
};

/**
 * A Map keeps the place of a key's first insertion while taking the later value: stored 1, 2 and
 * added 2, 3 give 1, 2, 3, with account 2 in its added form. Known accounts are replaced whole,
 * not merged field by field.
 */
const addAccounts = (stored: LinkedAccount[], added: LinkedAccount[]) => [
  ...new Map([...byId(stored), ...byId(added)]).values(),
];

const withPublicTokens = (
  accounts: LinkedAccount[],
  { listOfIds, responses }: { listOfIds: number[]; responses: string[] },
) =>
  accounts.map((account) => {
    // Ids and tokens belong together by position. With ids [5, 8] and a single token, account 5
    // gets it, while account 8 at position 1 fails the length check and keeps the token it had,
    // instead of having it overwritten with undefined.
    const position = listOfIds.indexOf(account.id);
    return position >= 0 && position < responses.length
      ? { ...account, public_token: responses[position] }
      : account;
  });

/**
 * Gives a new list even when no account matches, so the reducer treats the action as a change.
 * Accounts that do not match keep their references.
 */
const patchWhere = (
  accounts: LinkedAccount[],
  matches: (account: LinkedAccount) => boolean,
  patch: Partial<LinkedAccount>,
) => accounts.map((account) => (matches(account) ? { ...account, ...patch } : account));

const nextAccounts = (
  accounts: LinkedAccount[],
  action: PlaidAccountInfoAction,
): LinkedAccount[] => {
  switch (action.type) {
    case ADD_PLAID_ACCOUNT:
      return addAccounts(accounts, action.payload);
    case UPDATE_PLAID_ACCOUNT:
      // Replaces the account whole and puts it last; an unknown id is simply added.
      return [...accounts.filter(({ id }) => id !== action.payload.id), action.payload];
    case ONBOARD_PLAID_ACCOUNTS:
      return patchWhere(accounts, ({ id }) => action.payload.includes(id), {
        is_user_onboarding_complete: true,
      });
    case PLAID_ITEM_AUTH_REFRESHED:
      // Matches by item and not by account id, because one Plaid item can hold several accounts
      // that share a login. Renewing that login settles it for all of them.
      return patchWhere(accounts, (account) => account.plaid_item_id === action.payload, {
        auth_refresh_needed: false,
      });
    case ADD_PLAID_PUBLIC_TOKENS:
      return withPublicTokens(accounts, action.payload);
    case SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE:
      return patchWhere(accounts, () => true, { should_show_popup: false });
    case EDIT_CARD_USAGE_TYPE:
      return patchWhere(accounts, ({ id }) => id === action.payload.id, {
        card_usage_type: action.payload.type,
      });
    case UNLINK_CARD:
      // The account stays in the list with a mark, unlike DELETE_CARD, which takes it out.
      return patchWhere(accounts, ({ id }) => id === action.payload.id, { unlinked: true });
    case RESET_ACCOUNT:
      return patchWhere(accounts, ({ id }) => id === action.payload.id, {
        historical_txns_synced: action.payload.data.historical_txns_synced,
      });
    case DELETE_CARD:
      return accounts.filter(({ id }) => id !== action.payload);
    default:
      // Returning the very same array is the signal for the reducer that the action was not meant
      // for this list.
      return accounts;
  }
};

/**
 * Reads the clock, so two loads of the same list give different states. Call it only for a
 * complete list, since it replaces the stored one.
 */
const loaded = (plaidAccounts: LinkedAccount[]): PlaidAccountInfoState => ({
  plaidAccounts,
  lastUpdated: Date.now(),
  status: REDUX_STATUS.SUCCEEDED,
});

export const plaidAccountInfo = (
  state = initialState,
  action: PlaidAccountInfoAction,
): PlaidAccountInfoState => {
  switch (action.type) {
    case SET_PLAID_ACCOUNT_INFO:
      return loaded(withPopupFlags(state.plaidAccounts, action.payload));
    case SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG:
      // No comparison takes place: flags raised earlier are lost unless the payload carries them.
      return loaded(action.payload);
    case SET_PLAID_ACCOUNT_REJECTED:
      // The old list and its time are kept, so accounts can still be shown after a failed load.
      // The error in the payload is not stored.
      return { ...state, status: REDUX_STATUS.FAILED };
    case SET_PLAID_ACCOUNT_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_PLAID_ACCOUNT_IDLE:
      return { ...state, status: REDUX_STATUS.IDLE };
    default: {
      const plaidAccounts = nextAccounts(state.plaidAccounts, action);
      // Compares by reference, not by content. For a foreign action the old state object comes
      // back and subscribers are not notified.
      return plaidAccounts === state.plaidAccounts ? state : { ...state, plaidAccounts };
    }
  }
};
