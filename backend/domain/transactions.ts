import { CUSTOMERS, MERCHANTS } from './merchants';
import { createRandom, type Random } from './random';
import type { Store } from './store';
import { DEDUCTION_CATEGORIES, EXPENSE_CATEGORIES } from './taxonomy';
import type { Transaction, User } from './types';

const DAY = 86_400_000;
export const DEPOSIT_STATUSES = ['PI', 'NI', 'IN'];

export const isDeposit = ({ classification_status }: Transaction) =>
  DEPOSIT_STATUSES.includes(classification_status);

/** Split parents are listed, but their parts stand for them in every sum. */
const counts = (transaction: Transaction) => transaction.child_expense_ids.length === 0;

export const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
export const yearOfDay = (day: string) => Number(day.slice(0, 4));
const monthOfDay = (day: string) => Number(day.slice(5, 7)) - 1;
const cents = (amount: number) => Math.round(amount * 100) / 100;
const sum = <T>(list: T[], amount: (item: T) => number) =>
  cents(list.reduce((total, item) => total + amount(item), 0));

export const deductibleAmount = (transaction: Transaction) =>
  Math.round(
    (transaction.current_amount *
      (transaction.biz_usage_pct || 100) *
      (transaction.interest_pct || 100)) /
      100,
  ) / 100;

/** Marks that the user's transactions changed; the mark rises even within one second. */
export const touchTransactions = (user: User, now: number) => {
  const seconds = Math.floor(now / 1000);
  user.transactionsUpdatedAt = Math.max(seconds, user.transactionsUpdatedAt + 1);
};

export const newTransaction = (
  id: number,
  values: Partial<Transaction> & Pick<Transaction, 'merchant_name' | 'txn_date' | 'current_amount'>,
): Transaction => {
  const transaction: Transaction = {
    plaid_dirty_name: '',
    details: '',
    city: '',
    account: '',
    plaid_account_id: null,
    original_amount: values.current_amount,
    tax_deductible_amount: values.current_amount,
    classification_status: 'PS',
    state: 'READY',
    bucket: 'NORMAL',
    recommended_classification_status: 'ND',
    irs_category: null,
    txn_category: 'Other',
    expense_sub_category: 'Other',
    suggested_categories: ['Any'],
    note: '',
    manually_added: false,
    child_expense_ids: [],
    last_modified_by: 'AL',
    ...values,
    id,
  };
  transaction.tax_deductible_amount = deductibleAmount(transaction);
  return transaction;
};

export interface HistoryOptions {
  accountId: number | null;
  accountName: string;
  /** The same seed gives the same history around the given day. */
  seed: number;
  now: number;
  months?: number;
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
  const random = createRandom(seed);
  const list: Transaction[] = [];
  const today = new Date(now);
  const common = { account: accountName, plaid_account_id: accountId };

  for (let back = months; back >= 0; back--) {
    const year = today.getUTCFullYear();
    const month = today.getUTCMonth() - back;
    const days = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
    const dayText = (day: number) => toDay(Date.UTC(year, month, Math.min(day, days)));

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
  const firstDay = `${today.getUTCFullYear() - 1}-01-01`;
  const yesterday = toDay(now - DAY);
  return list
    .filter(({ txn_date }) => txn_date >= firstDay && txn_date <= yesterday)
    .sort((a, b) => b.txn_date.localeCompare(a.txn_date) || b.id - a.id);
};

/** The share of mixed costs that a freelancer who works at home uses for the work. */
const BUSINESS_SHARES: Record<string, number> = {
  Phone: 60,
  'Internet (WiFi)': 60,
  Rent: 20,
  Utilities: 20,
  'Home & office insurance': 20,
  'Vehicle insurance': 40,
  'Gas & vehicle expenses': 40,
};

/** What a user who reviews now and then has decided up to a day. */
export const decideUntil = (transactions: Transaction[], lastDay: string, seed: number) => {
  const random = createRandom(seed);
  for (const transaction of transactions) {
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
        const share = BUSINESS_SHARES[suggestion ?? ''];
        if (share) transaction.biz_usage_pct = share;
        transaction.tax_deductible_amount = deductibleAmount(transaction);
      }
    } else continue;
    transaction.state = 'USER_ACCEPTED';
    transaction.last_modified_by = 'EU';
  }
};

const STATUSES = ['PS', 'DE', 'ND', 'PI', 'NI', 'IN'];
const isText = (value: unknown) => typeof value === 'string';
const isTextOrNull = (value: unknown) => value === null || isText(value);
const isPercentage = (value: unknown) =>
  value === null || (typeof value === 'number' && value >= 0 && value <= 100);

