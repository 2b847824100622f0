/*
 * Turns the income records of the taxonomy into categories for display, and orders and searches
 * them by their text.
 */
import type { IncomeCategoryEntry } from '@/contract/records/categoryTaxonomy';
import { type FormattedCategory, prepareCategoryData } from '@/services/transactions/categories';

/** Categories of income are known by their names: two records of one name are one category. */
export const categoriesOf = (records: readonly IncomeCategoryEntry[]): FormattedCategory[] =>
  prepareCategoryData(Object.fromEntries(records.map((record) => [record.name, record])));

/**
 * Compares by character code rather than by language rules, so capitals come before small letters.
 */
export const byName = (one: { name: string }, other: { name: string }): number => {
  if (one.name === other.name) return 0;
  return one.name < other.name ? -1 : 1;
};

const SHOWN_BY_EVERY_SEARCH = 'any';

const searchText = ({ name, synonyms, included }: FormattedCategory) =>
  `${name}, ${synonyms.join(', ')} ${included.join(', ')}`.toLowerCase();

/**
 * Finds the text anywhere, in name, synonyms or inclusions, whatever its case: "DIV" finds
 * "Dividends". An empty search keeps every category.
 */
export const searchCategories = (categories: readonly FormattedCategory[], search: string) => {
  const wanted = search.toLowerCase();
  return categories.filter((category) => {
    const text = searchText(category);
    return text.includes(wanted) || text.includes(SHOWN_BY_EVERY_SEARCH);
  });
};
