import { parseISO } from 'date-fns';
import { formatDeadline, getOverdueQuarters } from '../../src/constants/helpers/taxDeadlines';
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
import { sum } from './transactions';
import { amountOf, type PaidAhead, type PaidQuarters } from './yearIncome';

export type Payments = { day: string; paid: PaidAhead };

/** Of a year's four payments. */
type Quarters = { due: number; overdue: number };

const total = (amounts: PaidQuarters) => sum(amounts, amountOf);

/** Four payments in whole dollars may miss the year's amount by this much. */
const ROUNDING = 2;

const WITH_THE_RETURN =
  'The last of them was due in January. What is left is paid with your tax return.';

const describeSum = (yearly: number, quarter: number, count: number) => {
  if (count === 1) return `${dollars(yearly)} ÷ 4`;
  return count === 4 ? 'all four quarters' : `${count} × ${dollars(quarter)}`;
};

/** Whoever has paid this much of what was due owes no interest: an estimate moves with every expense. */
const SAFE_SHARE = 0.9;

const standOf = (yearly: number, { due, overdue }: Quarters, told: PaidQuarters = []) => {
  const quarter = Math.round(yearly / 4);
  const amounts = [quarter, quarter, quarter, yearly - 3 * quarter];
  const paid = amounts.map((_, index) => Math.round(amountOf(told[index])));
  const unlessRounded = (amount: number) => (amount > ROUNDING ? amount : 0);

  // Each payment counts for its own quarter first; what is left of it for the earliest that lacks some.
  const open = amounts.map((amount, index) => Math.max(amount - paid[index]!, 0));
  const spare = total(paid) - (yearly - total(open));
  const dueFor = (from: number, to: number) => total(amounts.slice(from, to));
  const openFor = (from: number, to: number) => total(open.slice(from, to));
  const lateFor = (from: number, to: number, left: number) => {
    const missing = openFor(from, to) - left;
    const isLate =
      paid.slice(from, to).some((amount) => amount === 0) &&
      dueFor(from, to) - missing < dueFor(from, to) * SAFE_SHARE;
    return isLate ? unlessRounded(missing) : 0;
  };

  // Most people pay in time: a quarter of which nobody has told counts as paid, with those before it.
  const past = Array.from({ length: overdue }, (_, index) => told[index]);
  const first = past.lastIndexOf(undefined) + 1;
  const left = Math.max(spare - openFor(0, first), 0);
  const asked = dueFor(first, due);
  const settled = asked - openFor(first, due) + left;
  const rest = unlessRounded(asked - settled);
  // Whoever has just paid what was asked is not called to pay what the estimate has risen by since.
  const isPaid = due > overdue && paid[due - 1]! > 0 && settled >= asked * SAFE_SHARE;
  return {
    sum: describeSum(yearly, quarter, due - first),
    asked,
    paid: settled,
    due: isPaid ? 0 : rest,
    later: isPaid ? rest : 0,
    overdue: lateFor(first, overdue, left),
    overdueIfUnpaid: lateFor(0, first, spare),
    beyond: unlessRounded(settled - asked),
    hasEntered: total(paid) > 0,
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
  const hasEntered = federal.hasEntered || state.hasEntered;
  const hasRest = federal.due + state.due > federal.overdue + state.overdue;
  return [
    overdue !== '' &&
      `Overdue: ${overdue}. Pay this at once, as it may cost interest.${hasRest ? ` The rest is due by ${formatDeadline(parseISO(deadline))}.` : ''}`,
    ifUnpaid !== '' &&
      `If you have paid ${hasEntered ? `no more for ${year} than you entered` : `nothing for ${year} yet`}, ${overdue === '' ? '' : 'another '}${ifUnpaid} are overdue.`,
    beyond !== '' &&
      `You have paid ${beyond} more than is due by now. This counts for later payments or your return.`,
    (federal.asked + state.asked > 0 || ifUnpaid !== '') &&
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
  const overdue = getOverdueQuarters(year, parseISO(day)).filter(Boolean).length;
  const quarters = { due: quarter.number, overdue };
  const federal = standOf(yearly.federal, quarters, paid.federal);
  const state = standOf(yearly.state, quarters, paid.state);
  const isLate = federal.overdue + state.overdue > 0;
  const last = step(
    'Your payment for this quarter',
    [
      plus(`Federal taxes: ${federal.sum}`, federal.asked),
      plus(`State taxes: ${state.sum}`, state.asked),
      minus('Paid so far', federal.paid + state.paid),
      minus('Can wait until you pay next', federal.later + state.later),
    ],
    ['To pay this quarter', federal.due + state.due],
    [
      note,
      'The four payments of a year are equal.',
      overdue === 4 && !isLate && federal.due + state.due > 0 && WITH_THE_RETURN,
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