const PATCH_FIELDS: Record<string, (value: unknown) => boolean> = {
  classification_status: (value) => STATUSES.includes(value as string),
  state: (value) => value === 'READY' || value === 'USER_ACCEPTED',
  bucket: (value) => value === 'NORMAL' || value === 'LATER' || value === 'CPA',
  irs_category: isTextOrNull,
  txn_category: isText,
  l2: isTextOrNull,
  biz_usage_pct: isPercentage,
  interest_pct: isPercentage,
  note: isText,
  txn_date: (value) => isText(value) && /^\d{4}-\d\d-\d\d$/.test(value as string),
  current_amount: (value) => typeof value === 'number' && Number.isFinite(value),
};

/** Gives the name of a field that cannot be stored, or null once all ids are changed. */
export const patchTransactions = (
  user: User,
  ids: number[],
  patch: Record<string, unknown>,
  now: number,
): string | null => {
  const known = Object.entries(patch).filter(([name]) => Object.hasOwn(PATCH_FIELDS, name));
  const wrong = known.find(([name, value]) => !PATCH_FIELDS[name]!(value));
  if (wrong) return wrong[0];
  const wanted = new Set(ids);
  const discardsSplit =
    Array.isArray(patch.child_expense_ids) && patch.child_expense_ids.length === 0;
  if (discardsSplit) for (const id of ids) discardSplit(user, id);
  for (const transaction of user.transactions) {
    if (!wanted.has(transaction.id)) continue;
    Object.assign(transaction, Object.fromEntries(known), { last_modified_by: 'EU' });
    transaction.tax_deductible_amount = deductibleAmount(transaction);
  }
  user.lastUserChange = toDay(now);
  touchTransactions(user, now);
  return null;
};

export const discardSplit = (user: User, parentId: number): Transaction | undefined => {
  const parent = user.transactions.find(({ id }) => id === parentId);
  if (!parent) return undefined;
  const parts = new Set(parent.child_expense_ids);
  user.transactions = user.transactions.filter(({ id }) => !parts.has(id));
  parent.child_expense_ids = [];
  return parent;
};

export const transactionsOfYear = (user: User, year: number) =>
  user.transactions.filter(({ txn_date }) => yearOfDay(txn_date) === year);

const groupBy = <T>(list: T[], key: (item: T) => string): Map<string, T[]> => {
  const groups = new Map<string, T[]>();
  for (const item of list) {
    const group = groups.get(key(item));
    if (group) group.push(item);
    else groups.set(key(item), [item]);
  }
  return groups;
};

const isUndecided = ({ state, bucket }: Transaction) => state === 'READY' && bucket === 'NORMAL';

/** The order of the review: learning cards in the taxonomy's order, then the other merchants. */
export const possibleToShow = (user: User, year: number) => {
  const list = transactionsOfYear(user, year).filter(counts).filter(isUndecided);
  const idsByMerchant = (transactions: Transaction[]) =>
    [...groupBy(transactions, ({ merchant_name }) => merchant_name).values()].map((group) =>
      group.map(({ id }) => id),
    );
  const cardOf = ({ txn_category }: Transaction) =>
    (Object.hasOwn(EXPENSE_CATEGORIES, txn_category) && EXPENSE_CATEGORIES[txn_category]?.name) ||
    'Other';
  const byCard = groupBy(
    list.filter(({ classification_status }) => classification_status === 'PS'),
    cardOf,
  );
  const order = new Set(Object.values(EXPENSE_CATEGORIES).flatMap((card) => card?.name ?? []));
  const grouped: Record<string, number[][]> = {};
  for (const card of [...order, 'Other']) {
    const transactions = byCard.get(card);
    if (transactions) grouped[card] = idsByMerchant(transactions);
  }
  return {
    lc_grouped_txns: grouped,
    income_txns: idsByMerchant(
      list.filter(({ classification_status }) => classification_status === 'PI'),
    ),
  };
};

const merchantRows = (deductions: Transaction[]) =>
  [...groupBy(deductions, ({ merchant_name }) => merchant_name)]
    .map(([merchant_name, group]) => ({
      merchant_name,
      amount: sum(group, ({ tax_deductible_amount }) => tax_deductible_amount),
    }))
    .sort((a, b) => b.amount - a.amount);

const byMonth = <T>(list: Transaction[], describe: (month: Transaction[]) => T): T[] =>
  Array.from({ length: 12 }, (_, month) =>
    describe(list.filter(({ txn_date }) => monthOfDay(txn_date) === month)),
  );

