import { differenceInCalendarDays, parseISO } from 'date-fns';
import { isBlank } from '../../../src/constants/helpers/answers';
import { isWindowOpen } from '../../../src/constants/helpers/dateWindow';
import { formatDeadline } from '../../../src/constants/helpers/taxDeadlines';
import { isYearFiled } from '../../domain/filing';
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

/** Whether the calculator asks for no payment; of whom no income is known, nobody can tell. */
const isNothingDue = (user: User, year: number, now: number) => {
  const day = toDay(now);
  const [first = '', ...others] = statesOf(user, year);
  return [first, ...others].every((state) => {
    const figures = yearFiguresOf(user, year, day, { state });
    const isKnown =
      figures.freelanceIncome > 0 || !isBlank(user.taxAnswers[year]?.[FREELANCE_INCOME]);
    const paid = paidQuartersOf(user, year, state);
    const estimate = isKnown && estimateFromThisYear(figures, { day, paid });
    return estimate && !estimate.federal_quarterly_tax && !estimate.state_quarterly_tax;
  });
};

const PRESSING_DAYS = 10;

/** The quarter that can be paid now, as long as something is due and has not been entered. */
export const quarterToPay = (user: User, now: number) => {
  const today = new Date(now);
  const thisYear = today.getFullYear();
  for (const year of [thisYear - 1, thisYear]) {
    const quarters = staticTaxData(year).qtc_data.quarters_data;
    const index = quarters.findIndex((one) =>
      isWindowOpen(one.calc_available_start_date, one.calc_available_end_date, today),
    );
    if (index < 0 || isYearFiled(user, year) || isEntered(user, year, index)) continue;
    if (isNothingDue(user, year, now)) continue;
    const deadline = parseISO(quarters[index]!.payment_deadline);
    return {
      year,
      name: `Q${index + 1}`,
      title: `Pay Q${index + 1} by ${formatDeadline(deadline)}`,
      /** The daily work has to wait. */
      isPressing: differenceInCalendarDays(deadline, today) <= PRESSING_DAYS,
    };
  }
  return undefined;
};
