import { subDays } from 'date-fns';
import { CUSTOMERS, MERCHANTS } from './merchants';
import { createRandom, type Random } from './random';
import type { Store } from './store';
import { cents, newTransaction, toDay } from './transactions';
import type { Transaction } from './types';

const DAY = 86_400_000;

export interface HistoryOptions {
  accountId: number | null;
  accountName: string;
  /** The same seed gives the same history around the given day. */
  seed: number;
  now: number;
  months?: number;
  /** The first day, for who has the earlier ones already. */
  since?: string;
  /** 1 is an ordinary freelancer's account. */
  density?: number;
  /** Whether bills and subscriptions are paid from this account. */
  withBills?: boolean;
  withDeposits?: boolean;
}

const timesThisMonth = (random: Random, perMonth: number) =>
  Math.floor(perMonth) + (random.chance(perMonth % 1) ? 1 : 0);

const CITIES = ['Portland', 'Portland', 'Portland', 'Seattle', 'Salem'];

/** What a bank would hand over: a believable history that ends yesterday. */
export const createHistory = (store: Store, options: HistoryOptions): Transaction[] => {
  const { accountId, accountName, seed, now, months = 18, density = 1 } = options;
  const wholeHistory = createRandom(seed);
  const list: Transaction[] = [];
  const today = new Date(now);
  const common = { account: accountName, plaid_account_id: accountId };

  for (let back = months; back >= 0; back--) {
    const year = today.getFullYear();
    const month = today.getMonth() - back;
    // Days that come little by little make one month, however often somebody asks.
    const random = options.since ? createRandom(seed + Date.UTC(year, month) / DAY) : wholeHistory;
    const days = new Date(year, month + 1, 0).getDate();
    const dayText = (day: number) => toDay(new Date(year, month, Math.min(day, days)));

    for (const merchant of MERCHANTS) {
      const isBill = merchant.day !== undefined;
      if (isBill && options.withBills === false) continue;
      const times = isBill ? 1 : timesThisMonth(random, merchant.perMonth * density);
      for (let time = 0; time < times; time++) {
        const amount = cents(merchant.from + random.next() * (merchant.to - merchant.from));
        const isPrivate = merchant.verdict === 'private';
        list.push(
          newTransaction(store.newId(), {
            ...common,
            merchant_name: merchant.name,
            plaid_dirty_name: merchant.statementName,
            details: isBill ? 'Recurring payment' : 'Card payment',
            city: isBill ? '' : random.pick(CITIES),
            txn_date: dayText(merchant.day ?? random.integer(1, days)),
            current_amount: amount,
            classification_status: isPrivate ? 'ND' : 'PS',
            recommended_classification_status: merchant.verdict === 'likely' ? 'DE' : 'ND',
            txn_category: merchant.category,
            expense_sub_category: merchant.category,
            suggested_categories: merchant.suggested,
          }),
        );
      }
    }
    if (options.withDeposits === false) continue;
    for (const customer of CUSTOMERS) {
      for (let time = timesThisMonth(random, customer.perMonth); time > 0; time--) {
        const amount = cents(customer.from + random.next() * (customer.to - customer.from));
        list.push(
          newTransaction(store.newId(), {
            ...common,
            merchant_name: customer.name,
            plaid_dirty_name: `ACH ${customer.name.toUpperCase()}`,
            details: 'Deposit',
            txn_date: dayText(random.integer(1, days)),
            current_amount: -amount,
            classification_status: 'PI',
            txn_category: customer.category,
            expense_sub_category: '',
          }),
        );
      }
    }
  }
  // Nobody can see what lies before last year.
  const lastYear = `${today.getFullYear() - 1}-01-01`;
  const firstDay = options.since && options.since > lastYear ? options.since : lastYear;
  const yesterday = toDay(subDays(now, 1));
  return list
    .filter(({ txn_date }) => txn_date >= firstDay && txn_date <= yesterday)
    .sort((a, b) => b.txn_date.localeCompare(a.txn_date) || b.id - a.id);
};
