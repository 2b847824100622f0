/*
 * Checks the rules behind the suggested categories with a small taxonomy of four entries: which
 * suggestions are kept, what heading they get, which second level is offered, which note on the
 * deduction is shown and how merchant names are cut.
 */
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import {
  getCategoryCase,
  getDeductionNote,
  getKnownSuggestions,
  getOfferedL2List,
  getRecommendationHeading,
  getShortMerchantName,
} from './suggestionRules';

/**
 * A key and value pair for Object.fromEntries; without a second argument the category has no
 * second level.
 */
const entry = (name: string, l2: string[] = []): [string, IrsCategoryEntry] => [name, { name, l2 }];
const categories = Object.fromEntries([
  entry('Advertising'),
  entry('Taxi'),
  entry('Rent', ['Home', 'Office']),
  entry('Mortgage payment', ['Home', 'Office']),
]);

// The columns are a label, the raw suggestions, the user's choice, the suggestions kept, the case
// and the heading. "Any" in first place discards the whole list, while further back only it is
// dropped. "toString" must not be found through the prototype of the taxonomy object.
test.each([
  ['nothing', undefined, '', [], '', ''],
  ['an empty list', [], '', [], '', ''],
  ['"Any" first', ['Any', 'Taxi'], '', [], '', ''],
  ['only what the taxonomy lost', ['Gone', 'toString'], '', [], '', ''],
  ['one', ['Taxi'], '', ['Taxi'], 'SELECTED', 'A.I. recommended category'],
  [
    'one that is left',
    ['Gone', 'Taxi', 'Any'],
    '',
    ['Taxi'],
    'SELECTED',
    'A.I. recommended category',
  ],
  [
    'two',
    ['Taxi', 'Advertising'],
    '',
    ['Taxi', 'Advertising'],
    'SUGGESTED',
    'A.I. recommended categories',
  ],
  [
    'two, and the user chose',
    ['Taxi', 'Advertising'],
    'Rent',
    ['Taxi', 'Advertising'],
    'SELECTED',
    'Selected category',
  ],
  ['nothing, and the user chose', null, 'Rent', [], 'SELECTED', 'Selected category'],
])('the A.I. suggests %s', (_, suggested, chosen, known, categoryCase, heading) => {
  const suggestions = getKnownSuggestions(suggested, categories);
  expect(suggestions).toEqual(known);
  expect(getCategoryCase(chosen, suggestions)).toBe(categoryCase);
  expect(getRecommendationHeading(chosen, suggestions)).toBe(heading);
});

// A leased office counts for rent and an owned one for the mortgage; the other way round only Home
// remains. Without an answer rent offers both, and an unknown category offers nothing.
test.each([
  ['Rent', undefined, 'Home Office'],
  ['Rent', 'yes_lease', 'Home Office'],
  ['Rent', 'yes_own', 'Home'],
  ['Rent', 'no', 'Home'],
  ['Mortgage payment', 'yes_lease', 'Home'],
  ['Mortgage payment', 'yes_own', 'Home Office'],
  ['Gone', 'yes_own', ''],
])('%s of a user whose separate office is "%s" offers "%s"', (category, office, offered) => {
  expect(getOfferedL2List(category, categories, office).join(' ')).toBe(offered);
});

// An undefined last column means that no note is expected. Mortgage insurance shows that the
// second level matters: Home has a note, Office has none.
test.each([
  ['Mortgage payment', 'Home', 'Only the Interest part of Mortgage payment '],
  ['Mortgage insurance', 'Home', 'The final deduction amount depends on your home office area'],
  ['Mortgage insurance', 'Office', undefined],
  ['Gas & vehicle services', '', 'The final deduction amount depends on your business miles'],
  ['Taxi', '', undefined],
])('the note on %s with "%s"', (category, l2, start) => {
  const note = getDeductionNote(category, l2);
  if (start) expect(note).toContain(start);
  else expect(note).toBeUndefined();
});

// Twelve characters still fit. The thirteenth leads to a cut after nine, and the three dots bring
// the result back to twelve.
test('long merchant names are cut', () => {
  expect(getShortMerchantName('Corner Store')).toBe('Corner Store');
  expect(getShortMerchantName('Corner Stores')).toBe('Corner St...');
});
