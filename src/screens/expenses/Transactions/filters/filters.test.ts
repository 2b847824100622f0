/*
 * Checks the filter rules, the suggestions and the splitting of matched text against a handful of
 * made-up expenses. Most filter tests start from the options of the same five rows, apply taps to
 * them through updateFilterDetails and compare the outcome. The rows are built so that each hybrid
 * filter has exactly one match and two amounts occur twice. Rows are expected back by their
 * content, for which their distinct ids matter.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import { splitAtMatches } from '@/kit/MatchedText/splitAtMatches';
import { getFilterDetails } from './filterDetails';
import {
  applySearchFilterConditions,
  carryOverChoices,
  type FilterChange,
  getAppliedFilterCount,
  getValidFilterBasedOnSearchResult,
  updateFilterDetails,
} from './filterRules';
import { getUniqueMatches, roundRobinMatchPicker, SEARCH_ENTITY } from './suggestions';

/**
 * Each row gets its own id, so that toEqual can tell apart rows that otherwise have the same
 * fields.
 */
let lastId = 0;
/**
 * The defaults describe an undecided expense in the normal bucket, which matches no hybrid filter;
 * a test states just what differs.
 */
const row = (merchant_name: string, more: Partial<TransactionRecord> = {}) =>
  ({
    id: ++lastId,
    merchant_name,
    irs_category: null,
    plaid_account_id: 1,
    current_amount: 10,
    classification_status: 'PS',
    state: 'READY',
    bucket: 'NORMAL',
    ...more,
  }) as TransactionRecord;

const later = row('Hopcab', { bucket: 'LATER', current_amount: 30 });
const toCpa = row('Noodle House', { bucket: 'CPA', current_amount: 5 });
/**
 * Matches the A.I. filter, since its status is decided and its state is the default READY. It is
 * also the one row of account 2, so leaving it out removes that account.
 */
const byAi = row('Hostwell', {
  classification_status: 'DE',
  irs_category: 'Software',
  plaid_account_id: 2,
});
/**
 * Shares its status with the row before but not the state, which separates the plain "DE" filter
 * from the A.I. filter.
 */
const accepted = row('Hostwell Pro', {
  classification_status: 'DE',
  state: 'USER_ACCEPTED',
  irs_category: 'Advertising',
  current_amount: 30,
});
/**
 * Has the merchant of the first row but another status, so a suggestion for that name leaves two
 * rows for the filters to tell apart.
 */
const rejected = row('Hopcab', { classification_status: 'ND', state: 'USER_ACCEPTED' });
const EXPENSES = [later, toCpa, byAi, accepted, rejected];

/**
 * Plays the taps one after the other, starting with nothing chosen. The same choice given twice is
 * thus taken back.
 */
const choose = (...choices: Parameters<FilterChange>[]) =>
  choices.reduce(
    (filter, choice) => updateFilterDetails(filter, ...choice),
    getFilterDetails(EXPENSES),
  );
/**
 * Lists the keys group by group, in the order of the groups and not of the taps. "All" is left out
 * because it is selected from the start.
 */
const chosen = (filter: ReturnType<typeof choose>) =>
  Object.values(filter)
    .flat()
    .filter(({ isSelected, key }) => isSelected && key !== 'All')
    .map(({ key }) => key);

test('the list offers what it holds, in the order in which it meets it', () => {
  const { classification, accounts, irs_categories } = getFilterDetails(EXPENSES);
  const keys = (options: typeof accounts) => options.map(({ key }) => key);
  // Statuses come before hybrid filters. Within the latter, the order follows the rows: the first
  // is for later, the second for the CPA, the third classified by A.I.
  expect(keys(classification)).toEqual([
    ...['PS', 'DE', 'ND'],
    ...['LATER_FILTER', 'CPA_FILTER', 'AI_CLASSIFIED_FILTER'],
  ]);
  expect(keys(accounts)).toEqual([1, 2]);
  expect(keys(irs_categories)).toEqual(['Software', 'Advertising']);
});

// The cases show that options within a group add rows while groups restrict each other. Two
// categories match two rows, but account 2 leaves one of them. For the highest amount first, the
// amounts are 30, 30, 10, 10 and 5; equal ones keep their order, because sorting is stable.
test.each<[string, Parameters<FilterChange>[], TransactionRecord[]]>([
  ['nothing', [], EXPENSES],
  ['a status', [['classification', 'DE']], [byAi, accepted]],
  ['the A.I.', [['classification', 'AI_CLASSIFIED_FILTER']], [byAi]],
  [
    'one status or another',
    [
      ['classification', 'ND'],
      ['classification', 'LATER_FILTER'],
    ],
    [later, rejected],
  ],
  [
    'two categories, but one account',
    [
      ['irs_categories', 'Software'],
      ['irs_categories', 'Advertising'],
      ['accounts', 2],
    ],
    [byAi],
  ],
  ['the oldest first', [['sort', 'Oldest']], [...EXPENSES].reverse()],
  ['the highest first', [['sort', 'Highest amount']], [later, accepted, byAi, rejected, toCpa]],
  [
    'an order that is given up again',
    [
      ['sort', 'Oldest'],
      ['sort', 'Oldest'],
    ],
    EXPENSES,
  ],
])('filtered by %s', (_, choices, found) => {
  expect(applySearchFilterConditions(EXPENSES, choose(...choices)).found).toEqual(found);
});

