/*
 * Runs small reducers through short series of actions and compares what is left at the end. Many
 * of the rules lie between two actions: what a failure, a second load or a partial payload keeps
 * of the state before it. The actions are written with literal type strings, so changing the value
 * of such a constant makes these tests fail.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { BreakdownEntry } from '@/contract/records/summaries';
import { stateAfter } from '../testing';
import { categoryTaxonomy } from './categoryTaxonomy';
import { cpaCenter } from './cpaCenter';
import { type CpaQueriesDataAction, cpaQueriesData } from './cpaQueriesData';
import { cpaReport } from './cpaReport';
import { type DeeplinkInfoAction, deeplinkInfo } from './deeplinkInfo';
import { manageReminder } from './manageReminder';
import { missingExpenses } from './missingExpenses';
import { qtcFlow } from './qtcFlow';
import { taxReport } from './taxReport';
import { type TotalAction, total } from './total';
import { txnsTotalSummary } from './txnsTotalSummary';
import { webviewJSON } from './webviewJSON';

// Each row lists the field after one, two, three and four actions. The first counter stops at 0,
// the others at -1, so the end differs by counter and must not be unified.
test.each([
  ['DECREASE_SHOW_TOTAL_COUNTER', 'showTotalCount', [2, 1, 0, 0]],
  ['DECREASE_SHOW_REWARD_COUNTER', 'showRewardCount', [1, 0, -1, -1]],
  ['DECREASE_SHOW_YEAR_CHANGE_COUNTER', 'showYearChangeOverlayCount', [0, -1, -1, -1]],
  ['DECREASE_LEARN_DETAILS_OVERLAY_COUNTER', 'showLearnDetailsOverlayCount', [0, -1, -1, -1]],
] as const)('%s counts down to its end', (type, field, expected) => {
  // Every number of actions starts again from the initial state, so the four results do not depend
  // on one another.
  expect(
    [1, 2, 3, 4].map((times) => stateAfter(total, ...Array(times).fill({ type }))[field]),
  ).toEqual(expected);
});

test('mismatch prompts are remembered by kind', () => {
  const seen = (key: string, id: number): TotalAction => ({
    type: 'SET_SEEN_INFO_MISMATCH_CTA_QUERY',
    payload: { key, id },
  });
  // The repeated 42 is kept twice, as the list does not remove duplicates. The kind 'constructor'
  // must start a list of its own; a plain lookup would find the inherited function instead.
  const state = stateAfter(total, seen('DOC', 42), seen('DOC', 42), seen('constructor', 1));
  expect(state.infoMismatchCTAShownIdsList).toEqual({ DOC: [42, 42], INFO: [], constructor: [1] });
});

test('the summary of the totals is looked up by what the user decided', () => {
  // The total is the same in every row, so the count is what tells the rows apart.
  const row = (
    bucket: BreakdownEntry['bucket'],
    classification_status: BreakdownEntry['classification_status'],
    state: BreakdownEntry['state'],
    count: number,
  ) => ({ bucket, classification_status, state, total: 10, count });
  // READY rows are keyed with their bucket, accepted ones without it. Both DE rows therefore fall
  // on DE_USER_ACCEPTED, and the later one, with count 5, wins over the one with count 4.
  const rows = [
    row('NORMAL', 'PS', 'READY', 1),
    row('LATER', 'PS', 'READY', 2),
    row('NORMAL', 'PI', 'READY', 3),
    row('NORMAL', 'DE', 'USER_ACCEPTED', 4),
    row('CPA', 'DE', 'USER_ACCEPTED', 5),
  ];
  const state = stateAfter(
    txnsTotalSummary,
    {
      type: 'TXN_TOTAL_SUMMARY_SUCCEEDED',
      data: [{ year: 2025, buggy_txns_count: 2, breakdown: rows }, { year: 2024 }],
    },
    { type: 'TXN_TOTAL_SUMMARY_OBSOLETE' },
  );
  // The 2024 entry came without a breakdown and is absent here. Becoming obsolete changes the
  // status and leaves the data readable.
  expect(state).toEqual({
    data: [
      {
        year: 2025,
        buggy_txns_count: 2,
        breakdown: {
          NORMAL_PS_READY: rows[0],
          LATER_PS_READY: rows[1],
          NORMAL_PI_READY: rows[2],
          DE_USER_ACCEPTED: rows[4],
        },
      },
    ],
    status: 'obsolete',
  });
  // An empty answer still yields one entry with an empty breakdown, so a reader of the first entry
  // finds an object.
  expect(
    stateAfter(txnsTotalSummary, { type: 'TXN_TOTAL_SUMMARY_SUCCEEDED', data: [] }).data,
  ).toEqual([{ breakdown: {} }]);
});

test('a failed reload keeps the categories', () => {
  const payload = {
    expense_txn_categories: { taxi: { name: 'Taxi' } },
    deduction_categories: {},
    income_txn_categories: {},
    income_irs_categories: {},
    version: 7,
  };
  // Pending and rejected move only the status; the categories and version 7 from the first action
  // must survive both.
  const state = stateAfter(
    categoryTaxonomy,
    { type: 'SET_CATEGORY_TAXONOMY_FULFILLED', payload },
    { type: 'SET_CATEGORY_TAXONOMY_PENDING' },
    { type: 'SET_CATEGORY_TAXONOMY_REJECTED' },
  );
  expect(state).toEqual({ ...payload, status: 'failed' });
});

test('the questions to a CPA of one year leave the other year alone', () => {
  const list = { GENERAL: [{ id: 1, status: 'UNREAD', is_reopened: false }] };
  const payload = { list, year: APP_PREV_YEAR };
  // The same payload goes to two actions, and each must fill its own field for the previous year
  // only. The untouched years also pin the initial values: an array for cpaQueries, objects for
  // the other two.
  const state = stateAfter(
    cpaCenter,
    { type: 'SET_CPA_CENTER_QUERIES', payload },
    { type: 'SET_RESOLVED_CPA_QUERIES', payload },
  );
  expect(state).toEqual({
    cpaQueries: { [APP_PREV_YEAR]: list, [APP_CURR_YEAR]: [] },
    actionRequiredCpaQueries: { [APP_PREV_YEAR]: {}, [APP_CURR_YEAR]: {} },
    resolvedCpaQueries: { [APP_PREV_YEAR]: list, [APP_CURR_YEAR]: {} },
    cpaCallData: {},
  });
});

describe('questions to a CPA', () => {
  const question = (id: number) => ({ id, status: 'UNREAD', is_reopened: false });
  // Id 1 occurs twice on purpose: only a duplicate can show whether a change reaches all matching
  // entries or just the first.
  const questions = [question(1), question(2), question(1)];
  const received = { type: 'CPA_QUERIES_RECEIVED', payload: questions } as const;

  test('a status goes to every entry of the question, a reopening to the first', () => {
    // The status change turns both entries with id 1 to RESOLVED, the reopening marks only the
    // first of them, and id 404 matches nothing and changes nothing.
    const state = stateAfter(
      cpaQueriesData,
      received,
      { type: 'CPA_QUERY_STATE_CHANGE', payload: { question_id: 1, question_state: 'RESOLVED' } },
      { type: 'CPA_UPDATE_REOPEN', payload: { _id: 1, _state: true } },
      { type: 'CPA_UPDATE_REOPEN', payload: { _id: 404, _state: true } },
    );
    expect(state.queriesData).toEqual([
      { id: 1, status: 'RESOLVED', is_reopened: true },
      question(2),
      { id: 1, status: 'RESOLVED', is_reopened: false },
    ]);
    // The received objects must not be altered in place, so the first question still reads UNREAD.
    expect(questions[0]).toEqual(question(1));
  });

  test('a conversation is loaded once and then goes on', () => {
    const saying = (message: string) => ({
      message,
      created_at: '2025-03-01T10:00:00Z',
      author_type: 'CPA',
      type: 'TEXT',
    });
    const loaded = (messages: string[]): CpaQueriesDataAction => ({
      type: 'CPA_CONVERSATION_RECEIVED',
      payload: { id: 5, messages: messages.map(saying) },
    });
    const said = (id: number, message: string): CpaQueriesDataAction => ({
      type: 'CPA_UPDATE_CONVERSATION',
      payload: { id, message: saying(message) },
    });
    // The second load replaces 'old' with 'a' and 'b', and 'c' is appended to them. Conversation 6
    // was never loaded, so its message is dropped and does not start a conversation.
    const state = stateAfter(
      cpaQueriesData,
      loaded(['old']),
      loaded(['a', 'b']),
      said(5, 'c'),
      said(6, 'lost'),
    );
    expect(state.conversationData).toEqual([{ id: 5, messages: ['a', 'b', 'c'].map(saying) }]);
  });
});

test('a failed report keeps the progress that was known', () => {
  const data = { completed_steps: 3, total_steps: 16, next_recommended_step: 'x', status: 'X' };
  const state = stateAfter(
    cpaReport,
    { type: 'CPA_REPORT_DATA_RECEIVED', payload: { data } },
    { type: 'CPA_REPORT_DATA_FAILED' },
  );
  // The status inside data belongs to the report and stays 'X'; the outer one tells how the
  // loading went.
  expect(state).toEqual({ data, status: 'failed' });
});

test('a link that names only its source keeps the rest', () => {
  const set = (payload: DeeplinkInfoAction['payload']): DeeplinkInfoAction => ({
    type: 'SET_DEEPLINK_INFO',
    payload,
  });
  // The second payload has neither path nor isExistingUser, so both must come from the first.
  // Fields that neither payload names show their defaults.
  const state = stateAfter(
    deeplinkInfo,
    set({ path: 'QTC', isExistingUser: true }),
    set({ mediaSource: 'R', campaign: '12' }),
  );
  expect(state).toEqual({
    path: 'QTC',
    affiliateType: 'NONE',
    isExistingUser: true,
    mediaSource: 'R',
    campaign: '12',
    experimentValueStr: '',
    status: 'succeeded',
  });
});

test('a new request for a tax report forgets that the last one failed', () => {
  const failed = stateAfter(
    taxReport,
    { type: 'REQUEST_TAX_REPORT' },
    { type: 'FAILURE_TAX_REPORT' },
  );
  expect(failed).toEqual({ loading: false, called: true, error: true });
  // toEqual treats a key that is undefined like a missing one, so this holds whether error is
  // removed or set to undefined.
  expect(taxReport(failed, { type: 'REQUEST_TAX_REPORT' })).toEqual({
    loading: true,
    called: true,
  });
  expect(taxReport(failed, { type: 'RESET_TAX_REPORT' })).toEqual({
    loading: false,
    called: false,
  });
});

test('a reminder replaces the one before it, and a deleted one leaves nothing', () => {
  const reminder = { frequency: 'WEEKLY', after: 'my coffee', on: 'SUNDAY' };
  // Only the first reminder has `around`. Its absence from the result shows that the second
  // replaced the record and was not merged into it.
  const state = stateAfter(
    manageReminder,
    { type: 'ADD_MANAGE_REMINDER', payload: { ...reminder, around: new Date(0) } },
    { type: 'ADD_MANAGE_REMINDER', payload: reminder },
  );
  expect(state).toEqual({ ...reminder, status: 'succeeded' });
  // Deleting brings back the defaults, with 'weekly' in lower case, but the status is succeeded,
  // since the deletion itself went well.
  expect(manageReminder(state, { type: 'DELETE_MANAGE_REMINDER' })).toEqual({
    frequency: 'weekly',
    after: '',
    on: '',
    status: 'succeeded',
  });
});

test('ignoring missing expenses keeps the list of accounts', () => {
  const accounts = [{ bank_name: 'Bank', mask: '1234', missing_months: ['May'] }];
  const payload = { eligible_for_intervention: true, accounts, upload_status: 'AWAITING' as const };
  // The second action has no payload: it only turns the eligibility off, while the accounts and
  // the upload status stay.
  const state = stateAfter(
    missingExpenses,
    { type: 'SET_MISSING_EXPENSES_FULFILLED', payload },
    { type: 'SET_MISSING_EXPENSES_ELLIGIBLE_FOR_INTERVENTION' },
  );
  expect(state).toEqual({
    data: { ...payload, eligible_for_intervention: false },
    status: 'succeeded',
  });
});

test('amounts entered by hand add up category by category', () => {
  const state = stateAfter(
    qtcFlow,
    {
      type: 'QTC_MANUAL_ENTRY_DATA',
      payload: { estimatedBusinessDeductions: 100, categoryWiseExpenses: { RENT: '100' } },
    },
    {
      type: 'QTC_MANUAL_ENTRY_DATA',
      payload: { estimatedBusinessDeductions: 150, categoryWiseExpenses: { FLIGHTS: '50' } },
    },
  );
  // The total is the 150 of the last payload, not 100 + 150, whereas RENT from the first payload
  // remains beside FLIGHTS. TAXI was never sent and keeps its initial empty text.
  expect(state.estimatedBusinessDeductions).toBe(150);
  expect(state.categoryWiseExpenses).toMatchObject({ RENT: '100', FLIGHTS: '50', TAXI: '' });
});

test('the web page may use any key, and its keys stay', () => {
  // JSON.parse makes "__proto__" an ordinary own key; in an object literal the same key would set
  // the prototype, and the case would not be tested.
  const state = stateAfter(
    webviewJSON,
    { type: 'SET_WEBVIEW_JSON_KEYS', payload: JSON.parse('{"a":1,"__proto__":{"admin":true}}') },
    { type: 'SET_WEBVIEW_JSON_KEY_VALUE_PAIR', payload: { key: 's__b', value: 2 } },
  );
  expect(Object.entries(state)).toEqual([
    ['a', 1],
    ['__proto__', { admin: true }],
    ['s__b', 2],
  ]);
  // Had the key been copied by plain assignment, it would have become the prototype of the state,
  // and admin would be read through it.
  expect(state.admin).toBeUndefined();
});
