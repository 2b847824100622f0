import { differenceInCalendarDays, parseISO } from 'date-fns';
import { isBlank } from '../../../src/constants/helpers/answers';
import { isWindowOpen } from '../../../src/constants/helpers/dateWindow';
import { formatDeadline } from '../../../src/constants/helpers/taxDeadlines';
import { isYearFiled } from '../../domain/filing';
import { quarterOn } from '../../domain/quarterlySteps';
import {
  FEDERAL_PAID,
  FEDERAL_PAYMENTS,
  FREELANCE_INCOME,
  QUARTERS,
} from '../../domain/taxQuestions';
import { staticTaxData } from '../../domain/taxYear';
import { estimateFromThisYear } from '../../domain/thisYearEstimate';
import { toDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { yearFiguresOf } from '../../domain/yearFigures';
import { fieldsOf, paidQuartersOf, statesOf } from '../../domain/yearIncome';

const isEntered = (user: User, year: number, index: number) => {
  const answers = user.taxAnswers[year] ?? {};
  const amount = fieldsOf(answers[FEDERAL_PAYMENTS])[QUARTERS[index]!];
  return answers[FEDERAL_PAID] !== false && !isBlank(amount);
};

/** What the calculator asks for, state by state; of whom no income is known, nobody can tell. */
const estimatesOf = (user: User, year: number, day: string) => {
  const [first = '', ...others] = statesOf(user, year);
  return [first, ...others].map((state) => {
    const figures = yearFiguresOf(user, year, day, { state });
    const isKnown =
      figures.freelanceIncome > 0 || !isBlank(user.taxAnswers[year]?.[FREELANCE_INCOME]);
    const paid = paidQuartersOf(user, year, state);
    return isKnown ? estimateFromThisYear(figures, { day, paid }) : undefined;
  });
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
    const estimates = estimatesOf(user, year, day);
    const isNothingDue = estimates.every(
      (one) => one && !one.federal_quarterly_tax && !one.state_quarterly_tax,
    );
    if (index >= 0 && !isEntered(user, year, index) && !isNothingDue) {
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
    if (estimates.some((one) => one && one.quarter_info.payment_deadline !== usual))
      return { year, title: 'Quarterly taxes may be overdue', isPressing: true };
  }
  return undefined;
};
