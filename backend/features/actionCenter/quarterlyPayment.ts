import { differenceInCalendarDays, parseISO } from 'date-fns';
import { isWindowOpen } from '../../../src/constants/helpers/dateWindow';
import { formatDeadline } from '../../../src/constants/helpers/taxDeadlines';
import { isYearFiled } from '../../domain/filing';
import { FEDERAL_PAYMENTS, QUARTERS } from '../../domain/taxQuestions';
import { staticTaxData } from '../../domain/taxYear';
import type { User } from '../../domain/types';

const isEntered = (user: User, year: number, field: string) => {
  const payments = user.taxAnswers[year]?.[FEDERAL_PAYMENTS] as Record<string, unknown> | undefined;
  return String(payments?.[field] ?? '') !== '';
};

const PRESSING_DAYS = 10;

/** The quarter that can be paid now, as long as its payment has not been entered. */
export const quarterToPay = (user: User, now: number) => {
  const today = new Date(now);
  const thisYear = today.getFullYear();
  for (const year of [thisYear - 1, thisYear]) {
    const quarters = staticTaxData(year).qtc_data.quarters_data;
    const index = quarters.findIndex((one) =>
      isWindowOpen(one.calc_available_start_date, one.calc_available_end_date, today),
    );
    if (index < 0 || isYearFiled(user, year) || isEntered(user, year, QUARTERS[index]!)) continue;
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
