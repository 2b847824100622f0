import { format } from 'date-fns';
import { getDaysToFile } from '../../../src/constants/helpers/taxDeadlines';
import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import { hasCallIn } from '../../domain/bookings';
import { isYearFiled } from '../../domain/filing';
import { dollars } from '../../domain/quarterlySteps';
import { remindersOf } from '../../domain/reminders';
import { type CardOptions, card, linkIn, REMINDER, SECONDARY, URGENT } from './card';
import { filingStepOf } from './filingStep';
import { quarterToPay } from './quarterlyPayment';
import { reviewCards } from './reviewCards';

const paymentCards = (
  payment: ReturnType<typeof quarterToPay>,
  { selected, iconOf }: CardOptions,
): ActionCardRecord[] => {
  if (!payment) return [];
  return [
    card(URGENT, 'secondary', 'Calculate', {
      id: 6,
      name: 'pay_quarterly_taxes',
      h1: payment.title,
      h2: 'Paid? Enter it in Tax profile › Tax Payments',
      icon: iconOf('calendar-clock'),
      link: linkIn(payment.year, selected, 'QTC'),
    }),
  ];
};

const filingCards = ({ user, selected, now, iconOf }: CardOptions): ActionCardRecord[] => {
  const filing = filingStepOf(user, now);
  if (!filing?.card) return [];
  const isInTime = getDaysToFile(new Date(now), filing.isExtended) !== undefined;
  // Whoever works on the new year is invited only until the deadline.
  if (filing.year !== selected && filing.kind === 'TaxFilingNotStarted' && !isInTime) return [];
  const { action, icon, ...texts } = filing.card;
  return [
    card(REMINDER, 'primary', action, {
      ...texts,
      id: 11,
      name: 'file_tax_return',
      icon: iconOf(icon),
      link: linkIn(filing.year, selected, filing.path),
    }),
  ];
};

/** Payments that the user expected until today. */
const dueIncomeCards = ({ user, now, iconOf }: CardOptions): ActionCardRecord[] => {
  const today = format(now, 'yyyy-MM-dd');
  const due = remindersOf(user).incomeReminders.filter(
    ({ status, expected_date }) => status === 'ACTIVE' && expected_date <= today,
  );
  const [first] = due;
  if (!first) return [];
  const { amount_received_from: payer, amount_to_receive: amount } = first;
  return [
    card(REMINDER, 'secondary', 'Tell us', {
      id: 7,
      name: 'income_due',
      h1: due.length > 1 ? `${due.length} payments are due` : `${dollars(amount)} is due`,
      h2: due.length > 1 || !payer ? 'Did they arrive?' : `Did ${payer} pay you?`,
      icon: iconOf('hand-coins'),
      link: '/INCOME_REMINDER',
    }),
  ];
};

const NOVEMBER = 10;

/** What lowers this year's taxes has to happen before it ends. */
const planningCards = ({ user, store, selected, now, iconOf }: CardOptions): ActionCardRecord[] => {
  const today = new Date(now);
  const year = today.getFullYear();
  if (selected !== year || today.getMonth() < NOVEMBER) return [];
  if (hasCallIn(store, user, 'TAX_PLANNING', year)) return [];
  return [
    card(SECONDARY, 'secondary', 'Plan now', {
      id: 12,
      name: 'plan_taxes_with_cpa',
      h1: `Lower your ${year} taxes`,
      h2: 'Plan them with a CPA before the year ends',
      icon: iconOf('users'),
      link: '/PLAN_TAX_WITH_CPA',
    }),
  ];
};

/** A bank whose login has expired sends nothing, and then there seems to be nothing to do. */
const expiredBankCards = ({ user, iconOf }: CardOptions): ActionCardRecord[] => {
  const expired = user.accounts.find(
    ({ auth_refresh_needed, unlinked, inactive }) => auth_refresh_needed && !unlinked && !inactive,
  );
  if (!expired) return [];
  return [
    card(URGENT, 'secondary', 'Relink', {
      id: 9,
      name: 'relink_bank',
      // Long names are cut off at the end.
      h1: `Reconnect ${expired.plaid_institution.name}`,
      h2: 'It has stopped sending your expenses',
      icon: iconOf('landmark'),
      link: '/MY_CARDS',
    }),
  ];
};

const reminderCards = ({ user, iconOf }: CardOptions): ActionCardRecord[] => {
  const { incomeReminders, reviewReminder } = remindersOf(user);
  const income = card(REMINDER, 'secondary', 'Set reminder', {
    id: 4,
    name: 'set_income_reminder',
    h1: 'Waiting for a payment?',
    h2: 'We remind you on the day it is due',
    icon: iconOf('bell-ring'),
    link: '/INCOME_REMINDER',
  });
  const habit = card(REMINDER, 'secondary', 'Choose a time', {
    id: 5,
    name: 'set_review_reminder',
    h1: 'Make it a habit',
    h2: 'Review new expenses every week',
    icon: iconOf('calendar-check'),
    link: '/ManageReminder',
  });
  const card_list = [
    ...(incomeReminders.length > 0 ? [] : [income]),
    ...(reviewReminder ? [] : [habit]),
  ];
  return card_list.length > 0 ? [{ id: 100, type: 'secondary_multiple_list', card_list }] : [];
};

/** What the user can do next, the most urgent first. A card is gone once its task is done. */
export const actionCardsOf = (options: CardOptions): ActionCardRecord[] => {
  const { user, selected, now } = options;
  const { expenses, deposits } = reviewCards(options);
  const waiting = [...expiredBankCards(options), ...dueIncomeCards(options)];
  // Whoever looks back at a filed year is done with it.
  if (isYearFiled(user, selected)) return [...expenses, ...waiting];
  const isThisYear = selected === new Date(now).getFullYear();
  const filing = filingCards(options);
  const hasBegun = filingStepOf(user, now)?.kind !== 'TaxFilingNotStarted';
  const daily = expenses.slice(0, 1);
  const payment = quarterToPay(user, now);
  const payments = paymentCards(payment, options);
  const planning = planningCards(options);
  return [
    ...(hasBegun ? filing : []),
    ...(payment?.isPressing ? [...payments, ...daily] : [...daily, ...payments]),
    ...(isThisYear && !hasBegun ? filing : []),
    ...waiting,
    // The home has room for three cards, and planning waits for no next year.
    ...(daily.length > 0
      ? [...planning, ...expenses.slice(1), ...deposits]
      : [...deposits, ...planning]),
    // The review of a year comes before its return, unless that is begun.
    ...(isThisYear || hasBegun ? [] : filing),
    ...(isThisYear ? reminderCards(options) : []),
  ];
};
