import { getDaysToFile } from '../../../src/constants/helpers/taxDeadlines';
import { countOf } from '../../../src/constants/helpers/texts';
import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import { isYearFiled } from '../../domain/filing';
import { possibleToShow } from '../../domain/review';
import type { User } from '../../domain/types';
import { type CardOptions, card, linkIn, PRIMARY, SECONDARY } from './card';
import { filingStepOf } from './filingStep';

const EXPENSES = 'POSSIBLE/notificationTxnId';

const countsOf = (user: User, year: number) => {
  const { lc_grouped_txns, income_txns } = possibleToShow(user, year);
  return {
    expenses: Object.values(lc_grouped_txns).flat(2).length,
    deposits: income_txns.flat().length,
  };
};

const expensesCard = (
  { selected, iconOf }: CardOptions,
  year: number,
  texts: { id: number; name: string; h1: string },
) =>
  card(PRIMARY, 'primary', 'Review now', {
    ...texts,
    h2: 'Decide which ones are deductions',
    icon: iconOf('list-checks'),
    link: linkIn(year, selected, EXPENSES),
  });

/** Leads on to the new year. Cards are told apart by their ids, and both years may have one. */
const newYearCards = (options: CardOptions, year: number) => {
  const { expenses } = countsOf(options.user, year);
  const h1 = `${countOf(expenses, 'expense')} of ${year} to review`;
  return expenses > 0 ? [expensesCard(options, year, { id: 8, name: 'review_new_year', h1 })] : [];
};

const depositsCard = (count: number, { iconOf }: CardOptions): ActionCardRecord => ({
  ...card(SECONDARY, 'secondary', 'Review deposits', {
    id: 2,
    name: 'review_possible_income',
    h1: `${countOf(count, 'deposit')} to review`,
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

/** What waits for a decision, the year first that is worked on. */
export const reviewCards = (options: CardOptions) => {
  const { user, selected, now } = options;
  const thisYear = new Date(now).getFullYear();
  // Whoever looks back at a filed year is done with it.
  const own = isYearFiled(user, selected) ? { expenses: 0, deposits: 0 } : countsOf(user, selected);
  const isOver = own.expenses + own.deposits === 0 || getDaysToFile(new Date(now)) === undefined;
  const h1 = `${countOf(own.expenses, 'expense')} to review`;
  const ofNewYear = selected < thisYear && isOver ? newYearCards(options, thisYear) : [];
  const ofSelected =
    own.expenses > 0
      ? [expensesCard(options, selected, { id: 1, name: 'review_possible_deductions', h1 })]
      : [];
  // Whoever has an extension still needs them for the return.
  const isExtended = filingStepOf(user, now)?.isExtended;
  return {
    expenses: isExtended ? [...ofSelected, ...ofNewYear] : [...ofNewYear, ...ofSelected],
    deposits: own.deposits > 0 ? [depositsCard(own.deposits, options)] : [],
  };
};
