export type IrsCategoryEntry = {
  name: string;
  image?: string;
  tax_tip?: string;
  synonyms?: string[];
  included?: string[];
  /** The group of `l0_info` to which it belongs. */
  primary_l0?: string;
  h2?: string;
  /** Names of its sub-categories. */
  l2?: string[];
};

/** What there is to learn about a kind of expense, with examples. */
export type LearningCard = {
  name: string;
  tax_tip: string;
  image?: string;
  deductibles?: string[];
  non_deductibles?: string[];
};

export type ExpenseCategoryEntry = {
  name: string;
  /** An empty text when there is nothing to learn. */
  learning_card?: '' | LearningCard;
};

export type IncomeCategoryEntry = Pick<
  IrsCategoryEntry,
  'name' | 'image' | 'tax_tip' | 'synonyms' | 'included'
>;

export type CategoryTaxonomy = {
  expense_txn_categories: Record<string, ExpenseCategoryEntry>;
  deduction_categories: Record<string, IrsCategoryEntry>;
  income_txn_categories: Record<string, IncomeCategoryEntry>;
  income_irs_categories: Record<string, IncomeCategoryEntry>;
  /** Group title to its IRS categories, in display order. */
  l0_info?: Record<string, string[]>;
  /** Major and minor number, joined by a point. */
  version: number | string;
};
