/*
 * Checks how categories are grouped and searched, and which group opens first. Both tables run on
 * one small fixture, with the groups flattened to text so that order and membership are compared
 * together.
 */
import type { FormattedCategory } from '@/services/transactions/categories';
import { getCategoryGroups, getInitialGroupIndex } from './categoryGroups';

const listed = (id: string, primary_l0: string, more: Partial<FormattedCategory> = {}) => ({
  id,
  name: id,
  title: id,
  image: '',
  tax_tip: '',
  synonyms: [],
  included: [],
  h2: undefined,
  l2: [],
  primary_l0,
  ...more,
});
/**
 * Phone is listed in both groups but has Home as its primary one, and Gone has no category behind
 * its id.
 */
const picker = {
  deductionCategories: {
    Taxi: listed('Taxi', 'Travel', { synonyms: ['cab'] }),
    Phone: listed('Phone', 'Home', { included: ['Mobile plan'] }),
    Gifts: listed('Gifts', 'Home', { h2: 'For a company' }),
    Other: listed('Other', 'Travel'),
  },
  l0Info: { Travel: ['Taxi', 'Phone', 'Other', 'Gone'], Home: ['Phone', 'Gifts', 'Other'] },
};
const shown = (search: string) =>
  getCategoryGroups(picker, search)
    .map(({ title, data }) => `${title}: ${data.map(({ id }) => id).join(' ')}`)
    .join(', ');

// Gifts turns up in each search because "company" contains "any"; Other needs no match.
test.each([
  ['', 'Travel: Taxi Phone Other, Home: Phone Gifts Other'],
  ['CAB', 'Travel: Taxi Other, Home: Gifts Other'],
  ['mobile', 'Travel: Other, Home: Phone Gifts Other'],
  ['travel', 'Travel: Taxi Other, Home: Gifts Other'],
  ['nothing like it', 'Travel: Other, Home: Gifts Other'],
])('a search for "%s" shows %s', (search, groups) => {
  expect(shown(search)).toBe(groups);
});

// Phone opens Home although Travel lists it too; an unknown or absent selection falls back to 0.
test.each([
  ['Phone', 1],
  ['Taxi', 0],
  ['Gone', 0],
  [undefined, 0],
])('with %s selected the list opens at group %i', (selected, index) => {
  expect(getInitialGroupIndex(getCategoryGroups(picker, ''), selected)).toBe(index);
});