export const totalsSummary = (
  user: User,
  year: number,
  filter: { accountIds: number[]; excludeAccepted: boolean },
) => {
  const list = transactionsOfYear(user, year)
    .filter(counts)
    .filter(
      ({ plaid_account_id, state }) =>
        (filter.accountIds.length === 0 || filter.accountIds.includes(plaid_account_id ?? 0)) &&
        !(filter.excludeAccepted && state === 'USER_ACCEPTED'),
    );
  const rows = groupBy(list, (item) =>
    [item.classification_status, item.state, item.bucket].join(),
  );
  // Readers key decided rows without their bucket, so these are joined here.
  const breakdown = new Map<string, Record<string, string | number>>();
  for (const group of rows.values()) {
    const { classification_status, state, bucket } = group[0]!;
    const isOpen = classification_status === 'PS' || classification_status === 'PI';
    const key = [classification_status, state, isOpen ? bucket : ''].join();
    const earlier = breakdown.get(key);
    breakdown.set(key, {
      classification_status,
      state,
      bucket: isOpen ? bucket : 'NORMAL',
      total: cents(sum(group, (item) => item.current_amount) + Number(earlier?.total ?? 0)),
      count: group.length + Number(earlier?.count ?? 0),
    });
  }
  const deductions = list.filter(({ classification_status }) => classification_status === 'DE');
  return {
    year,
    breakdown: [...breakdown.values()],
    buggy_txns_count: 0,
    last_user_modification_time: user.lastUserChange,
    merchant_breakdown: merchantRows(deductions),
    merchant_breakdown_monthly: byMonth(deductions, merchantRows),
  };
};

/** Deductions by tax schedule, with the standard deduction wherever that gives more. */
export const deductionSummary = (
  user: User,
  year: number,
  standard: { deduction: number; charityCap: number },
  iconUrl: (icon: string) => string,
) => {
  const deductions = transactionsOfYear(user, year)
    .filter(counts)
    .filter(({ classification_status }) => classification_status === 'DE');
  const amountOf = (list: Transaction[]) => sum(list, (item) => item.tax_deductible_amount);
  const isPersonal = ({ irs_category }: Transaction) =>
    DEDUCTION_CATEGORIES[irs_category ?? '']?.isPersonal === true;

  const describe = (list: Transaction[]) =>
    [...groupBy(list, ({ irs_category }) => irs_category ?? 'Other')]
      .map(([category_display_name, group]) => {
        const kinds = groupBy(
          group.filter(({ l2 }) => l2),
          ({ l2 }) => l2!,
        );
        return {
          category_display_name,
          amount: amountOf(group),
          image_url: iconUrl(DEDUCTION_CATEGORIES[category_display_name]?.icon ?? 'receipt'),
          txn_ids: group.map(({ id }) => id),
          info: '',
          should_show: true,
          l2_wise: [...kinds].map(([l2_name, part]) => ({
            l2_name,
            amount: amountOf(part),
            txn_ids: part.map(({ id }) => id),
          })),
        };
      })
      .sort((a, b) => b.amount - a.amount);

  const business = deductions.filter((item) => !isPersonal(item));
  const personal = deductions.filter(isPersonal);
  const businessTotal = amountOf(business);
  const itemized = amountOf(personal);
  const charity = amountOf(
    personal.filter(({ irs_category }) => irs_category === 'Charitable contributions'),
  );
  const charityBesideStandard = Math.min(charity, standard.charityCap);
  const standardTotal = standard.deduction + charityBesideStandard;
  return {
    sch_c_category_wise_data: describe(business),
    sch_c_category_wise_data_monthly: byMonth(business, describe),
    sch_a_category_wise_data: describe(personal),
    sch_a_deductions: itemized,
    standard_deductions: standard.deduction,
    charity_cap: charityBesideStandard,
    business_deductions: businessTotal,
    tax_deductions: 0,
    total_deductions: cents(businessTotal + Math.max(itemized, standardTotal)),
  };
};

/** How far the analysis of the past has come, per year. */
export const historyCounts = (user: User, years: number[]) => {
  const perYear = (count: (expenses: Transaction[]) => number) =>
    Object.fromEntries(
      years.map((year) => [
        year,
        count(transactionsOfYear(user, year).filter((item) => counts(item) && !isDeposit(item))),
      ]),
    );
  return {
    total_expenses: perYear((list) => list.length),
    unique_merchants: perYear((list) => new Set(list.map((item) => item.merchant_name)).size),
    data_points_examined: perYear((list) => list.length * 14),
    possible_cards: perYear(
      (list) =>
        list.filter((item) => item.classification_status === 'PS' && isUndecided(item)).length,
    ),
    rent_txns_count: perYear((list) => list.filter((item) => item.txn_category === 'Rent').length),
    sum_of_expenses: perYear((list) => sum(list, (item) => item.current_amount)),
  };
};
