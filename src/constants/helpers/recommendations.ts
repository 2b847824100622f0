/*
 * Holds the fixed data behind advice on how to review a group of expenses: the actions, the
 * category and merchant names that matter to it, and the texts to show. The keys of the texts join
 * a reason and an action, as in ATM_LATER, and the texts still carry placeholders that have to be
 * filled before display. Every name in SKU_MERCHANT is also in HETEROGENEOUS_MERCHANT, so code
 * that treats the two differently has to ask the smaller table first.
 */
import { lookupTable } from '../lookupTable';

/** Ways of reviewing a group of expenses which the app can recommend. */
export const RECOMMENDED_ACTION = {
  LATER: 'Review later',
  MERCHANT_LIST_VIEW: 'List View (Merchant)',
  CATEGORY_LIST_VIEW: 'List View (Category)',
  ONE_AT_A_TIME: 'Review one at a time',
  REJECT: 'Mark as non-deduction',
} as const;
/**
 * The union of the values, not of the keys: "Review later" is a RecommendedAction, "LATER" is not.
 * It is derived from the object, so a new action joins the type by itself, and rewording an action
 * changes the type wherever the old text is spelled out.
 */
export type RecommendedAction = (typeof RECOMMENDED_ACTION)[keyof typeof RECOMMENDED_ACTION];

/** Display categories with a rule of their own. */
export const AI_TIP_CATEGORY = {
  ATM: 'ATM withdrawal',
  TRANSFERS: 'Transfers',
  Meal: 'Restaurant',
  Meal_FB: 'Food & beverage',
  Meal_FD: 'Food delivery',
  Business_Meal: 'Business meals',
  CREDIT_CARD: 'Credit card payment',
} as const;

/**
 * Maps each name to itself, so a lookup answers with the name or with undefined, and the return
 * type makes callers deal with a miss. Names have to match to the letter, including case, spaces
 * and apostrophes, so two spellings of one merchant need two entries. A name listed twice ends up
 * as one entry.
 */
const merchantTable = (names: string[]): Readonly<Record<string, string | undefined>> =>
  lookupTable(Object.fromEntries(names.map((name) => [name, name])));

/** Merchants that sell one kind of service. */
export const SKU_MERCHANT = merchantTable([
  'Uber',
  'Lyft',
  'MTA New York',
  'United Airlines',
  'American Airlines',
  'Delta Air Lines',
  'Airbnb',
  'Parkmobile',
  'Sunpass',
  'Southwest Airlines',
]);

/** Merchants whose expenses may be for business or for personal use. */
export const HETEROGENEOUS_MERCHANT = merchantTable([
  'Amazon',
  'Walmart',
  'Shell',
  'Target',
  'Uber',
  'Chevron',
  'Dollar General',
  'Lyft',
  'The Home Depot',
  'QuikTrip',
  'Speedway',
  'Kroger',
  'eBay',
  'WAWA',
  'Sunoco',
  'Dollar Tree',
  'ExxonMobil',
  "Lowe's",
  'Family Dollar',
  'Costco',
  'Pilot Travel Centers',
  'MTA New York',
  "Sam's Club",
  'USPS',
  'AutoZone',
  'Best Buy',
  'BP',
  'Etsy',
  'Sheetz',
  'Meijer',
  'Costco Gas',
  'Maverik Convenience Store',
  'CITGO',
  "Love's Travel Stops",
  'Ralphs',
  'Goodwill',
  "O'Reilly Auto Parts",
  'Ross Stores',
  'Murphy USA',
  'Gasbuddy',
  "Casey's General Store",
  'RaceTrac',
  'UPS',
  'Phillips 66',
  'Marshalls',
  'Fred Meyer',
  'Kum & Go',
  'King Soopers',
  "Kohl's",
  'Texaco',
  'Cumberland Farms',
  'Michaels Stores',
  'Conoco',
  'Nordstrom',
  'United Airlines',
  'American Airlines',
  'Mercari',
  'Staples',
  'Bonanza General Store',
  'Harbor Freight Tools',
  "Smith's Food and Drug",
  'Thorntons',
  'Five Below',
  'Delta Air Lines',
  'Big Lots',
  'ShopRite',
  'Ace Hardware',
  'Airbnb',
  'AliExpress',
  'Tractor Supply Company',
  'Hobby Lobby',
  'Parkmobile',
  'Holiday Stationstores',
  "Fry's Food And Drug",
  'Advance Auto Parts',
  'Sunpass',
  'Valero Energy',
  'Poshmark',
  'Pilot Flying J',
  'Gamestop',
  "Allsup's",
  'Ikea',
  'Southwest Airlines',
  'Barnes & Noble',
  'E Bay O',
  'CEFCO Store',
  'HomeGoods',
  'JCPenney',
  'Office Depot',
  "Love's Travel Stop",
  'Expedia',
  'Duane Reade',
  'Caseys Gen',
]);

