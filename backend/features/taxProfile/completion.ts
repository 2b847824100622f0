/*
 * Measures how much of a tax profile is filled in. completionOf turns each question into its
 * fields, once or per state or dependent, drops those that the rules hide or that are optional in
 * this case, and counts the answered ones among the rest. The rules are the same data that the app
 * receives, evaluated here recursively against the answers, the tax year and the given time.
 * Nothing is stored or changed.
 */
import { parseISO } from 'date-fns';
import { withoutBlankPeople } from '../../../src/constants/helpers/answers';
import { getOverdueQuarters } from '../../../src/constants/helpers/taxDeadlines';
import { noIncomeTaxStates } from '../../../src/constants/taxProfileVocabulary/filing';
import type { SharedThings } from '../../../src/contract/shares';
import { DEPENDENTS, FEDERAL_PAYMENTS, QUARTERS, STATE_PAYMENTS } from '../../domain/taxQuestions';
import { type Answers, isRecord } from './derived';
import { ADDRESS, DEPENDENT, NAMES, type RuleNode, TAX_PROFILE_RULES } from './rules';

/** Every question that belongs to a complete profile, with its fields. */
const QUESTIONS: Record<number, readonly string[]> = {
  1: NAMES,
  2: ['ssn'],
  3: ADDRESS,
  62: ['phone_number'],
  21: ['work_type'],
  22: ['profession'],
  54: ['separate_office'],
  20: ['business_name', 'is_your_business_registered', 'EIN'],
  56: ['home_address_as_business_address'],
  57: ADDRESS,
  5: ['filing_status'],
  6: NAMES,
  7: ['spouse_ssn'],
  60: ['spouse_email'],
  61: ['spouse_dob'],
  33: ['dependent'],
  9: DEPENDENT,
  10: ['earning_state'],
  11: ['income_sources'],
  13: ['freelance_income'],
  44: ['w2_income'],
  45: ['capital_gains_income'],
  46: ['interest_income'],
  47: ['dividends_income'],
  48: ['government_benefits_income'],
  41: ['other_sources_income'],
  23: ['wfh'],
  24: ['home_area', 'office_area'],
  25: ['phone_percentage'],
  26: ['internet_percentage'],
  27: ['travel'],
  28: ['business_miles', 'total_miles'],
  59: ['claim_deprecation'],
  66: ['federal_tax_paid'],
  31: QUARTERS,
  67: ['state_tax_paid'],
  32: QUARTERS,
  64: ['federal_monthly_w2_withheld'],
  65: ['state_monthly_w2_withheld'],
};
/**
 * The answers to these are keyed by state or dependent. Each key is counted as a question of its
 * own, and an answer without keys adds no fields.
 */
const FOR_EACH = [DEPENDENTS, 32, 65, 67];
const PAYMENTS = [FEDERAL_PAYMENTS, STATE_PAYMENTS];
const BUSINESS_DETAILS = 20;
const PHONE_SHARE = 25;
const INTERNET_SHARE = 26;
const BUSINESS_ADDRESS = 57;
const AT_HOME = 56;

type Case = {
  answers: Answers;
  year: number;
  now: number;
  /** On whose shares the year's deductions depend. */
  deducted: SharedThings;
};

/** An answer without fields is the answer to its only field. */
const fieldOf = (answer: unknown, field: string) => {
  // A list is no record either, so ['Freelancing'] comes back whole, which is what IN_ARR needs on
  // its right side.
  if (!isRecord(answer)) return answer;
  return field in answer ? answer[field] : undefined;
};

/**
 * A string is a literal whose year is filled in: for 2026, '{APP_YEAR}0401' becomes '20260401'. A
 * record points to an answer, and other values stand for themselves.
 */
