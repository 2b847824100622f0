/*
 * Turns the stored answers of the tax profile into yearly amounts of income and withholding, and
 * stretches deductions made so far to a whole year. Answers have no fixed type, so they pass
 * through amountOf and listOf, which turn unusable values into 0 or an empty list.
 */
import { dollars } from '../../domain/quarterlySteps';
import { EARNING_STATES } from '../../domain/taxQuestions';
import { monthOfDay, yearOfDay } from '../../domain/transactions';
import type { User } from '../../domain/types';

/**
 * These numbers are the keys under which answers are stored, so a changed number no longer finds
 * them.
 */
const INCOME_SOURCES = 11;
const FREELANCE_INCOME = 13;
const WORK_TYPE = 21;
const W2_INCOME = 44;
const FEDERAL_WITHHELD = 64;
const STATE_WITHHELD = 65;
const OTHER_INCOME = {
  'Capital gains': 45,
  'Income from interest': 46,
  'Income from dividends': 47,
  'Government benefits': 48,
  'Income from other sources': 41,
};

/**
 * "1200" gives 1200, while "abc", a missing answer and -50 all give 0.
 */
export const amountOf = (value: unknown) => Math.max(Number(value) || 0, 0);
const listOf = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);
export const statesOf = (user: User, year: number) =>
  listOf(user.taxAnswers[year]?.[EARNING_STATES]).map(String);

/** Answers to questions that are no longer asked stay stored, and do not count. */
export const incomeOf = (user: User, year: number, state: string) => {
  const answers = user.taxAnswers[year] ?? {};
  const sources = listOf(answers[INCOME_SOURCES]);
  // One type other than salaried is enough, even beside a salaried job; an empty list does not
  // count.
  const isOwnBoss = listOf(answers[WORK_TYPE]).some((type) => type !== 'Salaried employee');
  const isEmployed = sources.includes('W2 income');
  const withheld = answers[STATE_WITHHELD] as Record<string, unknown> | undefined;
  // Withholding is stored by the month: 200 counts as 2400 a year, but as 0 without W2 income
  // among the sources.
  const ofYear = (monthly: unknown) => (isEmployed ? amountOf(monthly) * 12 : 0);
  return {
    freelanceIncome:
      isOwnBoss || sources.includes('Freelancing') ? amountOf(answers[FREELANCE_INCOME]) : 0,
    wages: isEmployed ? amountOf(answers[W2_INCOME]) : 0,
    otherIncome: Object.entries(OTHER_INCOME)
      .filter(([source]) => sources.includes(source))
      .reduce((total, [, question]) => total + amountOf(answers[question]), 0),
    withheld: { federal: ofYear(answers[FEDERAL_WITHHELD]), state: ofYear(withheld?.[state]) },
  };
};

const SHORTEST = 3;

/** What the whole year's deductions come to, if they go on as they began. */
export const annualized = (soFar: number, year: number, day: string) => {
  // Spending 900 by February counts as three months and gives 3600 a year. For a year that is
  // over, the 12 months leave the amount as it is.
  const begun = yearOfDay(day) > year ? 12 : Math.max(monthOfDay(day) + 1, SHORTEST);
  const businessDeductions = Math.round((soFar / begun) * 12);
  const notes =
    begun < 12 && soFar > 0
      ? [
          `Your business deductions of ${dollars(soFar)} so far count as those of ${begun} months, and so come to ${dollars(businessDeductions)} a year.`,
        ]
      : [];
  return { businessDeductions, notes };
};
