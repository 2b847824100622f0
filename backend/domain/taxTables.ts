/** Named as in the standard deductions that the app is told. */
export const FILING_STATUSES = [
  'single',
  'married_filing_jointly',
  'married_filing_separately',
  'head_of_household',
  'qualifying_widower',
] as const;
export type FilingStatus = (typeof FILING_STATUSES)[number];

type Ends = [number, number, number, number, number, number];
type YearTables = {
  /** Upper ends of the brackets; the last one has none. */
  brackets: Record<'single' | 'joint' | 'separate' | 'head', Ends>;
  standard: { single: number; head: number };
  /** Earnings above it bear no social security tax. */
  wageBase: number;
  /** The taxable income up to which the deduction for business income counts in full. */
  businessIncome: { single: number; joint: number; separate: number };
  /** Over how much more it shrinks; twice as much for couples. */
  businessIncomeShrinksOver: number;
  /** What it comes to at least for a business that earns $1,000. */
  leastForBusiness: number;
  /** What counts of state and local taxes, for incomes up to `fullUpTo`. */
  stateTaxes: { most: number; fullUpTo: number };
  /** The income from which less and less interest of student loans counts. */
  studentLoans: { single: number; joint: number };
  /** Gifts that count beside the standard deduction, and the share of the income that itemized ones must exceed. */
  gifts: { besideStandard: number; above: number };
  /** The credit for a child under 17, and how much of it counts beyond the income tax. */
  child: { credit: number; refund: number };
  /** Cents for each mile driven for work. */
  mile: number;
};

export const BRACKET_RATES = [0.1, 0.12, 0.22, 0.24, 0.32, 0.35, 0.37];

/** As Congress, the IRS and the Social Security Administration have published them. */
const TABLES: Record<number, YearTables> = {
  2024: {
    brackets: {
      single: [11_600, 47_150, 100_525, 191_950, 243_725, 609_350],
      joint: [23_200, 94_300, 201_050, 383_900, 487_450, 731_200],
      separate: [11_600, 47_150, 100_525, 191_950, 243_725, 365_600],
      head: [16_550, 63_100, 100_500, 191_950, 243_700, 609_350],
    },
    standard: { single: 14_600, head: 21_900 },
    wageBase: 168_600,
    businessIncome: { single: 191_950, joint: 383_900, separate: 191_950 },
    businessIncomeShrinksOver: 50_000,
    leastForBusiness: 0,
    stateTaxes: { most: 10_000, fullUpTo: Number.POSITIVE_INFINITY },
    studentLoans: { single: 80_000, joint: 165_000 },
    gifts: { besideStandard: 0, above: 0 },
    child: { credit: 2000, refund: 1700 },
    mile: 67,
  },
  2025: {
    brackets: {
      single: [11_925, 48_475, 103_350, 197_300, 250_525, 626_350],
      joint: [23_850, 96_950, 206_700, 394_600, 501_050, 751_600],
      separate: [11_925, 48_475, 103_350, 197_300, 250_525, 375_800],
      head: [17_000, 64_850, 103_350, 197_300, 250_500, 626_350],
    },
    standard: { single: 15_750, head: 23_625 },
    wageBase: 176_100,
    businessIncome: { single: 197_300, joint: 394_600, separate: 197_300 },
    businessIncomeShrinksOver: 50_000,
    leastForBusiness: 0,
    stateTaxes: { most: 40_000, fullUpTo: 500_000 },
    studentLoans: { single: 85_000, joint: 170_000 },
    gifts: { besideStandard: 0, above: 0 },
    child: { credit: 2200, refund: 1700 },
    mile: 70,
  },
  2026: {
    brackets: {
      single: [12_400, 50_400, 105_700, 201_775, 256_225, 640_600],
      joint: [24_800, 100_800, 211_400, 403_550, 512_450, 768_700],
      separate: [12_400, 50_400, 105_700, 201_775, 256_225, 384_350],
      head: [17_700, 67_450, 105_700, 201_750, 256_200, 640_600],
    },
    standard: { single: 16_100, head: 24_150 },
    wageBase: 184_500,
    businessIncome: { single: 201_750, joint: 403_500, separate: 201_775 },
    businessIncomeShrinksOver: 75_000,
    leastForBusiness: 400,
    stateTaxes: { most: 40_400, fullUpTo: 505_000 },
    studentLoans: { single: 85_000, joint: 175_000 },
    gifts: { besideStandard: 1000, above: 0.005 },
    child: { credit: 2200, refund: 1700 },
    mile: 72.5,
  },
};

const known = Object.keys(TABLES).map(Number);

/** The year whose tables are used: the nearest one where its own are not published yet. */
export const tableYearOf = (year: number) =>
  Math.min(Math.max(year, Math.min(...known)), Math.max(...known));

export const tablesOf = (year: number): YearTables => TABLES[tableYearOf(year)]!;
