import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import type { TransactionRecord } from '@/contract/records/transactions';
import { getState } from '@/store/storeRef';

import { oncePer } from './memo';

type Key = string | null | undefined;

const taxonomy = () => getState().categoryTaxonomy;

const nameIn = (categories: Record<string, { name: string }>, key: Key): string | undefined =>
  typeof key === 'string' && Object.hasOwn(categories, key) ? categories[key].name : undefined;

export const getExpenseTxnDisplayCategory = (key: Key) =>
  nameIn(taxonomy().expense_txn_categories, key);
export const getIncomeTxnDisplayCategory = (key: Key) =>
  nameIn(taxonomy().income_txn_categories, key);
export const getIncomeIrsDisplayCategory = (key: Key) =>
  nameIn(taxonomy().income_irs_categories, key);
export const getExpenseIRSCategoryName = (key: Key): string =>
  nameIn(taxonomy().deduction_categories, key) || '';
export const getExpenseIrsDisplayCategory = (key: Key): string =>
  getExpenseIRSCategoryName(key) || 'Unknown';

const lacksCategory = ({ classification_status, irs_category }: TransactionRecord) =>
  classification_status === CLASSIFICATION_STATUS.DEDUCTION && !irs_category;

/** Whether a deduction still lacks its IRS category. */
export const doesConsistNonDeductionCategory = (expenses: readonly TransactionRecord[]): boolean =>
  expenses.some(lacksCategory);

export const getUncategorizedDeductionIds = oncePer((expenses: readonly TransactionRecord[]) =>
  expenses.filter(lacksCategory).map(({ id }) => id),
);

export const getFormattedCategoryData = ({
  id,
  category,
}: {
  id: string;
  category: Partial<IrsCategoryEntry>;
}) => {
  const { name = '', image = '', tax_tip = '', synonyms = [], included = [] } = category;
  const { primary_l0, h2, l2 } = category;
  return { id, name, title: name, image, tax_tip, synonyms, included, primary_l0, h2, l2 };
};

export type FormattedCategory = ReturnType<typeof getFormattedCategoryData>;

export const prepareCategoryData = oncePer(
  (categories: Record<string, IrsCategoryEntry>): FormattedCategory[] =>
    Object.entries(categories).map(([id, category]) => getFormattedCategoryData({ id, category })),
);

const formattedById = oncePer(
  (categories: Record<string, IrsCategoryEntry>): Record<string, FormattedCategory> =>
    Object.fromEntries(prepareCategoryData(categories).map((category) => [category.id, category])),
);

export const getCategoryList = () => {
  const { deduction_categories, l0_info } = taxonomy();
  return { deductionCategories: formattedById(deduction_categories), l0Info: l0_info };
};

const NO_RESTRICTION = 'Any';

export const getSuggestedCategoryList = (suggested?: readonly string[] | null) => {
  if (!suggested?.length || suggested.includes(NO_RESTRICTION)) return [];
  const wanted = new Set(suggested);
  return prepareCategoryData(taxonomy().deduction_categories)
    .filter(({ id }) => wanted.has(id))
    .sort((one, other) => (one.id < other.id ? -1 : 1));
};
