/*
 * Builds the wording of a recommendation as segments of bold and regular text. Both exported
 * functions note an unknown type first, then format the amount and take the explaining sentence
 * from reasonFor. They differ in layout: the banner puts the promise and the amount into one
 * header, while the card spreads them over header and subheader.
 */
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import { FONT_WEIGHT } from '@/constants/typography';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { logDebugEvent } from '@/services/analytics/events';
import { type BannerTexts, type CardTexts, RECOMMENDATION_TYPES, type TextSegment } from './types';

const bold = (text: string): TextSegment => ({ text, fontWeight: FONT_WEIGHT.ExtraBold });
const plain = (text: string): TextSegment => ({ text, fontWeight: FONT_WEIGHT.Regular });

const TYPES = RECOMMENDATION_TYPES;
/**
 * The types that have wording of their own. GUIDED_NAVIGATION is not among them, so it is logged
 * as unknown and gets the fallback texts.
 */
const KNOWN: readonly (string | undefined)[] = [
  TYPES.MISSING_CATEGORY,
  TYPES.MISSING_RECURRING_EXPENSES,
  TYPES.CLAIM_MORE_DEDUCTIONS,
  TYPES.CLAIM_LESS_DEDUCTIONS,
  TYPES.CREDIT_CARD_PMT,
];

const noteUnknown = ({ type }: RecommendationRecord) => {
  if (!KNOWN.includes(type))
    logDebugEvent({ short_desc: 'UnknownRecomendationType', extraParams: { type } });
};

/** The sentence that both texts share. */
const reasonFor = (recommendation: RecommendationRecord): TextSegment[] => {
  const { type, approx_value = 0, expense_category = '', mask = '' } = recommendation;
  // The merchant is more specific than the category, so it goes first. Only null or undefined
  // falls back; an empty merchant name would be kept.
  const source = recommendation.merchant_name ?? expense_category;
  switch (type) {
    case TYPES.MISSING_RECURRING_EXPENSES:
      return [plain('by adding your missing '), bold(source), plain(' expenses')];
    case TYPES.CLAIM_MORE_DEDUCTIONS:
      return [plain('by taking additional '), bold(source), plain(' deductions')];
    case TYPES.CLAIM_LESS_DEDUCTIONS:
      return [
        plain('You deducted '),
        bold(CurrencyNumberFormatWithOrWithoutDec(approx_value)),
        plain(' in '),
        bold(source),
        plain(' expenses'),
      ];
    case TYPES.CREDIT_CARD_PMT:
      return [plain('by linking your credit card ending with '), bold(`xxxx ${mask}`)];
    default:
      // Serves missing_category and all types without a case. It names the category even when a
      // merchant is known: Hostwell with Phone reads "by adding Phone expenses".
      return [plain('by adding '), bold(expense_category), plain(' expenses')];
  }
};

/** For the small cards that lead to the recommendations. */
export const bannerTexts = (recommendation: RecommendationRecord): BannerTexts => {
  noteUnknown(recommendation);
  const { type, approx_value = 0 } = recommendation;
  const saving = CurrencyNumberFormatWithOrWithoutDec(approx_value);
  const promise =
    type === TYPES.MISSING_RECURRING_EXPENSES
      ? `Save additional ${saving}`
      : `Save up to ${saving}`;
  // A claim that may be too high gets a question, since there is no saving to promise. With 312.5
  // the others read "Save additional $312.50" for recurring expenses and "Save up to $312.50" for
  // the rest.
  const header = type === TYPES.CLAIM_LESS_DEDUCTIONS ? 'Is this correct?' : promise;
  return { header: [bold(header)], subheader: reasonFor(recommendation) };
};

/** For the cards of the recommendations themselves. */
export const cardTexts = (recommendation: RecommendationRecord): CardTexts => {
  noteUnknown(recommendation);
  const { type, approx_value = 0 } = recommendation;
  const value = [bold(CurrencyNumberFormatWithOrWithoutDec(approx_value))];
  // The question takes the place of the amount, which reasonFor already names in its sentence. The
  // header stays a list with one empty segment.
  if (type === TYPES.CLAIM_LESS_DEDUCTIONS)
    return {
      header: [plain('')],
      subheader: [bold('Is this correct?')],
      text: reasonFor(recommendation),
    };
  const isRecurring = type === TYPES.MISSING_RECURRING_EXPENSES;
  // An unknown type repeats the amount as its text, whereas its banner uses the general sentence.
  return {
    header: [plain(isRecurring ? 'Save additional' : 'Save up to')],
    subheader: value,
    text: KNOWN.includes(type) ? reasonFor(recommendation) : value,
  };
};
