import { parseISO } from 'date-fns';
import { formatDeadline } from '../../src/constants/helpers/taxDeadlines';
import type { QtcBreakdownStep } from '../../src/contract/records/quarterlyTax';
import {
  type Amounts,
  boxOf,
  dollars,
  minus,
  plus,
  type QuarterlyEstimate,
  quarterOn,
  step,
} from './quarterlySteps';
import type { PaidAhead } from './yearIncome';

export type Payments = { day: string; paid: PaidAhead };

/** Of a year's four payments. */
type Quarters = { due: number; overdue: number };

/** Four payments in whole dollars may miss the year's amount by this much. */
const ROUNDING = 2;

const describeSum = (yearly: number, quarter: number, count: number) => {
  if (count === 1) return `${dollars(yearly)} ÷ 4`;
  return count === 4 ? 'all four quarters' : `${count} × ${dollars(quarter)}`;
};

const standOf = (yearly: number, { due, overdue }: Quarters, paid?: number) => {
  const quarter = Math.round(yearly / 4);
  const isTold = paid !== undefined;
  // Most people pay in time: earlier quarters are asked for only from who has told about them.
  const settled = isTold ? Math.round(paid) : quarter * (due - 1);
  const count = isTold ? due : 1;
  const dueFor = (quarters: number) => (isTold && quarters === 4 ? yearly : quarter * quarters);
  const unlessRounded = (amount: number) => (amount > ROUNDING ? amount : 0);
  return {
    sum: describeSum(yearly, quarter, count),
    asked: dueFor(count),
    paid: isTold ? settled : 0,
    due: unlessRounded(dueFor(due) - settled),
    overdue: unlessRounded(dueFor(overdue) - settled),
    overdueIfUnpaid: isTold ? 0 : quarter * overdue,
    beyond: unlessRounded(settled - dueFor(due)),
  };
};

type Stand = ReturnType<typeof standOf>;
type Stands = { federal: Stand; state: Stand };

/** "$900 of federal taxes and $100 of state taxes"; empty where there is neither. */
const named = ({ federal, state }: Stands, part: 'overdue' | 'overdueIfUnpaid' | 'beyond') =>
  [
    ...(federal[part] > 0 ? [`${dollars(federal[part])} of federal taxes`] : []),
    ...(state[part] > 0 ? [`${dollars(state[part])} of state taxes`] : []),
  ].join(' and ');

const notesOn = (stands: Stands, { year, deadline }: { year: number; deadline: string }) => {
  const { federal, state } = stands;
  const overdue = named(stands, 'overdue');
  const ifUnpaid = named(stands, 'overdueIfUnpaid');
  const beyond = named(stands, 'beyond');
  const hasRest = federal.due + state.due > federal.overdue + state.overdue;
  return [
    overdue !== '' &&
      `Overdue: ${overdue}. Pay this at once, as it costs interest.${hasRest ? ` The rest is due by ${formatDeadline(parseISO(deadline))}.` : ''}`,
    ifUnpaid !== '' && `If you have paid nothing for ${year} yet, ${ifUnpaid} are overdue.`,
    beyond !== '' &&
      `You have paid ${beyond} more than is due by now. This counts for later payments or your return.`,
    federal.asked + state.asked > 0 &&
      'Enter your payments under “Tax Payments” in your tax profile: they come off here.',
  ];
};

type Yearly = Amounts & { year: number; isApproximate: boolean; note?: string | false };

/** Ends an estimate with what is to be paid by now. Without payments that is the first quarter. */
export const estimateOf = (
  steps: QtcBreakdownStep[],
  { year, note = false, isApproximate, ...yearly }: Yearly,
  { day, paid }: Payments = { day: `${year}-01-01`, paid: {} },
): QuarterlyEstimate => {
  const quarter = quarterOn(day, year);
  const deadline = quarter.payment_deadline;
  const quarters = {
    due: quarter.number,
    overdue: day > deadline ? quarter.number : quarter.number - 1,
  };
  const federal = standOf(yearly.federal, quarters, paid.federal);
  const state = standOf(yearly.state, quarters, paid.state);
  const isLate = federal.overdue + state.overdue > 0;
  const last = step(
    'Your payment for this quarter',
    [
      plus(`Federal taxes: ${federal.sum}`, federal.asked),
      plus(`State taxes: ${state.sum}`, state.asked),
      minus('Paid so far', federal.paid + state.paid),
    ],
    ['To pay this quarter', federal.due + state.due],
    [
      note,
      'The four payments of a year are equal.',
      ...notesOn({ federal, state }, { year, deadline }),
    ],
  );
  const box = boxOf({ federal: federal.due, state: state.due }, isApproximate);
  return {
    federal_quarterly_tax: federal.due,
    state_quarterly_tax: state.due,
    quarter_info: { ...quarter, payment_deadline: isLate ? day : deadline },
    tax_breakdown: [...steps, { ...last, result_box: { ...box, show_quarter_info: true } }],
  };
};
