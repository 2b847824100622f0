/*
 * Pure rules, with no state or store access, that turn a category, its suggestions and a tax
 * profile answer into what the category sheet offers and says. Raw suggestions are meant to be
 * filtered against the taxonomy first; the case and the heading are then both worked out from that
 * filtered list, so they agree on how many suggestions there are.
 */
import { EXPENSE_CATEGORIES_V3 as C } from '@/constants/categories';
import { shortenTo } from '@/constants/helpers/texts';
import { SEPARATE_OFFICE_ANSWER } from '@/constants/taxProfileVocabulary';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';

export const CATEGORY_CASE = { SELECTED: 'SELECTED', SUGGESTED: 'SUGGESTED' } as const;
export type CategoryCase = keyof typeof CATEGORY_CASE | '';

export const TAXANOMY_BOTTOMSHEET_VALID_HEADINGS = {
  SELECTED_CATEGORY: 'Selected category',
  AI_RECOMMENDED_CATEGORY: 'A.I. recommended category',
  AI_RECOMMENDED_CATEGORIES: 'A.I. recommended categories',
} as const;

export type Categories = Record<string, IrsCategoryEntry>;

const NO_RESTRICTION = 'Any';

/** What the A.I. suggests and the taxonomy still has, best first. */
export const getKnownSuggestions = (
  suggested: readonly string[] | null | undefined,
  categories: Categories,
): string[] => {
  // Only the first entry is tested, so ['Any', 'Rent'] gives an empty list, while an 'Any' further
  // down goes through the taxonomy filter like every other key.
  if (!suggested?.length || suggested[0] === NO_RESTRICTION) return [];
  // A Set keeps the order of first appearance, so removing duplicates leaves the ranking intact.
  // Object.hasOwn keeps out names that a plain object merely inherits, such as 'constructor'.
  return [...new Set(suggested)].filter((key) => Object.hasOwn(categories, key));
};

export const getCategoryCase = (
  userSelectedCategory: string,
  suggestions: readonly string[],
): CategoryCase => {
  // One lone suggestion counts as selected because there is nothing to choose between. Without a
  // pick, three suggestions give SUGGESTED and none gives the empty case.
  if (userSelectedCategory || suggestions.length === 1) return CATEGORY_CASE.SELECTED;
  return suggestions.length > 1 ? CATEGORY_CASE.SUGGESTED : '';
};

export const getRecommendationHeading = (
  userSelectedCategory: string,
  suggestions: readonly string[],
): string => {
  const headings = TAXANOMY_BOTTOMSHEET_VALID_HEADINGS;
  // Unlike the case above, the heading tells a pick from a lone suggestion: one suggestion without
  // a pick has the case SELECTED but the heading 'A.I. recommended category'.
  if (userSelectedCategory) return headings.SELECTED_CATEGORY;
  if (suggestions.length === 0) return '';
  return suggestions.length > 1
    ? headings.AI_RECOMMENDED_CATEGORIES
    : headings.AI_RECOMMENDED_CATEGORY;
};

const OFFICE = 'Office';
const HOME = 'Home';

/** An office that the tax profile rules out cannot be what an expense was for. */
const lacksOffice = (category: string, separateOffice: unknown): boolean => {
  // A profile without an answer falls to the default and keeps every detail. An owner loses the
  // office only under Rent, a renter only under the two mortgage categories.
  switch (separateOffice) {
    case SEPARATE_OFFICE_ANSWER.NO.value:
      return true;
    case SEPARATE_OFFICE_ANSWER.YES_I_OWN_AN_OFFICE.value:
      return category === C.Rent;
    case SEPARATE_OFFICE_ANSWER.YES_I_RENT_AN_OFFICE.value:
      return category === C.Mortgage || category === C.MortgageInsurance;
    default:
      return false;
  }
};

/** The sub-categories among which the user may choose. */
export const getOfferedL2List = (
  category: string,
  categories: Categories,
  separateOffice: unknown,
): string[] => {
  // Without the office rule this is the taxonomy's own array and not a copy, so callers must not
  // change it.
  const offered = Object.hasOwn(categories, category) ? (categories[category].l2 ?? []) : [];
  return lacksOffice(category, separateOffice) ? offered.filter((l2) => l2 !== OFFICE) : offered;
};

const LOANS: string[] = [C.StudentLoan, C.VehicleLoan, C.OtherLoan, C.Mortgage];
const HOME_COSTS: string[] = [
  C.Rent,
  C.Utilities,
  C.MortgageInsurance,
  C.HomeInsurance,
  C.HomeImprovement,
];
const VEHICLE_COSTS: string[] = [
  C.Vehicle,
  C.VehicleInsurance,
  C.VehicleRentOrLease,
  C.GasAndVehicleService,
];

export const isVehicleCost = (category: string): boolean => VEHICLE_COSTS.includes(category);

/** Why less than the whole amount may count. */
export const getDeductionNote = (category: string, l2: string): string | undefined => {
  // The loans are tested first and whatever the detail, so Mortgage gets the interest note even
  // with the detail 'Home'.
  if (LOANS.includes(category))
    return `Only the Interest part of ${category} will be deductible. We will estimate it for now. Exact amount will be calculated at time of tax filing.`;
  // Rent with 'Home' gets this note; Rent with 'Office' matches none of the tests and gets
  // undefined.
  if (HOME_COSTS.includes(category) && l2 === HOME)
    return 'The final deduction amount depends on your home office area. This info is in your tax profile.';
  if (isVehicleCost(category))
    return 'The final deduction amount depends on your business miles. This info is in your tax profile.  ';
  return undefined;
};

export const getShortMerchantName = (name: string): string => shortenTo(name, 12);
