/*
 * Replays lists of actions through three account reducers and compares the state that comes out.
 * Most cases are rows of a table: a title, the actions and the expected result. Small builders
 * make the records, so a row shows only the fields that matter to it. The linked accounts come
 * first, then the two lists of pending accounts, then the recommendations that can be removed.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import * as types from '../actionTypes';
import { stateAfter } from '../testing';
import { type LinkAccountLaterAction, linkAccountLater } from './linkAccountLater';
import { type PendingAccountInfoAction, pendingAccountInfo } from './pendingAccountInfo';
import { type PlaidAccountInfoAction, plaidAccountInfo } from './plaidAccountInfo';

/**
 * The cast lets a record leave out fields that no case looks at. Accounts share item 1 unless a
 * case overrides it, which the renewed login below depends on.
 */
const account = (id: number, fields: Partial<LinkedAccount> = {}) =>
  ({ id, plaid_item_id: 1, ...fields }) as LinkedAccount;

const accountsAfter = (...actions: PlaidAccountInfoAction[]) =>
  stateAfter(plaidAccountInfo, ...actions).plaidAccounts;

/**
 * Each call stands for a complete load, so two in a row imitate a reload.
 */
const load = (...payload: LinkedAccount[]): PlaidAccountInfoAction => ({
  type: types.SET_PLAID_ACCOUNT_INFO,
  payload,
});

// What counts is the change from false to true between two loads, not the value in the last one.
describe('the pop-up for accounts whose past transactions arrived', () => {
  const waiting = load(account(1, { historical_txns_synced: false }));
  const synced = load(account(1, { historical_txns_synced: true }));
  const seen: PlaidAccountInfoAction = { type: types.SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE };

  // The last column tells undefined from false, since toBe is strict: an account without a
  // predecessor keeps the field unset, while one compared with an earlier load gets a definite
  // false.
  test.each<[string, PlaidAccountInfoAction[], boolean | undefined]>([
    ['is offered once they arrived', [waiting, synced], true],
    ['is kept over a reload', [waiting, synced, synced], true],
    ['is not offered again once seen', [waiting, synced, seen, synced], false],
    ['is not offered while they are missing', [waiting, waiting], false],
    ['is not offered when it was unknown whether they had', [load(account(1)), synced], false],
    ['is not offered for a new account', [synced], undefined],
    ['comes with a new account', [load(account(1, { should_show_popup: true }))], true],
  ])('%s', (_, actions, shown) => {
    expect(accountsAfter(...actions)[0].should_show_popup).toBe(shown);
  });
});

// Order matters in these lists. Account 4 is sent first yet ends up last, while the known account
// 1 is updated in its place. Tokens pair with ids by position: ids [3, 1] with ['first', 'second']
// give account 3 'first' and account 1 'second'.
test.each<[string, PlaidAccountInfoAction, LinkedAccount[]]>([
  [
    'new and known accounts',
    { type: types.ADD_PLAID_ACCOUNT, payload: [account(4), account(1, { mask: '11' })] },
    [account(1, { mask: '11' }), account(2), account(3, { plaid_item_id: 2 }), account(4)],
  ],
  [
    'reopening tokens',
    {
      type: types.ADD_PLAID_PUBLIC_TOKENS,
      payload: { listOfIds: [3, 1], responses: ['first', 'second'] },
    },
    [
      account(1, { public_token: 'second' }),
      account(2),
      account(3, { plaid_item_id: 2, public_token: 'first' }),
    ],
  ],
  [
    'a renewed login',
    { type: types.PLAID_ITEM_AUTH_REFRESHED, payload: 1 },
    [
      account(1, { auth_refresh_needed: false }),
      account(2, { auth_refresh_needed: false }),
      account(3, { plaid_item_id: 2 }),
    ],
  ],
  [
    'a deletion',
    { type: types.DELETE_CARD, payload: 2 },
    [account(1), account(3, { plaid_item_id: 2 })],
  ],
  [
    'an unlinked card',
    { type: types.UNLINK_CARD, payload: { id: 2, status: true } },
    [account(1), account(2, { unlinked: true }), account(3, { plaid_item_id: 2 })],
  ],
  [
    'an unknown id',
    { type: types.EDIT_CARD_USAGE_TYPE, payload: { id: 9, type: 'BU' } },
    [account(1), account(2), account(3, { plaid_item_id: 2 })],
  ],
])('the list after %s', (_, action, expected) => {
  // Accounts 1 and 2 share item 1 and account 3 has item 2, so a renewed login with payload 1 must
  // reach two accounts and spare the third.
  const start = load(account(1), account(2), account(3, { plaid_item_id: 2 }));
  // toEqual ignores keys whose value is undefined, so a field that is merely unset doesn't fail a
  // row.
  expect(accountsAfter(start, action)).toEqual(expected);
});

