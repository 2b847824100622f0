import { differenceInCalendarDays, parseISO } from 'date-fns';
import { isBlank } from '../../../src/constants/helpers/answers';
import { isWindowOpen } from '../../../src/constants/helpers/dateWindow';
import { formatDeadline } from '../../../src/constants/helpers/taxDeadlines';
import { isYearFiled } from '../../domain/filing';
import { quarterOn } from '../../domain/quarterlySteps';
import { FREELANCE_INCOME } from '../../domain/taxQuestions';
import { staticTaxData } from '../../domain/taxYear';
import { estimateFromThisYear } from '../../domain/thisYearEstimate';
import { toDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { yearFiguresOf } from '../../domain/yearFigures';
import { paidQuartersOf, statesOf } from '../../domain/yearIncome';

/** What is told of a year's payments, and what the calculator asks for where an income is known. */
const paymentsOf = (user: User, year: number, day: string) => {
  const [state = '', ...others] = statesOf(user, year);
  const figures = yearFiguresOf(user, year, day, { state });
  const told = paidQuartersOf(user, year, state);
  // Nobody can tell how the income is shared among several states, nor what each of them is due.
  const paid = others.length === 0 ? told : { federal: told.federal, state: [] };
  const isKnown =
    figures.freelanceIncome > 0 || !isBlank(user.taxAnswers[year]?.[FREELANCE_INCOME]);
  const estimate = isKnown ? estimateFromThisYear(figures, { day, paid }) : undefined;
  const stateDue = others.length === 0 ? (estimate?.state_quarterly_tax ?? 0) : 0;
  return { paid, estimate, federalDue: estimate?.federal_quarterly_tax, stateDue };
};

const PRESSING_DAYS = 10;

/**
 * The quarter that can be paid now, as long as something is due and has not been entered. Between two
 * quarters it is what was left out before, until the calculator turns to the next year.
 */
export const quarterToPay = (user: User, now: number) => {
  const today = new Date(now);
  const day = toDay(now);
  const thisYear = today.getFullYear();
  const hasYearOpened = day >= staticTaxData(thisYear).qtc_data.window_start_date;
  for (const year of hasYearOpened ? [thisYear] : [thisYear - 1, thisYear]) {
    if (isYearFiled(user, year)) continue;
    const quarters = staticTaxData(year).qtc_data.quarters_data;
    const index = quarters.findIndex((one) =>
      isWindowOpen(one.calc_available_start_date, one.calc_available_end_date, today),
    );
    const { paid, estimate, federalDue, stateDue } = paymentsOf(user, year, day);
    const isOpen =
      (federalDue !== 0 && paid.federal[index] === undefined) ||
      (stateDue > 0 && paid.state[index] === undefined);
    if (index >= 0 && isOpen) {
      const deadline = parseISO(quarters[index]!.payment_deadline);
      return {
        year,
        name: `Q${index + 1}`,
        title: `Pay Q${index + 1} by ${formatDeadline(deadline)}`,
        /** The daily work has to wait. */
        isPressing: differenceInCalendarDays(deadline, today) <= PRESSING_DAYS,
      };
    }
    const usual = quarterOn(day, year).payment_deadline;
    // Who had not earned anything yet owed nothing.
    if (estimate && estimate.quarter_info.payment_deadline !== usual)
      return { year, title: 'Quarterly taxes may be overdue', isPressing: true };
  }
  return undefined;
};
