import { stateDeductionsCategorySet } from '@/constants/categories';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';

const { CHARITABLE_CONTRIBUTION, MEDICAL_AND_DENTAL, MORTGAGE_INTEREST } = itemizedDeductions;

type TaxRule = { title: string; text: string };
type Limits = {
  stateTaxes: number;
  /** The income above which less than that counts. */
  fullUpTo?: number;
  /** Gifts beside the standard deduction, for one person; a couple that files jointly has twice that. */
  gifts: number;
  /** Of the adjusted income, in per cent: itemized gifts count only above it. */
  giftsAbove?: number;
};

/** By the first tax year for which they hold; later years take over the last ones that are published. */
const LIMITS: [since: number, Limits][] = [
  [2026, { stateTaxes: 40_400, fullUpTo: 505_000, gifts: 1000, giftsAbove: 0.5 }],
  [2025, { stateTaxes: 40_000, fullUpTo: 500_000, gifts: 0 }],
  [0, { stateTaxes: 10_000, gifts: 0 }],
];
const limitsOf = (appYear: number) => LIMITS.find(([since]) => appYear >= since)![1];

const dollars = CurrencyNumberFormatNoDec;

export const getStateTaxRule = (appYear: number): TaxRule => {
  const { stateTaxes, fullUpTo } = limitsOf(appYear);
  const less = fullUpTo
    ? ` With an income above ${dollars(fullUpTo)} (${dollars(fullUpTo / 2)}), the limit is lower.`
    : '';
  return {
    title: 'State and local taxes',
    text: `You can deduct the state and local real estate, personal property and income tax you paid in ${appYear}, up to a combined total of ${dollars(stateTaxes)} (${dollars(stateTaxes / 2)} if married filing separately).${less} What your employer withholds counts as paid.`,
  };
};

const getStandardGiftsText = (appYear: number) => {
  const { gifts } = limitsOf(appYear);
  return gifts > 0
    ? `The maximum deduction for charitable contributions is ${dollars(gifts * 2)} if married filing jointly and ${dollars(gifts)} for all other filing statuses, if you take the standard deduction.`
    : `For ${appYear}, charitable contributions can’t be deducted if you take the standard deduction.`;
};

const getItemizedGiftsText = (appYear: number) => {
  const { giftsAbove } = limitsOf(appYear);
  const limit = giftsAbove
    ? `only the part over ${giftsAbove}% of your adjusted gross income counts`
    : 'there is no limit to the amount that can be deducted';
  return `Only contributions to qualified organizations are tax-deductible, and ${limit}.`;
};

/** What limits the deduction; most categories have no such rule. */
export const getInfoText = (
  category: string,
  { appYear, isStandard }: { appYear: number; isStandard: boolean },
): Partial<TaxRule> => {
  if (stateDeductionsCategorySet.has(category)) return getStateTaxRule(appYear);
  switch (category) {
    case CHARITABLE_CONTRIBUTION:
      return {
        title: category,
        text: isStandard ? getStandardGiftsText(appYear) : getItemizedGiftsText(appYear),
      };
    case MEDICAL_AND_DENTAL:
      return {
        title: category,
        text: 'Only unreimbursed medical & dental expenses that are over 7.5% of your adjusted gross income are deductible.',
      };
    case MORTGAGE_INTEREST:
      return {
        title: 'Mortgage payment',
        text: '\nYou can deduct the interest you pay on your mortgage.\n\nMortgage interest can be deducted on loans up to $750,000 made after Dec. 15, 2017, or up to $1,000,000 on loans made before Dec. 15, 2017',
      };
    default:
      return {};
  }
};