describe('pending accounts', () => {
  // Leaves the key out altogether when no selection is given, because spreading false adds
  // nothing.
  const pending = (id: number, isSelected?: boolean) =>
    ({ id, ...(isSelected !== undefined && { isSelected }) }) as PendingAccount;
  // Id 1 is in both lists on purpose: a toggle that reached the wrong list would show up.
  const session: PendingAccountInfoAction = {
    type: types.SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
    payload: { new_accounts: [pending(1), pending(2, false)], unlinked_accounts: [pending(1)] },
  };
  // Gives the selections as [new, unlinked], after the session has been stored and the further
  // actions applied.
  const selectionAfter = (...actions: PendingAccountInfoAction[]) => {
    const info = stateAfter(pendingAccountInfo, session, ...actions);
    return [info.new_accounts, info.unlinked_accounts].map((list) =>
      list.map(({ isSelected }) => isSelected),
    );
  };

  // In the session, new account 1 has no selection and becomes true, while account 2 keeps its
  // false. Toggling 1 among the new accounts then gives [false, false] and leaves the unlinked
  // [true] alone.
  test.each<[string, PendingAccountInfoAction[], (boolean | undefined)[][]]>([
    ['are selected unless deselected before', [], [[true, false], [true]]],
    [
      'are toggled in their own list only',
      [{ type: types.TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO, payload: 1 }],
      [[false, false], [true]],
    ],
    [
      'that were unlinked are toggled apart',
      [{ type: types.TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO, payload: 1 }],
      [[true, false], [false]],
    ],
    ['are gone after an empty session', [{ ...session, payload: undefined }], [[], []]],
  ])('%s', (_, actions, selection) => {
    expect(selectionAfter(...actions)).toEqual(selection);
  });
});

// Covers both ways of removing a card, with and without the exit animation, and a later fetch that
// still reports the card as visible.
test('a removed recommendation stays removed when the list is fetched again', () => {
  const card = {
    type: 'missing_category',
    can_show: true,
    card_content: { l1: 'Most freelancers claim', l2: 'Phone', l3: 'and save about' },
    remove_options: [],
  } as const;
  const received: LinkAccountLaterAction = {
    type: types.LINK_LATER_RECOMMENDATIONS_RECEIVED,
    recommendationsData: {
      recommendations: [
        { ...card, id: 3, illustration_url: '' },
        { ...card, id: 4, illustration_url: '' },
      ],
    },
  };
  const removed = { type: types.LINK_LATER_RECOMMENDATION_REMOVED, id: 3 } as const;
  const leaving = { ...removed, exitAnimation: true };
  // Reduces each card to the pair [can_show, exitAnimation], in list order: id 3, then id 4.
  const flagsAfter = (...actions: LinkAccountLaterAction[]) =>
    stateAfter(linkAccountLater, received, ...actions).recommendationsData.recommendations?.map(
      (card) => [card.can_show, card.exitAnimation],
    );

  // A leaving card is hidden and marked as animating at once. Card 4 arrives without
  // exitAnimation, yet false is expected, so the reducer has to fill it in.
  expect(flagsAfter(leaving)).toEqual([
    [false, true],
    [true, false],
  ]);
  const gone = [
    [false, false],
    [true, false],
  ];
  expect(flagsAfter(removed)).toEqual(gone);
  // The second fetch carries can_show: true for card 3; the removal must win, and the animation
  // flag must be cleared.
  expect(flagsAfter(leaving, received)).toEqual(gone);
});
