import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import { remindersOf } from '../../domain/reminders';
import { possibleToShow } from '../../domain/review';
import type { User } from '../../domain/types';

type Look = { ground: [string, string]; button: string; onButton: string };

const PRIMARY: Look = { ground: ['#394790', '#1F2859'], button: '#FFFFFF', onButton: '#1F2859' };
const SECONDARY: Look = { ground: ['#0F6B5C', '#0B3B36'], button: '#FFFFFF', onButton: '#0B3B36' };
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

const counted = (count: number, thing: string) =>
  `${count} ${thing}${count === 1 ? '' : 's'} to review`;

const reminderCards = (user: User, iconOf: (name: string) => string): ActionCardRecord[] => {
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
  return [...(incomeReminders.length > 0 ? [] : [income]), ...(reviewReminder ? [] : [habit])];
};

/** What the user can do next. A card is gone once its task is done. */
export const actionCardsOf = (
  user: User,
  year: { selected: number; isCurrent: boolean },
  iconOf: (name: string) => string,
): ActionCardRecord[] => {
  const { lc_grouped_txns, income_txns } = possibleToShow(user, year.selected);
  const expenses = Object.values(lc_grouped_txns).flat(2).length;
  const deposits = income_txns.flat().length;
  const cards: ActionCardRecord[] = [];
  if (expenses > 0)
    cards.push(
      card(PRIMARY, 'primary', 'Review now', {
        id: 1,
        name: 'review_possible_deductions',
        h1: counted(expenses, 'expense'),
        h2: 'Decide which ones are deductions',
        icon: iconOf('list-checks'),
        link: '/POSSIBLE/notificationTxnId',
      }),
    );
  if (deposits > 0)
    cards.push({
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
    });
  const card_list = year.isCurrent ? reminderCards(user, iconOf) : [];
  if (card_list.length > 0) cards.push({ id: 100, type: 'secondary_multiple_list', card_list });
  return cards;
};
