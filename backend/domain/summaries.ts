import type { BreakdownEntry } from '../../src/contract/records/summaries';
import { sharedThingOf } from '../../src/contract/shares';
import { mortgageInterest } from './mortgages';
import { personalLimitsOf } from './personalLimits';
import { isPossibleDeduction } from './review';
import { deductedOf, deductionsOf, isPersonal, isStudentLoan } from './reviewedCosts';
import { explainShares } from './shares';
import { DEDUCTION_CATEGORIES, STUDENT_LOAN } from './taxonomy/deductions';
import {
  cents,
  counts,
  groupBy,
  isDeposit,
  monthOfDay,
  sum,
  transactionsOfYear,
} from './transactions';
import type { Transaction, User } from './types';
import { statesOf, withheldOf } from './yearIncome';

const TOP_MERCHANTS = 10;

const merchantRows = (deductions: Transaction[]) =>
  [...groupBy(deductions, ({ merchant_name }) => merchant_name)]
    .map(([merchant_name, group]) => ({
      merchant_name,
      amount: sum(group, ({ tax_deductible_amount }) => tax_deductible_amount),
    }))
    .sort((a, b) => b.amount - a.amount)
    .slice(0, TOP_MERCHANTS);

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
  const breakdown = new Map<string, BreakdownEntry>();
  for (const group of rows.values()) {
    const { classification_status, state, bucket } = group[0]!;
    const isOpen = classification_status === 'PS' || classification_status === 'PI';
    const key = [classification_status, state, isOpen ? bucket : ''].join();
    const earlier = breakdown.get(key);
    breakdown.set(key, {
      classification_status,
      state,
      bucket: isOpen ? bucket : 'NORMAL',
      total: cents(sum(group, (item) => item.current_amount) + (earlier?.total ?? 0)),
      count: group.length + (earlier?.count ?? 0),
    });
  }
  const deductions = list.filter(({ classification_status }) => classification_status === 'DE');
  return {
    year,
    count: list.filter(filter.excludeAccepted ? isPossibleDeduction : (item) => !isDeposit(item))
      .length,
    breakdown: [...breakdown.values()],
    buggy_txns_count: 0,
    last_user_modification_time: user.lastUserChange,
    merchant_breakdown: merchantRows(deductions),
    merchant_breakdown_monthly: byMonth(deductions, merchantRows),
  };
};

const MEDICAL = 'Medical & dental';
const GIFTS = 'Charitable contributions';
const MORTGAGE_INTEREST = 'Home mortgage interest';
const STATE_INCOME_TAX = 'State and local income tax';

const isHomeMortgage = (expense: Transaction) =>
  expense.irs_category === 'Mortgage payment' && sharedThingOf(expense) === 'home';

/** What the tax profile offers as itemized deductions. */
const ITEMIZED = [
  MEDICAL,
  GIFTS,
  MORTGAGE_INTEREST,
  STATE_INCOME_TAX,
  'State and local real estate tax',
  'State and local personal property tax',
];
const ITEMIZED_ANSWER = 16;

/** Whether an itemized deduction counts: who has chosen some, or none, leaves the others out. */
const isChosenBy = (user: User, year: number, chosen: readonly string[]) => {
  const saved = user.taxAnswers[year]?.[ITEMIZED_ANSWER];
  const own = chosen.length === 0 && Array.isArray(saved) ? saved : chosen;
  return (category: string) =>
    own.length === 0 || own.includes(category) || !ITEMIZED.includes(category);
};

/** No bank account tells of it. */
const withheldByStates = (user: User, year: number) =>
  sum(statesOf(user, year), (state) => withheldOf(user, year, state).state);

