import type { QtcBreakdownStep, QtcResult } from '../../src/contract/records/quarterlyTax';
import { staticTaxData } from './taxYear';

/** What is earned in each quarter is taxed at its deadline; they are not of equal length. */
const PERIODS = [
  ['01-01', '03-31'],
  ['04-01', '05-31'],
  ['06-01', '08-31'],
  ['09-01', '12-31'],
] as const;

/**
 * The quarter that is paid next. After the year's last deadline it stays the fourth, and what is left
 * of it is due with the return.
 */
export const quarterOn = (day: string, year: number) => {
  const { qtc_data, tax_extension_data } = staticTaxData(year);
  const quarters = qtc_data.quarters_data;
  const open = quarters.findIndex(({ payment_deadline }) => day <= payment_deadline);
  const index = open < 0 ? quarters.length - 1 : open;
  const [start, end] = PERIODS[index]!;
  return {
    number: index + 1,
    start_date: `${year}-${start}`,
    end_date: `${year}-${end}`,
    payment_deadline: quarters[open]?.payment_deadline ?? tax_extension_data.end_date,
  };
};

export const dollars = (amount: number) => `$${Math.round(amount).toLocaleString('en-US')}`;

type Row = QtcBreakdownStep['table_data']['rows'][number];
export const plus = (detail: string, amount: number): Row => ({
  detail,
  amount,
  negative_amount: false,
});
export const minus = (detail: string, amount: number): Row => ({
  detail,
  amount,
  negative_amount: true,
});

export const step = (
  table_title: string,
  rows: Row[],
  footer: [detail: string, amount: number],
  calculations_steps: (string | false)[],
): QtcBreakdownStep => ({
  table_title,
  table_data: {
    rows: rows.filter(({ amount }) => amount !== 0),
    footer: { detail: footer[0], amount: footer[1] },
  },
  calculations_steps: calculations_steps.filter((text) => text !== false),
});

export type Amounts = { federal: number; state: number };
export type QuarterlyEstimate = Pick<
  QtcResult,
  'federal_quarterly_tax' | 'state_quarterly_tax' | 'quarter_info' | 'tax_breakdown'
>;

export const boxOf = ({ federal, state }: Amounts, isApproximate: boolean) => ({
  federal_data: { title: 'Federal', amount: federal },
  state_data: { title: 'State', amount: state, is_approximate_amount: isApproximate },
});
