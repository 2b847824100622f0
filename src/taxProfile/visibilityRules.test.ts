/*
 * Follows a rule from the bottom up: reading an answer, comparing two operands, combining
 * conditions, and finally the visibility of a question, instance or field. The cases share one set
 * of answers, and the instance cases reuse the paidStates condition. The clock and the selected
 * year are set before each test, because date operators and year placeholders depend on them.
 */
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { captureSentryException } from '@/services/analytics/sinks';
import type { RootState } from '@/store/rootState';
import { bindStore } from '@/store/storeRef';
import type { RuleNode, TaxProfileRule } from './ruleTypes';
import {
  checkCondition,
  evaluateRule,
  getAnswerFromTaxProfileData,
  getQuestionFieldVisibility,
} from './visibilityRules';

// Replaces the reporter, so that reports can be counted. Jest lifts this call above the imports,
// so the rules module gets the mock too.
jest.mock('@/services/analytics/sinks', () => ({ captureSentryException: jest.fn() }));

const { FILING_STATUS, STATE_TAX, STATE_TAX_PAID, WORK_TYPE, WFH, DEPENDENT_DETAILS } =
  TAX_PROFILE_QUESTIONS;

/**
 * One answer of each form: plain text, a map by state, a list of texts and a list of records.
 */
const answers = {
  [FILING_STATUS]: { answer: 'Single' },
  [STATE_TAX_PAID]: { answer: { California: true, Texas: false } },
  [WORK_TYPE]: { answer: ['Self employed'] },
  [WFH]: { answer: 'Yes' },
  [DEPENDENT_DETAILS]: { answer: [{ ssn: '1' }, { ssn: '2' }] },
};

/**
 * The year is all that the rules read from the store, so a state with nothing else is enough.
 */
const selectYear = (appYear: number) =>
  bindStore({ getState: () => ({ appYear }) as RootState, dispatch: jest.fn() });