// The suggestion leaves the two "Hopcab" rows, both of account 1. The choice of account 2 is
// therefore given up, while "ND" stays and picks one of the two. The name is in capitals to show
// that case does not matter.
test('a suggestion gives up the choices that match nothing any more', () => {
  const filter = choose(['accounts', 2], ['classification', 'ND'], ['sort', 'Lowest amount']);
  const hopcab = { entity: SEARCH_ENTITY.merchant, name: 'HOPCAB', index: 0 };
  const { found, appliedFilter } = applySearchFilterConditions(EXPENSES, filter, hopcab);
  expect(found).toEqual([rejected]);
  expect(chosen(appliedFilter)).toEqual(['Lowest amount', 'ND']);
  // Against an empty list the status is no longer valid and drops out of the count. The sort order
  // remains, since sort options do not depend on the rows.
  const afterwards = getValidFilterBasedOnSearchResult(appliedFilter, []);
  expect(getAppliedFilterCount(afterwards)).toBe(1);
});

test('a changed list keeps the choices that it still offers', () => {
  const filter = choose(['sort', 'Oldest'], ['accounts', 2, 'Bank,checking'], ['accounts', 1]);
  const withoutSecond = EXPENSES.filter((one) => one !== byAi);
  // Account 2 has no row left and loses its choice, whereas account 1 and the sort order keep
  // theirs.
  expect(chosen(carryOverChoices(filter, withoutSecond))).toEqual(['Oldest', 1]);
  expect(carryOverChoices(filter, [...EXPENSES]).accounts[1].accountName).toBe('Bank,checking');
  // Nor do they move: the one that is gone comes back to its place.
  const shown = (rows: TransactionRecord[], before = filter) =>
    carryOverChoices(before, rows).accounts.filter(({ isValid }) => isValid);
  // Taken alone, these rows would offer account 2 first; the order known before prevails.
  expect(shown([byAi, later]).map(({ key }) => key)).toEqual([1, 2]);
  // Account 1 has no row here but keeps its place as an option that is not valid, so it is first
  // again when its row returns.
  const withoutFirst = carryOverChoices(filter, [byAi]);
  expect(shown([byAi, later], withoutFirst).map(({ key }) => key)).toEqual([1, 2]);
});

test('a decision moves no chip, takes none away and unmarks none', () => {
  const filter = choose(['classification', 'CPA_FILTER']);
  // Wraps the key of a selected chip in an array, so that one comparison covers presence, order
  // and selection.
  const chips = (rows: TransactionRecord[], before = filter) =>
    carryOverChoices(before, rows)
      .classification.filter(({ isValid }) => isValid)
      .map(({ key, isSelected }) => (isSelected ? [key] : key));
  const before = chips(EXPENSES);
  expect(before).toContainEqual(['CPA_FILTER']);
  // The rows for later and for the CPA are gone, yet their chips remain, the chosen one still
  // marked.
  expect(chips([byAi, accepted, rejected])).toEqual(before);
  // Narrowing by name leaves one row, so just "PS" and the CPA filter stay valid and count as
  // shown.
  const narrowed = applySearchFilterConditions(EXPENSES, filter, {
    entity: SEARCH_ENTITY.merchant,
    name: 'Noodle House',
    index: 0,
  }).appliedFilter;
  expect(chips([toCpa], narrowed)).toEqual(['PS', ['CPA_FILTER']]);
  // The accepted row matches neither chip that was shown. Both stay nevertheless, and its own
  // status is added behind them, unmarked.
  expect(chips([accepted], narrowed)).toEqual(['PS', ['CPA_FILTER'], 'DE']);
});

// Empty text occurs at the start of every name and so suggests from all of them. The picker stops
// at six, and when one kind has no match the other fills the places. The bracket shows that the
// text is not read as a pattern.
test.each([
  ['', ['M1 on', 'C1 on', 'M2 on', 'C2 on', 'M3 on', 'C3 on']],
  ['ON', ['M1 on', 'C1 on', 'M2 on', 'C2 on', 'M3 on', 'C3 on']],
  ['m1', ['M1 on']],
  ['c', ['C1 on', 'C2 on', 'C3 on', 'C4 on', 'C5 on', 'C6 on']],
  ['(', []],
])('"%s" suggests merchants and categories by turns', (text, names) => {
  // Seven rows give seven categories but three merchants, as places 3 to 7 share the third. The
  // seventh category never shows because of the limit of six.
  const rows = [1, 2, 3, 4, 5, 6, 7].map((place) =>
    row(`M${Math.min(place, 3)} on`, { irs_category: `C${place} on` }),
  );
  const suggested = roundRobinMatchPicker(getUniqueMatches(text, rows));
  expect(suggested.map(({ name }) => name)).toEqual(names);
});

// The limit is applied before the sorting: "Cab seven" begins with the text but is the seventh
// match and is cut off. The remaining six are ordered by where the text stands, at 0, 2 and then
// four times 4, with equal places keeping their order.
test('names that begin with the text come first, among the first six', () => {
  const names = ['The cab', 'A cab', 'Cab one', 'Big cab', 'Old cab', 'New cab', 'Cab seven'];
  const { merchant_matches } = getUniqueMatches(
    'cab',
    names.map((name) => row(name)),
  );
  expect(merchant_matches.map(({ name }) => name)).toEqual([
    ...['Cab one', 'A cab', 'The cab', 'Big cab', 'Old cab', 'New cab'],
  ]);
});

test('the searched text is found literally, whatever its case', () => {
  // Puts matched parts into arrays of their own, which makes the borders of each match visible in
  // the expected value.
  const found = (text: string, searched: string) =>
    splitAtMatches(text, searched).map((part) => (part.isMatch ? [part.text] : part.text));
  expect(found('Cab & cable', 'CAB')).toEqual([['Cab'], ' & ', ['cab'], 'le']);
  expect(found('Noodle (House)*', '(')).toEqual(['Noodle ', ['('], 'House)*']);
  expect(found('Noodle', '')).toEqual(['Noodle']);
});
