import { format, parseISO } from 'date-fns';
import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import { hasCallIn } from '../../domain/bookings';
import { isYearFiled } from '../../domain/filing';
import { dollars } from '../../domain/quarterlySteps';
import { remindersOf } from '../../domain/reminders';
import { possibleToShow } from '../../domain/review';
import type { Store } from '../../domain/store';
import type { User } from '../../domain/types';
import { filingStepOf } from './filingStep';
import { quarterToPay } from './quarterlyPayment';

type Look = { ground: [string, string]; button: string; onButton: string };

const PRIMARY: Look = { ground: ['#394790', '#1F2859'], button: '#FFFFFF', onButton: '#1F2859' };
const SECONDARY: Look = { ground: ['#0F6B5C', '#0B3B36'], button: '#FFFFFF', onButton: '#0B3B36' };
const URGENT: Look = { ground: ['#8A4B1F', '#4D2610'], button: '#FFFFFF', onButton: '#4D2610' };
const REMINDER: Look = { ground: ['#5B3A8C', '#2E1D4D'], button: '#FFFFFF', onButton: '#2E1D4D' };

type Texts = Required<Pick<ActionCardRecord, 'id' | 'name' | 'h1' | 'h2' | 'icon' | 'link'>>;

const card = (
  { ground, button, onButton }: Look,
  type: ActionCardRecord['type'],
  action: string,
  texts: Texts,
): ActionCardRecord => ({
  ...texts,
  type,
  font_color: '#FFFFFF',
  bg_color_with_gradient: ground,
  button: { text: action, bg_color_v2: button, font_color_v2: onButton },
});

type Options = {
  user: User;
  store: Store;
  /** The tax year that the home shows. */
  selected: number;
  now: number;
  iconOf: (name: string) => string;
};

const counted = (count: number, thing: string) =>
  `${count} ${thing}${count === 1 ? '' : 's'} to review`;

/** A link that selects the year first where another one is shown. */
const linkIn = (year: number, selected: number, path: string) =>
  year === selected ? `/${path}` : `/SWITCH_YEAR_SCREEN/${year}/${path.replaceAll('/', '|')}`;

const reviewCards = ({ user, selected, iconOf }: Options): ActionCardRecord[] => {
  const { lc_grouped_txns, income_txns } = possibleToShow(user, selected);
  const expenses = Object.values(lc_grouped_txns).flat(2).length;
  const deposits = income_txns.flat().length;
  const ofExpenses = card(PRIMARY, 'primary', 'Review now', {
    id: 1,
    name: 'review_possible_deductions',
    h1: counted(expenses, 'expense'),
    h2: 'Decide which ones are deductions',
    icon: iconOf('list-checks'),
    link: '/POSSIBLE/notificationTxnId',
  });
  const ofDeposits: ActionCardRecord = {
    ...card(SECONDARY, 'secondary', 'Review deposits', {
      id: 2,
      name: 'review_possible_income',
      h1: counted(deposits, 'deposit'),
      h2: 'Tell us which ones are income',
      icon: iconOf('wallet'),
      link: '/INCOME_POSSIBLE_CARDS',
    }),
    tag: {
      text: 'Income',
      bg_color_with_gradient: ['#6AF6C6', '#B3E08A'],
      font_color: '#0D0F0F',
      semi_circle_color: '#2F7A66',
    },
  };
  return [...(expenses > 0 ? [ofExpenses] : []), ...(deposits > 0 ? [ofDeposits] : [])];
};

const paymentCards = ({ user, selected, now, iconOf }: Options): ActionCardRecord[] => {
  const payment = quarterToPay(user, now);
  if (!payment) return [];
  const { year, name, deadline } = payment;
  return [
    card(URGENT, 'secondary', 'Calculate', {
      id: 6,
      name: 'pay_quarterly_taxes',
      h1: `Pay ${name} by ${format(parseISO(deadline), 'MMM d')}`,
      h2: 'See what you owe this quarter',
      icon: iconOf('calendar-clock'),
      link: linkIn(year, selected, 'QTC'),
    }),
  ];
};

const filingCards = ({ user, selected, now, iconOf }: Options): ActionCardRecord[] => {
  const filing = filingStepOf(user, now);
  if (!filing?.card) return [];
  // A return that waits for somebody is more urgent than whatever the new year has to offer.
  if (filing.year !== selected && filing.kind === 'TaxFilingNotStarted') return [];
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
const dueIncomeCards = ({ user, now, iconOf }: Options): ActionCardRecord[] => {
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
const planningCards = ({ user, store, selected, now, iconOf }: Options): ActionCardRecord[] => {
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

const reminderCards = ({ user, iconOf }: Options): ActionCardRecord[] => {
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
export const actionCardsOf = (options: Options): ActionCardRecord[] => {
  const { user, selected, now } = options;
  // Whoever looks back at a filed year is done with it.
  if (isYearFiled(user, selected)) return dueIncomeCards(options);
  const hasBegun = filingStepOf(user, now)?.kind !== 'TaxFilingNotStarted';
  const filing = filingCards(options);
  const reviews = reviewCards(options);
  return [
    ...(hasBegun ? filing : []),
    ...paymentCards(options),
    ...dueIncomeCards(options),
    ...reviews.slice(0, 1),
    // The home has room for three cards, and this one waits for no next year.
    ...planningCards(options),
    ...reviews.slice(1),
    // The review comes before a return that is not begun.
    ...(hasBegun ? [] : filing),
    ...(selected === new Date(now).getFullYear() ? reminderCards(options) : []),
  ];
};