/** Deductions by tax schedule, with the standard deduction wherever that gives more. */
export const deductionSummary = (
  user: User,
  year: number,
  iconUrl: (icon: string) => string = String,
  /** Itemized deductions to try out; without any, the saved answer holds. */
  chosen: readonly string[] = [],
) => {
  const limits = personalLimitsOf(user, year);
  const isChosen = isChosenBy(user, year, chosen);
  const deductions = deductionsOf(user, year);

  /** `besides` names what comes on top of a category's expenses, or is not deducted of them. */
  const describe = (list: Transaction[], besides: Record<string, number> = {}) => {
    const groups = groupBy(list, ({ irs_category }) => irs_category ?? 'Other');
    for (const [category, amount] of Object.entries(besides)) {
      if (amount > 0 && !groups.has(category)) groups.set(category, []);
    }
    return [...groups]
      .map(([category_display_name, group]) => {
        const kinds = groupBy(
          group.filter(({ l2 }) => l2),
          ({ l2 }) => l2!,
        );
        return {
          category_display_name,
          amount: cents(deductedOf(group) + (besides[category_display_name] ?? 0)),
          whole_amount: deductedOf(group),
          image_url: iconUrl(DEDUCTION_CATEGORIES[category_display_name]?.icon ?? 'receipt'),
          txn_ids: group.map(({ id }) => id),
          ...explainShares(category_display_name, group),
          info: DEDUCTION_CATEGORIES[category_display_name]?.info ?? '',
          // Taken off the income, and so no part of what is itemized.
          should_show: category_display_name !== STUDENT_LOAN,
          l2_wise: [...kinds].map(([l2_name, part]) => ({
            l2_name,
            amount: deductedOf(part),
            txn_ids: part.map(({ id }) => id),
            ...explainShares(category_display_name, part),
          })),
        };
      })
      .sort((a, b) => b.amount - a.amount);
  };

  const business = deductions.filter((item) => !isPersonal(item));
  const personal = deductions.filter(
    (item) => isPersonal(item) && isChosen(item.irs_category ?? ''),
  );
  const businessTotal = deductedOf(business);
  const itemized = personal.filter((item) => !isStudentLoan(item));
  const partOf = (category: string) =>
    deductedOf(itemized.filter(({ irs_category }) => irs_category === category));
  // Expenses may tell of the same interest; what the home office takes of it is no longer personal.
  const deductedInterest = partOf(MORTGAGE_INTEREST) + deductedOf(business.filter(isHomeMortgage));
  const ofMortgages = isChosen(MORTGAGE_INTEREST)
    ? Math.max(mortgageInterest(user, year) - deductedInterest, 0)
    : 0;
  const stateTaxes = deductedOf(
    itemized.filter(({ irs_category }) => DEDUCTION_CATEGORIES[irs_category ?? '']?.isStateTax),
  );
  const withheld = isChosen(STATE_INCOME_TAX) ? withheldByStates(user, year) : 0;
  const deductedStateTaxes = Math.min(stateTaxes + withheld, limits.stateTaxes);
  const undeductedMedical = Math.min(partOf(MEDICAL), limits.medicalFloor);
  const undeductedGifts = Math.min(partOf(GIFTS), limits.giftsFloor);
  const itemizedTotal = cents(
    deductedOf(itemized) +
      ofMortgages -
      undeductedMedical -
      undeductedGifts -
      stateTaxes +
      deductedStateTaxes,
  );
  const giftsBesideStandard = Math.min(partOf(GIFTS), limits.giftsBesideStandard);
  const standardTotal = limits.standard + giftsBesideStandard;
  return {
    sch_c_category_wise_data: describe(business),
    sch_c_category_wise_data_monthly: byMonth(business, (month) => describe(month)),
    sch_a_category_wise_data: describe(personal, {
      [MORTGAGE_INTEREST]: ofMortgages,
      [MEDICAL]: -undeductedMedical,
      [GIFTS]: -undeductedGifts,
      [STATE_INCOME_TAX]: withheld,
      [STUDENT_LOAN]: limits.studentLoan - deductedOf(personal.filter(isStudentLoan)),
    }),
    sch_a_deductions: itemizedTotal,
    standard_deductions: limits.standard,
    charity_cap: giftsBesideStandard,
    business_deductions: businessTotal,
    tax_deductions: deductedStateTaxes,
    total_deductions: cents(
      businessTotal + limits.studentLoan + Math.max(itemizedTotal, standardTotal),
    ),
  };
};