beforeEach(() => {
  // Months count from zero, so this is noon on 15 April 2024: "20240415" already lies in the past
  // and "2024-04-16" still ahead.
  jest.useFakeTimers({ now: new Date(2024, 3, 15, 12) });
  selectYear(2024);
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * The field_id key is present even when null, since an operand lacking it would be taken for a
 * plain value.
 */
const reference = (question_id: number, field_id: string | null = null) => ({
  question_id,
  field_id,
});
/**
 * No answer has this id, so it reads as undefined. That differs from null: null counts as 0 in
 * "GTE 0" and passes, while undefined becomes NaN and fails.
 */
const absent = reference(999);
/**
 * Asks once per state, so its outcome is the map { California: true, Texas: false } and not a
 * single boolean.
 */
const paidStates = {
  left_operand: { ...reference(STATE_TAX_PAID, 'state_tax_paid'), has_multiple_answer: true },
  operator: 'EQ',
  right_operand: true,
};

test.each([
  [{ questionId: WFH, fieldId: FIELD_ID.WFH }, 'Yes'],
  [{ questionId: DEPENDENT_DETAILS, uniqAnswerId: '1', fieldId: 'ssn' }, '2'],
  [{ questionId: DEPENDENT_DETAILS, uniqAnswerId: 'length' }, undefined],
  [{ questionId: STATE_TAX_PAID, uniqAnswerId: 'Texas' }, false],
  [{ questionId: STATE_TAX_PAID, uniqAnswerId: 'constructor' }, undefined],
  [{ questionId: 999 }, undefined],
])('the answer at %j is %p', (target, value) => {
  expect(getAnswerFromTaxProfileData(answers, target)).toEqual(value);
});

// Two texts compare letter by letter, so "10000" is not greater than "9", though it is greater
// than the number 9. Equal lists still differ under NOT_EQ, because identity counts. IN_ARR looks
// for a member in a list but for a part of the text in a text, hence 4 in "Q4".
test.each<[unknown, string, unknown, boolean]>([
  [5, 'EQ', '5', false],
  [absent, 'EQ', null, false],
  [reference(FILING_STATUS, FIELD_ID.FILING_STATUS), 'EQ', 'Single', true],
  [reference(WORK_TYPE), 'NOT_EQ', ['Self employed'], true],
  ['10000', 'GT', '9', false],
  ['10000', 'GT', 9, true],
  [absent, 'GTE', 0, false],
  [null, 'GTE', 0, true],
  ['', 'GTE', 0, true],
  ['many', 'LTE', 0, false],
  ['Self employed', 'IN_ARR', reference(WORK_TYPE), true],
  [reference(WORK_TYPE), 'IN_ARR', ['Self employed'], false],
  [4, 'IN_ARR', 'Q4', true],
  [4, 'IN_ARR', 4, false],
  ['{APP_YEAR}0415', 'LT_CURR_DATE', null, true],
  ['{APP_YEAR}-04-16', 'GT_CURR_DATE', null, true],
  ['{APP_YEAR_+_1}0415', 'LT_CURR_DATE', null, false],
  ['{APP_YEAR} {APP_YEAR_+_1}', 'IN_ARR', ['2024 {APP_YEAR_+_1}'], true],
  ['', 'LT_CURR_DATE', null, false],
  [20200101, 'LT_CURR_DATE', null, false],
  [null, 'GT_CURR_DATE', null, false],
  [1, 'SOMETHING_NEW', 2, true],
])('%j %s %j is %p', (left_operand, operator, right_operand, outcome) => {
  expect(checkCondition({ left_operand, operator, right_operand }, answers)).toBe(outcome);
});

const no: RuleNode = { left_operand: 1, operator: 'EQ', right_operand: 2 };
const states = { California: true, Texas: false };

// A map of instances counts as fulfilled whatever it holds. An "and" returns the outcome of its
// last part, so instances survive only at its end; an "or" stops at the first one it reaches. With
// both keys present, "and" decides.
test.each<[string, RuleNode, unknown]>([
  ['an empty and', { and: [] }, true],
  ['an empty or', { or: [] }, false],
  ['an and with a false part', { and: [no, paidStates] }, false],
  ['an and that ends with instances', { and: [true, paidStates] }, states],
  ['an and that goes on after instances', { and: [paidStates, true] }, true],
  ['an or that reaches instances', { or: [no, paidStates, true] }, states],
  ['both at once', { and: [true], or: [no] }, true],
])('%s', (_, node, outcome) => {
  expect(evaluateRule(node, answers)).toEqual(outcome);
});

describe('what is shown', () => {
  const quarter = FIELD_ID.FIRST_QUARTER_TAX;
  const stateTax: TaxProfileRule = { rule: paidStates, field_rules: { [quarter]: true } };

  // Texas is false by its own instance, before the field rule matters. Nevada and the SSN field
  // are unknown to the rule and give undefined, as does "toString", which is only inherited.
  test.each([
    [{}, states],
    [{ uniqAnswerId: '' }, states],
    [{ uniqAnswerId: 'California', fieldId: quarter }, true],
    [{ uniqAnswerId: 'Texas', fieldId: quarter }, false],
    [{ uniqAnswerId: 'Nevada', fieldId: quarter }, undefined],
    [{ uniqAnswerId: 'California', fieldId: FIELD_ID.SSN }, undefined],
    [{ uniqAnswerId: 'California', fieldId: 'toString' }, undefined],
  ])('of the state taxes at %j is %p', (target, shown) => {
    const visibility = getQuestionFieldVisibility(stateTax, answers, {
      questionId: STATE_TAX,
      ...target,
    });
    expect(visibility).toEqual(shown);
  });

  test.each([
    null,
    false,
    'EQ',
    [],
    {},
    { rule: {} },
    { rule: { and: true } },
    { rule: true, field_rules: { ssn: false } },
  ])('does not depend on the broken rule %j, which is reported once', (broken) => {
    // Calls add up over the rows, so the count has to start from zero for each broken rule.
    jest.mocked(captureSentryException).mockClear();
    const target = { questionId: STATE_TAX, fieldId: quarter };
    const shown = [1, 2].map(() =>
      getQuestionFieldVisibility(broken as TaxProfileRule, answers, target),
    );
    expect(shown).toEqual([true, true]);
    expect(captureSentryException).toHaveBeenCalledTimes(1);
  });
});
