import { parseISO, subDays } from 'date-fns';
import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import { calcTaxDeductibleAmount } from '../../../src/contract/shares';
import type { Backend } from '../../backend';
import { CARD_BILL } from '../../domain/cardBills';
import { settleShare } from '../../domain/deductedShares';
import { createHistory } from '../../domain/history';
import { createRandom } from '../../domain/random';
import { DEDUCTION_CATEGORIES } from '../../domain/taxonomy/deductions';
import { newTransaction, toDay, touchTransactions } from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';
import type { Feature } from '../../feature';

const DAYS_UNDECIDED = 75;
const MANY = 5_000;

const DAYS_LEFT_TO_AI = 60;

/** The latest bills of services that were deducted before: the user has not looked at these yet. */
const isDecidedByAi = (
  { classification_status, recommended_classification_status, details, txn_date }: Transaction,
  lastDay: string,
) =>
  classification_status === 'DE' &&
  recommended_classification_status === 'DE' &&
  details === 'Recurring payment' &&
  txn_date > toDay(subDays(parseISO(lastDay), DAYS_LEFT_TO_AI));

/** What a user who reviews now and then has decided up to a day. */
const decideUntil = (user: User, lastDay: string, seed: number) => {
  const random = createRandom(seed);
  for (const transaction of user.transactions) {
    if (transaction.txn_date > lastDay) continue;
    const suggestion = transaction.suggested_categories[0];
    const isLikely = transaction.recommended_classification_status === 'DE';
    if (transaction.classification_status === 'PI') {
      const isIncome = transaction.txn_category !== 'Transfers';
      transaction.classification_status = isIncome ? 'IN' : 'NI';
      if (isIncome) {
        const isInterest = transaction.txn_category === 'Interest';
        transaction.irs_category = isInterest ? 'Interest' : 'Freelance income';
      }
    } else if (transaction.classification_status === 'PS') {
      const isDeduction = isLikely || random.chance(0.45);
      transaction.classification_status = isDeduction ? 'DE' : 'ND';
      if (isDeduction) {
        transaction.irs_category = suggestion ?? null;
        const kinds = DEDUCTION_CATEGORIES[suggestion ?? '']?.l2;
        if (kinds) transaction.l2 = kinds[0];
        settleShare(user, transaction);
      }
    } else continue;
    if (isDecidedByAi(transaction, lastDay)) continue;
    transaction.state = 'USER_ACCEPTED';
    transaction.last_modified_by = 'EU';
  }
};

const DEPOSITS_PUT_OFF = 3;

/** The user skipped the oldest deposits that still wait. */
const putOffDeposits = (transactions: Transaction[]) => {
  const waiting = transactions
    .filter(({ classification_status }) => classification_status === 'PI')
    .sort((a, b) => a.txn_date.localeCompare(b.txn_date));
  for (const deposit of waiting.slice(0, DEPOSITS_PUT_OFF)) deposit.bucket = 'LATER';
};

type Sources = Pick<Backend, 'store' | 'now'>;

const paidOnline = (
  { store }: Sources,
  account: LinkedAccount,
  payment: Parameters<typeof newTransaction>[1],
) =>
  newTransaction(store.newId(), {
    details: 'Online payment',
    account: account.plaid_institution.name,
    plaid_account_id: account.id,
    ...payment,
  });

/** The same day of each month in both tax years, the latest first. */
const monthlyDays = (now: number, dayOfMonth: number, lastDay: string) => {
  const year = new Date(now).getFullYear();
  return Array.from({ length: 24 }, (_, month) =>
    toDay(new Date(year, 11 - month, dayOfMonth)),
  ).filter((day) => day <= lastDay);
};

/** What a freelancer pays ahead to the state, and has deducted since. */
const stateTaxPayments = (sources: Sources, account: LinkedAccount): Transaction[] => {
  const now = sources.now();
  const year = new Date(now).getFullYear();
  const lastDay = toDay(subDays(now, DAYS_UNDECIDED));
  return [year, year - 1]
    .flatMap((one) => [`${one}-09-15`, `${one}-06-15`, `${one}-04-15`])
    .filter((day) => day <= lastDay)
    .map((txn_date) =>
      paidOnline(sources, account, {
        merchant_name: 'State Revenue Office',
        plaid_dirty_name: 'STATE REVENUE EST TAX',
        txn_date,
        current_amount: 310,
        classification_status: 'DE',
        state: 'USER_ACCEPTED',
        irs_category: 'State and local income tax',
        last_modified_by: 'EU',
      }),
    );
};

/** Of each payment only the interest is deducted. */
const LOANS = [
  {
    name: 'Cornerstone Lending',
    category: 'Mortgage payment',
    l2: 'Office',
    sum: 420,
    interest: 10,
  },
  { name: 'Roadwise Auto Finance', category: 'Vehicle loan payment', sum: 240, interest: 15 },
  { name: 'Toolshed Credit', category: 'Other loan payment', sum: 90, interest: 10 },
];

/** What a freelancer pays back each month for a studio, a car and a camera. */
const loanPayments = (sources: Sources, account: LinkedAccount): Transaction[] => {
  const now = sources.now();
  return monthlyDays(now, 7, toDay(subDays(now, DAYS_UNDECIDED))).flatMap((txn_date) =>
    LOANS.map(({ name, category, l2, sum, interest }) => {
      const payment = paidOnline(sources, account, {
        merchant_name: name,
        plaid_dirty_name: `${name.toUpperCase()} LOAN PMT`,
        txn_date,
        current_amount: sum,
        classification_status: 'DE',
        state: 'USER_ACCEPTED',
        irs_category: category,
        l2,
        interest_pct: interest,
        last_modified_by: 'EU',
      });
      return { ...payment, tax_deductible_amount: calcTaxDeductibleAmount(payment) };
    }),
  );
};

/** The bills of a card that the user has at Discover, where the local bank window offers it too. */
const cardBills = (sources: Sources, account: LinkedAccount): Transaction[] => {
  const now = sources.now();
  return monthlyDays(now, 21, toDay(subDays(now, 1))).map((txn_date) =>
    paidOnline(sources, account, {
      merchant_name: 'Discover Card',
      plaid_dirty_name: 'DISCOVER E-PAYMENT 7512',
      txn_date,
      current_amount: 240,
      classification_status: 'ND',
      txn_category: CARD_BILL,
      expense_sub_category: CARD_BILL,
    }),
  );
};

export const seedDecisions: Feature['seed'] = ({ store, now }, user, scenario) => {
  const [account] = user.accounts;
  if (!account) return;
  user.transactions.push(
    ...stateTaxPayments({ store, now }, account),
    ...loanPayments({ store, now }, account),
  );
  if (scenario === 'linked-accounts') user.transactions.push(...cardBills({ store, now }, account));
  while (scenario === 'many' && user.transactions.length < MANY) {
    const history = createHistory(store, {
      accountId: account.id,
      accountName: account.plaid_institution.name,
      seed: user.transactions.length,
      now: now(),
      density: 2,
      withBills: false,
      withDeposits: false,
    });
    user.transactions.push(...history.slice(0, MANY - user.transactions.length));
  }
  const lastDay = toDay(subDays(now(), DAYS_UNDECIDED));
  decideUntil(user, lastDay, 42);
  putOffDeposits(user.transactions);
  user.lastUserChange = lastDay;
  touchTransactions(user, now());
};
