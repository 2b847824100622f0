import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import type { FormattedCategory } from '@/services/transactions/categories';
import { oncePer } from '@/services/transactions/memo';

export type IrsCategoryGroup = { title: string; data: FormattedCategory[] };

type CategoryList = {
  deductionCategories: Record<string, FormattedCategory>;
  l0Info?: Record<string, string[]>;
};

const SHOWN_BY_EVERY_SEARCH = 'any';

/** A category is searched under its primary group only, so one text does for each. */
const categorySearchText = oncePer((category: FormattedCategory): string => {
  const { name, synonyms, included, primary_l0 = '', h2 = '' } = category;
  const title = `${primary_l0} ${name}, ${synonyms.join(', ')}`;
  return `${title}\n${included.join(', ')}\n${h2}`.toLowerCase();
});

const isFound = (category: FormattedCategory, group: string, search: string): boolean => {
  if (category.id === EXPENSE_CATEGORIES_V3.Other) return true;
  if (category.primary_l0 !== group) return false;
  const text = categorySearchText(category);
  return text.includes(search) || text.includes(SHOWN_BY_EVERY_SEARCH);
};

/** Without a search every group with all its categories; else those with something to show. */
export const getCategoryGroups = (
  { deductionCategories, l0Info = {} }: CategoryList,
  searchValue: string,
): IrsCategoryGroup[] => {
  const search = searchValue.toLowerCase();
  const groups = Object.entries(l0Info).map(([title, ids]) => ({
    title,
    data: ids
      .filter((id) => Object.hasOwn(deductionCategories, id))
      .map((id) => deductionCategories[id])
      .filter((category) => !search || isFound(category, title, search)),
  }));
  return search ? groups.filter(({ data }) => data.length > 0) : groups;
};

/** Where the list opens: at the selected category, else at the top. */
export const getInitialGroupIndex = (
  groups: readonly IrsCategoryGroup[],
  selectedCategory: string | null | undefined,
): number => {
  const index = groups.findIndex(({ title, data }) =>
    data.some(({ id, primary_l0 }) => id === selectedCategory && primary_l0 === title),
  );
  return Math.max(index, 0);
};