/**
 * The aiSuggests texts present the advice, and the confirmAction texts ask whether the expenses
 * really are deductible and offer three answers. RECOMMENDATION_COPIES is checked against this
 * type, so a copy that lacks a text does not compile. Placeholders are part of plain strings,
 * which the compiler does not look into, so a misspelt one goes unnoticed.
 */
export type RecommendationCopy = {
  /**
   * Worded for display and not the same as the RECOMMENDED_ACTION values: "Use List View" here,
   * "List View (Merchant)" there. Don't compare the two.
   */
  aiSuggestsHeading: string;
  /**
   * Gives the reason for the advice. It may name {{Merchant}}, but no copy uses {{number}} here.
   */
  aiSuggestsBodyText: string;
  /**
   * May hold either placeholder: {{number}} in the copies for mixed-use merchants, meals and
   * several card payments, {{Merchant}} in those for transfers and ATM withdrawals. For 12
   * expenses "Are all {{number}} expenses deductible?" has to read "Are all 12 expenses
   * deductible?".
   */
  confirmActionHeading: string;
  /**
   * Reminds the user why a blanket yes may be wrong. Only the copies for mixed-use merchants have
   * a placeholder here.
   */
  confirmActionBodyText: string;
  /**
   * The position carries the meaning in both sets of answers: 1 confirms the deduction, 2 puts the
   * review off and 3 asks for a CPA's help.
   */
  confirmActionOption1: string;
  confirmActionOption2: string;
  confirmActionOption3: string;
};

/**
 * Shared by all copies except CC_REJECT_SINGULAR, so an edit here shows up in each of them. The
 * copies spread it last, which means that an option written above the spread would be overridden;
 * a copy with an answer of its own has to put it after the spread.
 */
const PLURAL_ANSWERS = {
  confirmActionOption1: 'Yes, these are all deductible.',
  confirmActionOption2: "No, I'll review them later.",
  confirmActionOption3: "I'm not sure & want CPA help.",
};

/**
 * For CC_REJECT_SINGULAR, the copy that speaks of one expense. The options keep the order of
 * PLURAL_ANSWERS, so that code acting on an option's number works with either set. The third
 * answer mentions no expense and is therefore the same in both; change the two together.
 */
const SINGULAR_ANSWERS = {
  confirmActionOption1: "Yes, it's deductible.",
  confirmActionOption2: "No, I'll review it later.",
  confirmActionOption3: "I'm not sure & want CPA help.",
};