const operandOf = (operand: unknown, { answers, year }: Case, instance?: string): unknown => {
  if (typeof operand === 'string') {
    return operand.replace('{APP_YEAR}', `${year}`).replace('{APP_YEAR_+_1}', `${year + 1}`);
  }
  if (!isRecord(operand)) return operand;
  const { question_id, field_id, has_multiple_answer } = operand;
  const answer = answers[String(question_id)];
  // With several answers the instance takes the place of the field: { Oregon: true } read for
  // 'Oregon' gives true, whatever field_id says.
  return has_multiple_answer
    ? fieldOf(answer, String(instance))
    : fieldOf(answer, String(field_id));
};

/**
 * A reference to an unanswered question yields undefined, which equals no expected value, so the
 * questions depending on it stay hidden. An operator other than the two named below is treated as
 * strict equality.
 */
const holds = (node: RuleNode, one: Case, instance?: string): boolean => {
  if (node === true) return true;
  if ('and' in node) return node.and.every((part) => holds(part, one, instance));
  if ('or' in node) return node.or.some((part) => holds(part, one, instance));
  const left = operandOf(node.left_operand, one, instance);
  const right = operandOf(node.right_operand, one, instance);
  if (node.operator === 'IN_ARR') return Array.isArray(right) && right.includes(left);
  // The date is read as local midnight. One that cannot be parsed gives NaN, and the comparison is
  // then false.
  if (node.operator === 'LT_CURR_DATE') return parseISO(String(left)).getTime() < one.now;
  return left === right;
};

/**
 * A question without an entry is visible in every case. One with an entry needs a field rule for
 * each of its fields listed in QUESTIONS, because holds throws on undefined.
 */
const isVisible = (id: number, field: string, one: Case, instance?: string) => {
  const entry = TAX_PROFILE_RULES[id];
  return !entry || (holds(entry.rule, one, instance) && holds(entry.field_rules[field]!, one));
};

/** A payment is not missing before its last day has passed. */
const isPaymentAhead = (field: string, { year, now }: Case) =>
  getOverdueQuarters(year, new Date(now))[QUARTERS.indexOf(field)] === false;

const isOptional = (id: number, field: string, one: Case) => {
  const { answers, deducted } = one;
  if (id === BUSINESS_ADDRESS && answers[AT_HOME] === true) return true;
  if (id === PHONE_SHARE) return !deducted.has('phone');
  if (id === INTERNET_SHARE) return !deducted.has('internet');
  if (field === 'business_name')
    return fieldOf(answers[BUSINESS_DETAILS], 'is_your_business_registered') !== true;
  // For a field that is no quarter indexOf gives -1, so the lookup finds undefined rather than
  // false and the field stays required.
  return field === 'apartment_number' || isPaymentAhead(field, one);
};

/**
 * Zero and false are answers; blank text, an empty list and an empty object are not.
 */
const isAnswered = (answer: unknown): boolean => {
  if (answer === null || answer === undefined) return false;
  if (typeof answer === 'string') return answer.trim() !== '';
  return typeof answer !== 'object' || Object.keys(answer).length > 0;
};

/** The share of the answers that the person's own case asks for; 100 only when none is missing. */
export const completionOf = (one: Case): number => {
  const fields = Object.entries(QUESTIONS).flatMap(([key, names]) => {
    const id = Number(key);
    const answer = id === DEPENDENTS ? withoutBlankPeople(one.answers[key]) : one.answers[key];
    const instances = FOR_EACH.includes(id)
      ? Object.keys(answer ?? {}).filter((instance) => !noIncomeTaxStates.includes(instance))
      : [undefined];
    return instances.flatMap((instance) => {
      const isFieldAnswered = (name: string) =>
        isAnswered(fieldOf(instance ? (answer as Answers)[instance] : answer, name));
      // Who has entered one payment made none in the quarters that are left empty.
      const hasPaid = PAYMENTS.includes(id) && names.some(isFieldAnswered);
      return names
        .filter((name) => isVisible(id, name, one, instance) && !isOptional(id, name, one))
        .map((name) => hasPaid || isFieldAnswered(name));
    });
  });
  // Rounding down turns 299 of 300 into 99, where rounding to the nearest would claim 100. The
  // divisor cannot be zero, as the person's own names are required in every case.
  return Math.floor((fields.filter(Boolean).length / fields.length) * 100);
};
