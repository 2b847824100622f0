import type { ActionWidget } from '../../../src/constants/events';
import type { ActionWidgetRecord } from '../../../src/contract/records/actionWidgets';
import { hasExpensesToReview } from '../../domain/review';
import type { User } from '../../domain/types';
import { linkIn } from './card';
import { filingStepOf } from './filingStep';
import { quarterToPay } from './quarterlyPayment';

const BLUE = '#394790';
const GREEN = '#0F6B5C';
const VIOLET = '#5B3A8C';
const BROWN = '#8A4B1F';

const PAYMENT = 'PayQuarterlyTaxes';

const widget = (
  id: ActionWidget | typeof PAYMENT,
  title: string,
  link: string,
  bg_color: string,
): ActionWidgetRecord => ({
  id,
  header: { title, link, bg_color, font_color: '#FFFFFF' },
  // The payment has no kind of its own in the app.
  check_compatibility: id !== PAYMENT,
  logs_required: true,
});

type Payment = NonNullable<ReturnType<typeof quarterToPay>>;

const paymentWidget = (payment: Payment, selected: number) =>
  widget(PAYMENT, payment.title, linkIn(payment.year, selected, 'QTC'), BROWN);

/** While a year runs, its deductions are found and its profile is completed. */
const widgetOfRunningYear = (user: User, year: number, now: number) => {
  if (!hasExpensesToReview(user, year))
    return widget('CompleteAndReviewTaxProfile', 'Review your tax profile', '/TAX_PROFILE', GREEN);
  const payment = quarterToPay(user, now);
  // The cards begin with one of the two, and the bar names the other.
  if (payment && !payment.isPressing) return paymentWidget(payment, year);
  const title =
    payment?.year === year && payment.name
      ? `Find more deductions before you pay ${payment.name}`
      : 'Find more deductions';
  return widget('FindDeductions', title, '/POSSIBLE/notificationTxnId', BLUE);
};

/** The next step of a tax year. */
export const actionWidgetOf = (
  user: User,
  year: number,
  now: number,
): ActionWidgetRecord | undefined => {
  const thisYear = new Date(now).getFullYear();
  if (year === thisYear) return widgetOfRunningYear(user, year, now);
  const filing = filingStepOf(user, now);
  if (filing?.year !== year) return undefined;
  const payment = quarterToPay(user, now);
  // Early in January the year's last payment is due long before its return.
  const isPaymentNext =
    payment?.year === year && !payment.isPressing && hasExpensesToReview(user, year);
  return isPaymentNext && filing.kind === 'TaxFilingNotStarted'
    ? paymentWidget(payment, year)
    : widget(filing.kind, filing.title, `/${filing.path}`, VIOLET);
};
