import { isBlank } from '../../src/constants/helpers/answers';
import { toldDayOf } from './guesses';
import {
  EARNING_STATES,
  FEDERAL_PAID,
  FEDERAL_PAYMENTS,
  FREELANCE_INCOME,
  INCOME_SOURCES,
  QUARTERS,
  STATE_PAID,
  STATE_PAYMENTS,
  STATE_WITHHELD,
  W2_INCOME,
} from './taxQuestions';
import { staticTaxData } from './taxYear';
import { counts, groupBy, sum, transactionsOfYear } from './transactions';
import type { Transaction, User } from './types';

const WORK_TYPE = 21;
const FEDERAL_WITHHELD = 64;

/** The question for each other source, and the kind of its deposits. */
const OTHER_SOURCES = [
  { source: 'Capital gains', question: 45 },
  { source: 'Income from interest', question: 46, kind: 'Interest' },
  { source: 'Income from dividends', question: 47, kind: 'Dividends' },
  { source: 'Government benefits', question: 48 },
  { source: 'Income from other sources', question: 41, kind: 'Rental income' },
];
const BUSINESS_DEPOSITS = ['Freelance income', 'Sales of goods', 'Client payment'];

type Fields = Record<string, unknown>;

export const amountOf = (value: unknown) => Math.max(Number(value) || 0, 0);
export const listOf = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);
export const fieldsOf = (answer: unknown): Fields =>
  typeof answer === 'object' && answer !== null ? (answer as Fields) : {};

export const statesOf = (user: User, year: number) =>
  listOf(user.taxAnswers[year]?.[EARNING_STATES]).map(String);

/** Banks report what comes in as a negative amount; what a person adds may be a positive one. */
export const incoming = ({ original_amount, current_amount }: Transaction) =>
  original_amount < 0 ? -current_amount : current_amount;

export const incomeDeposits = (user: User, year: number) =>
  transactionsOfYear(user, year)
    .filter(counts)
    .filter(({ classification_status }) => classification_status === 'IN');

const isEmployed = (answers: Fields) => listOf(answers[INCOME_SOURCES]).includes('W2 income');

const kindOf = ({ irs_category, txn_category }: Transaction) => irs_category || txn_category;

/** Answers to questions that are no longer asked stay stored, and do not count. */
export const incomeOf = (user: User, year: number) => {
  const answers = user.taxAnswers[year] ?? {};
  const sources = listOf(answers[INCOME_SOURCES]);
  const isOwnBoss = listOf(answers[WORK_TYPE]).some((type) => type !== 'Salaried employee');
  const deposits = groupBy(incomeDeposits(user, year), kindOf);
  const received = (kind: string) => sum(deposits.get(kind) ?? [], incoming);

  const others = OTHER_SOURCES.map(({ source, question, kind }) => {
    const answered = sources.includes(source) ? amountOf(answers[question]) : 0;
    const inBank = kind === undefined ? 0 : received(kind);
    return { amount: Math.max(answered, inBank), isFromBank: inBank > answered };
  });
  // Among the deposits of employees are their paychecks.
  const business = isEmployed(answers)
    ? BUSINESS_DEPOSITS
    : [...deposits.keys()].filter((name) => !OTHER_SOURCES.some(({ kind }) => kind === name));
  return {
    /** What the person expects of the year. */
    freelanceAnswer:
      isOwnBoss || sources.includes('Freelancing') ? amountOf(answers[FREELANCE_INCOME]) : 0,
    freelanceDeposits: sum(business, received),
    wages: isEmployed(answers) ? amountOf(answers[W2_INCOME]) : 0,
    otherIncome: sum(others, ({ amount }) => amount),
    /** The part of it of which only the deposits tell. */
    otherDeposits: sum(others, ({ amount, isFromBank }) => (isFromBank ? amount : 0)),
  };
};

/** What employers withhold in the whole year. */
export const withheldOf = (user: User, year: number, state: string) => {
  const answers = user.taxAnswers[year] ?? {};
  const ofYear = (monthly: unknown) => (isEmployed(answers) ? amountOf(monthly) * 12 : 0);
  return {
    federal: ofYear(answers[FEDERAL_WITHHELD]),
    state: ofYear(fieldsOf(answers[STATE_WITHHELD])[state]),
  };
};

/** One amount for each quarter; undefined where nobody has told. */
export type PaidQuarters = (number | undefined)[];
export type PaidAhead = { federal?: PaidQuarters; state?: PaidQuarters };

/** What was paid ahead for a year. */
export const paidQuartersOf = (user: User, year: number, state: string) => {
  const answers = user.taxAnswers[year] ?? {};
  const deadlines = staticTaxData(year).qtc_data.quarters_data.map((one) => one.payment_deadline);

  const quartersOf = (isPaid: unknown, amounts: unknown, questions: number[]): PaidQuarters => {
    const entered = QUARTERS.map((quarter) => fieldsOf(amounts)[quarter]).map((amount) =>
      isPaid === true && !isBlank(amount) ? amountOf(amount) : undefined,
    );
    const hasTold = isPaid === false || entered.some((amount) => amount !== undefined);
    const days = questions.map((id) => toldDayOf(user, year, id) ?? '');
    // Who begins to enter payments may have made earlier ones.
    const first = Math.max(
      entered.findIndex((amount) => amount !== undefined),
      0,
    );
    // Who has paid nothing yet may do so until the last minute.
    const isNothing = (index: number) =>
      hasTold && index >= first && days.some((day) => day > deadlines[index]!);
    return entered.map((amount, index) => amount ?? (isNothing(index) ? 0 : undefined));
  };
  return {
    federal: quartersOf(answers[FEDERAL_PAID], answers[FEDERAL_PAYMENTS], [
      FEDERAL_PAID,
      FEDERAL_PAYMENTS,
    ]),
    state: quartersOf(
      fieldsOf(answers[STATE_PAID])[state],
      fieldsOf(answers[STATE_PAYMENTS])[state],
      [STATE_PAID, STATE_PAYMENTS],
    ),
  };
};
