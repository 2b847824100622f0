/*
 * Joins the totals of three classification statuses with their names and colours and works out
 * their shares. `rows` keeps all three kinds, while `sections` drops the thin ones, so its
 * percentages may add up to less than 100.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { themeColor } from '@/kit/theme';
import type { ClassificationSummaryData } from '@/shared/ExpenseSummary';
import { totalsOf } from './change';

const { DEDUCTION, NON_DEDUCTION, POSSIBLE } = CLASSIFICATION_STATUS;

/**
 * The order is that of the rows and sections, and the last entry lends its colour to the empty
 * ring.
 */
const KINDS = [
  { status: DEDUCTION, name: 'Deductions', color: themeColor.dashboardGreen },
  { status: NON_DEDUCTION, name: 'Non-deductions', color: themeColor.dashboardRed },
  { status: POSSIBLE, name: 'Possible', color: '#CCCCCC' },
];

export type DonutSection = { percentage: number; color: string };

/** A thinner section would be nothing but its divider. */
const THINNEST = 0.8;

/** The period's expenses by what was decided, and as sections of a whole. */
export const describeClassification = (data: ClassificationSummaryData) => {
  const rows = KINDS.map((kind) => ({ ...kind, ...totalsOf(data, kind.status) }));
  // If this is 0, the shares become NaN, which fails the filter, and the empty ring is shown.
  const whole = rows.reduce((sum, { total }) => sum + total, 0);
  const sections: DonutSection[] = rows
    .map(({ total, color }) => ({ percentage: (total / whole) * 100, color }))
    .filter(({ percentage }) => percentage >= THINNEST);
  const empty = { percentage: 100, color: KINDS[2].color };
  return { rows, sections: sections.length > 0 ? sections : [empty] };
};
