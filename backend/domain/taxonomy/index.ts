/*
 * Joins the tables of deductions, expenses and income into one object for the app. The caller
 * supplies only the function that makes an address from an icon name; the tables themselves are
 * read and not changed.
 */
import { DEDUCTION_CATEGORIES } from './deductions';
import { EXPENSE_CATEGORIES } from './expenses';
import { INCOME_CATEGORIES, INCOME_IRS_CATEGORIES } from './income';

export const TAXONOMY_VERSION = '2.3';

const byName = <Entry extends { name: string }>(entries: Entry[]) =>
  Object.fromEntries(entries.map((entry) => [entry.name, entry]));

/** The taxonomy as the app reads it; pictures come from `iconUrl`. */
export const describeTaxonomy = (iconUrl: (icon: string) => string) => {
  const groups: Record<string, string[]> = {};
  const deductionCategories = Object.entries(DEDUCTION_CATEGORIES).map(([name, category]) => {
    // Fills `groups` while the entries are mapped, so `l0_info` is complete once `map` is done.
    // 'Phone' starts the list of its group, and 'Internet (WiFi)' is added behind it.
    groups[category.group] = [...(groups[category.group] ?? []), name];
    const entry = {
      name,
      image: iconUrl(category.icon),
      tax_tip: category.tip,
      synonyms: category.synonyms ?? [],
      included: category.examples,
      primary_l0: category.group,
      h2: category.examples.join(', '),
      l2: category.l2 ?? [],
    };
    return [name, entry];
  });
  const expenseCategories = Object.entries(EXPENSE_CATEGORIES).map(([name, card]) => {
    // Without a card, `learning_card` is an empty string instead of an object, so a reader has to
    // tell the two apart.
    if (!card) return [name, { name, learning_card: '' }];
    const { icon, ...texts } = card;
    const learningCard = { ...texts, image: iconUrl(icon) };
    return [name, { name, learning_card: learningCard }];
  });
  return {
    deduction_categories: Object.fromEntries(deductionCategories),
    l0_info: groups,
    expense_txn_categories: Object.fromEntries(expenseCategories),
    income_irs_categories: byName(INCOME_IRS_CATEGORIES),
    income_txn_categories: byName(INCOME_CATEGORIES),
    version: TAXONOMY_VERSION,
  };
};