/** {{Merchant}} stands for the merchant's name, {{number}} for the number of expenses. */
export const RECOMMENDATION_COPIES = {
  HETEROGENEOUS_MERCHANT_ONE_AT_A_TIME: {
    aiSuggestsHeading: 'Review one at a time',
    aiSuggestsBodyText:
      '{{Merchant}} can be used for business or personal expenses. Classifying these individually is easier.',
    confirmActionHeading: 'Are all {{number}} expenses deductible? ',
    confirmActionBodyText: '{{Merchant}} can be used for business or personal expenses.',
    ...PLURAL_ANSWERS,
  },
  HETEROGENEOUS_MERCHANT_LIST_VIEW: {
    aiSuggestsHeading: 'Use List View',
    aiSuggestsBodyText:
      '{{Merchant}} can be used for business or personal expenses. Classifying these in List View is easier.',
    confirmActionHeading: 'Are all {{number}} expenses deductible?',
    confirmActionBodyText: '{{Merchant}} can be used for business or personal expenses. ',
    ...PLURAL_ANSWERS,
  },
  HETEROGENEOUS_MERCHANT_LATER: {
    aiSuggestsHeading: 'Review later',
    aiSuggestsBodyText:
      "{{Merchant}} can be used for business or personal expenses. You have many expenses and it's best to classify them later.",
    confirmActionHeading: 'Are all {{number}} expenses deductible?',
    confirmActionBodyText: '{{Merchant}} can be used for business or personal expenses.',
    ...PLURAL_ANSWERS,
  },
  CC_REJECT_PLURAL: {
    aiSuggestsHeading: 'Mark as a non-deduction',
    aiSuggestsBodyText:
      'Mark your credit card bill payments as non-deductions, then link each card and classify expenses individually to avoid IRS issues.',
    confirmActionHeading: 'Are you sure all {{number}} expenses are deductible?',
    confirmActionBodyText:
      'Credit card bill payments are usually not deductible. It is best to link the credit card and classify expenses individually.',
    ...PLURAL_ANSWERS,
  },
  CC_REJECT_SINGULAR: {
    aiSuggestsHeading: 'Mark as a non-deduction',
    aiSuggestsBodyText:
      'Mark this credit card bill payment as a non-deduction, then link the card and classify expenses individually to avoid IRS issues.',
    confirmActionHeading: 'Are you sure this expense is deductible?',
    confirmActionBodyText:
      'Credit card bill payment is usually not deductible. It is best to link the credit card and classify expenses individually.',
    ...SINGULAR_ANSWERS,
  },
  TRANSFERS_ONE_AT_A_TIME: {
    aiSuggestsHeading: 'Review one at a time',
    aiSuggestsBodyText:
      'Classify each {{Merchant}} transaction individually to make sure all deductions are in line with IRS regulations.',
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText:
      'For most freelancers, transfers are made for both business and personal expenses.',
    ...PLURAL_ANSWERS,
  },
  TRANSFERS_LIST_VIEW: {
    aiSuggestsHeading: 'Use List View',
    aiSuggestsBodyText:
      'Classify each {{Merchant}} transaction individually using List view to make sure all deductions are in line with IRS regulations.',
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText:
      'For most freelancers, transfers are made for both business and personal expenses.',
    ...PLURAL_ANSWERS,
  },
  TRANSFERS_LATER: {
    aiSuggestsHeading: 'Review later',
    aiSuggestsBodyText:
      'Review each {{Merchant}} transaction individually to make sure all deductions are in line with IRS regulations. For now, you can move them to later.',
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText:
      'For most freelancers, transfers are made for both business and personal expenses.',
    ...PLURAL_ANSWERS,
  },
  ATM_ONE_AT_A_TIME: {
    aiSuggestsHeading: 'Review one at a time',
    aiSuggestsBodyText:
      "Classify ATM withdrawals individually to make sure they're in line with IRS regulations.",
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText: 'Most freelancers have both business and personal ATM cash withdrawals.',
    ...PLURAL_ANSWERS,
  },
  ATM_LIST_VIEW: {
    aiSuggestsHeading: 'Use List View',
    aiSuggestsBodyText:
      'Classify each ATM withdrawal individually from List View to make sure all deductions are in line with IRS regulations.',
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText: 'Most freelancers have both business and personal ATM cash withdrawals.',
    ...PLURAL_ANSWERS,
  },
  ATM_LATER: {
    aiSuggestsHeading: 'Review later',
    aiSuggestsBodyText:
      'Review each ATM withdrawal later to make sure all deductions are in line with IRS regulations.',
    confirmActionHeading: 'Are you sure you want to mark all {{Merchant}} expenses as deductions?',
    confirmActionBodyText: 'Most freelancers have both business and personal ATM cash withdrawals.',
    ...PLURAL_ANSWERS,
  },
  MEALS_LIST_VIEW: {
    aiSuggestsHeading: 'Use List View',
    aiSuggestsBodyText:
      "It's much easier to classify meal expenses in List View since you have a lot of meal expenses.",
    confirmActionHeading: 'Are all {{number}} expenses deductible?',
    confirmActionBodyText: 'For most freelancers, only some meals are for business.',
    ...PLURAL_ANSWERS,
  },
} as const satisfies Record<string, RecommendationCopy>;
