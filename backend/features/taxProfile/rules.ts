/*
 * Describes as plain data which questions and fields of the tax profile are shown, so that the
 * same rules can be sent as JSON and evaluated on the backend. Small builders make conditions,
 * these are joined with and/or, and shownWhen ties them to the fields of a question. Dates keep
 * the placeholder {APP_YEAR}, which is filled in at evaluation, so one set of rules serves every
 * year.
 */
import { QUARTERS } from '../../domain/taxQuestions';
import { WINDOW_STARTS } from '../../domain/taxYear';

/**
 * An operand is a reference to an answer or a literal. The operators in use are EQ, IN_ARR and
 * LT_CURR_DATE, and the last takes null on its right, as it compares with the current time.
 */
type Condition = { left_operand: unknown; operator: string; right_operand: unknown };
/**
 * Nodes nest to any depth, and true is the rule that holds in every case.
 */
export type RuleNode = true | { and: RuleNode[] } | { or: RuleNode[] } | Condition;
/**
 * A field shows when both the question's rule and its own hold: the EIN needs work for oneself
 * and, on top of that, a registered business.
 */
type Rule = { rule: RuleNode; field_rules: Record<string, RuleNode> };

/**
 * With has_multiple_answer set, the answer is looked up by the state at hand instead of by
 * field_id.
 */
const reference = (question_id: number, field_id: string, has_multiple_answer = false) => ({
  question_id,
  field_id,
  has_multiple_answer,
});

const condition = (left_operand: unknown, operator: string, right_operand: unknown): Condition => ({
  left_operand,
  operator,
  right_operand,
});

/**
 * The value stands left and the list right: 'Freelancing' is sought in the answer to question 11.
 * An unanswered question is no list, so the condition fails.
 */
const includes = (value: string, question: number, field: string) =>
  condition(value, 'IN_ARR', reference(question, field));

/**
 * The comparison is strict, so 'Yes' for question 23 and true for question 33 are not
 * interchangeable.
 */
const equals = (question: number, field: string, value: unknown) =>
  condition(reference(question, field), 'EQ', value);

/**
 * For questions whose fields appear together. Each field still gets an entry, because the
 * evaluation looks one up for every field it counts.
 */
const shownWhen = (rule: RuleNode, fields: readonly string[]): Rule => ({
  rule,
  field_rules: Object.fromEntries(fields.map((field) => [field, true])),
});

/**
 * These lists also name the fields counted for completion. Sharing them keeps both sides in step
 * when a field is added.
 */
export const NAMES = ['first_name_and_middle_initial', 'last_name'];
export const ADDRESS = ['number_and_street', 'apartment_number', 'city', 'state', 'zip_code'];
export const DEPENDENT = [
  'dependent_first_name',
  'dependent_last_name',
  'dependent_social_security_number',
  'dependent_birthdate',
  'relationship_to_you',
];

/**
 * Question 60 does not use this: the spouse's email is asked for joint filing alone.
 */
const filesWithSpouse = {
  or: [
    equals(5, 'filing_status', 'Married filing jointly'),
    equals(5, 'filing_status', 'Married filing separately'),
  ],
};
/**
 * Either kind of work is enough, also when the list in question 21 holds others besides.
 */
const worksForHerself = {
  or: [includes('Self employed', 21, 'work_type'), includes('Business owner', 21, 'work_type')],
};
/**
 * For { Oregon: true, Utah: false } the rule holds for Oregon and fails for Utah, so the state
 * payments are asked for Oregon alone.
 */
const perState = (question: number, field: string) =>
  condition(reference(question, field, true), 'EQ', true);

/** The quarters that people have been sent to pay. */
const begunQuarters: Record<string, RuleNode> = Object.fromEntries(
  WINDOW_STARTS.map((day, index) => [
    QUARTERS[index]!,
    condition(`{APP_YEAR}${day.replace('-', '')}`, 'LT_CURR_DATE', null),
  ]),
);

/** Which questions of the tax profile depend on earlier answers. */
export const TAX_PROFILE_RULES: Record<string, Rule> = {
  6: shownWhen(filesWithSpouse, NAMES),
  7: shownWhen(filesWithSpouse, ['spouse_ssn']),
  60: shownWhen(equals(5, 'filing_status', 'Married filing jointly'), ['spouse_email']),
  61: shownWhen(filesWithSpouse, ['spouse_dob']),
  9: shownWhen(equals(33, 'dependent', true), DEPENDENT),
  20: {
    rule: worksForHerself,
    field_rules: {
      business_name: true,
      is_your_business_registered: true,
      EIN: equals(20, 'is_your_business_registered', true),
    },
  },
  54: shownWhen(worksForHerself, ['separate_office']),
  56: shownWhen(worksForHerself, ['home_address_as_business_address']),
  // With the home address in its place it stays, greyed.
  57: shownWhen(worksForHerself, ADDRESS),
  22: shownWhen(worksForHerself, ['profession']),
  13: shownWhen({ or: [includes('Freelancing', 11, 'income_sources'), worksForHerself] }, [
    'freelance_income',
  ]),
  44: shownWhen(includes('W2 income', 11, 'income_sources'), ['w2_income']),
  45: shownWhen(includes('Capital gains', 11, 'income_sources'), ['capital_gains_income']),
  46: shownWhen(includes('Income from interest', 11, 'income_sources'), ['interest_income']),
  47: shownWhen(includes('Income from dividends', 11, 'income_sources'), ['dividends_income']),
  48: shownWhen(includes('Government benefits', 11, 'income_sources'), [
    'government_benefits_income',
  ]),
  41: shownWhen(includes('Income from other sources', 11, 'income_sources'), [
    'other_sources_income',
  ]),
  24: shownWhen(equals(23, 'wfh', 'Yes'), ['home_area', 'office_area']),
  28: shownWhen(includes('Personal vehicle', 27, 'travel'), ['total_miles', 'business_miles']),
  59: shownWhen(includes('Personal vehicle', 27, 'travel'), ['claim_deprecation']),
  31: { rule: equals(66, 'federal_tax_paid', true), field_rules: begunQuarters },
  32: { rule: perState(67, 'state_tax_paid'), field_rules: begunQuarters },
  64: shownWhen(includes('W2 income', 11, 'income_sources'), ['federal_monthly_w2_withheld']),
  65: shownWhen(includes('W2 income', 11, 'income_sources'), ['state_monthly_w2_withheld']),
};
