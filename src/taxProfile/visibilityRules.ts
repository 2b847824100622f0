/*
 * Decides whether a tax profile question, one of its instances or one of its fields is shown.
 * getQuestionFieldVisibility vets the rule, has its question and field trees evaluated, and then
 * picks the part the target asks for. Evaluation walks down the and/or nodes to single conditions,
 * whose operands are resolved from the answers before the operator's test runs. An outcome is a
 * boolean or, for conditions asked per instance, a map of booleans by instance id. The only state
 * kept is the verdict on each rule seen; the selected year is read from the store when none is
 * passed.
 */
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { captureSentryException } from '@/services/analytics/sinks';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import {
  type AnswerReference,
  type AnswerTarget,
  type InstanceMap,
  isTaxProfileRule,
  OPERATOR,
  type RuleNode,
  type RuleOutcome,
  type RuleVisibility,
  type TaxProfileRule,
  type TaxProfileRuleCondition,
  type TaxProfileRuleOperand,
} from './ruleTypes';

/**
 * Lists pass as well; where only a record will do, the caller excludes them itself.
 */
const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Own members only: the keys come from answers and rules, and a list's length is no answer. */
const entryOf = <T>(map: Readonly<Record<string, T>>, key: string | number): T | undefined =>
  Object.prototype.propertyIsEnumerable.call(map, key) ? map[key] : undefined;

/**
 * Works on lists by index too: "1" gives the second entry.
 */
const memberOf = (value: unknown, key: string | number): unknown =>
  isObject(value) ? entryOf(value, key) : undefined;

const hasField = (value: unknown, fieldId: string): value is Record<string, unknown> =>
  isObject(value) && !Array.isArray(value) && Object.hasOwn(value, fieldId);

/** A field of an answer without fields is the answer itself. */
export const getAnswerFromTaxProfileData = (
  answers: TaxProfileAnswerMap,
  { questionId, fieldId, uniqAnswerId }: AnswerTarget,
): unknown => {
  const answer = entryOf(answers, questionId)?.answer;
  // Null and undefined are handed back as they are, because conditions tell them apart: null
  // equals null, a missing answer does not.
  if (answer === undefined || answer === null) return answer;
  const value =
    uniqAnswerId === undefined || uniqAnswerId === null ? answer : memberOf(answer, uniqAnswerId);
  return fieldId && hasField(value, fieldId) ? value[fieldId] : value;
};

/**
 * Both keys have to be there, though field_id may be null. Any other object is a literal operand.
 */
const isReference = (operand: TaxProfileRuleOperand): operand is AnswerReference =>
  isObject(operand) && Object.hasOwn(operand, 'question_id') && Object.hasOwn(operand, 'field_id');

const asksForInstances = (operand: TaxProfileRuleOperand) =>
  isReference(operand) && operand.has_multiple_answer === true;

/**
 * A record contributes the named field, a plain value itself: { California: true } stays as it is,
 * while [{ ssn: "1" }, { ssn: "2" }] read by ssn becomes { 0: "1", 1: "2" }. Without an answer the
 * map is empty.
 */
const instancesOf = (answer: unknown, fieldId: string | null): InstanceMap<unknown> =>
  Object.fromEntries(
    Object.entries(isObject(answer) ? answer : {}).map(([id, instance]) => [
      id,
      isObject(instance) && !Array.isArray(instance)
        ? memberOf(instance, String(fieldId))
        : instance,
    ]),
  );

/**
 * Replaces one placeholder only, with this year's form going first. For 2024, "{APP_YEAR}0415"
 * becomes "20240415", and "{APP_YEAR_+_1}0415" becomes "20250415".
 */
const withAppYear = (text: string, appYear?: number) => {
  // A function, so that the store is read only if a placeholder is found and no year was passed.
  const year = () => appYear ?? getState().appYear;
  if (text.includes('{APP_YEAR}')) return text.replace('{APP_YEAR}', String(year()));
  if (text.includes('{APP_YEAR_+_1}')) return text.replace('{APP_YEAR_+_1}', String(year() + 1));
  return text;
};

export const getOperandData = (
  operand: TaxProfileRuleOperand,
  answers: TaxProfileAnswerMap,
  appYear?: number,
): unknown => {
  if (typeof operand === 'string') return withAppYear(operand, appYear);
  if (!isReference(operand)) return operand;
  const { question_id: questionId, field_id: fieldId } = operand;
  // For instances the whole answer is fetched without a field, as the field is then looked up
  // inside each instance.
  return asksForInstances(operand)
    ? instancesOf(getAnswerFromTaxProfileData(answers, { questionId }), fieldId)
    : getAnswerFromTaxProfileData(answers, { questionId, fieldId });
};

/**
 * Keeps the ids and replaces each value by its verdict. An empty map stays an empty map, which
 * still counts as fulfilled in an and/or node.
 */
export const checkMultipleValueOperand = (
  values: InstanceMap<unknown>,
  test: (value: unknown) => boolean,
): InstanceMap =>
  Object.fromEntries(Object.entries(values).map(([id, value]) => [id, test(value)]));

/**
 * Objects and lists become NaN, since Number([5]) would give 5. Null and empty text become 0,
 * undefined becomes NaN, and every ordering against NaN is false.
 */
const toNumber = (value: unknown) => (isObject(value) ? Number.NaN : Number(value));

/** Two texts compare as texts, anything else as numbers. */
const ordered =
  (test: (x: string | number, y: string | number) => boolean) => (x: unknown, y: unknown) =>
    typeof x === 'string' && typeof y === 'string' ? test(x, y) : test(toNumber(x), toNumber(y));

/**
 * A list is searched for the value itself without conversion, a text for the value's text form: 4
 * is in "Q4". Any other right side contains nothing.
 */
const isIn = (x: unknown, y: unknown) => {
  if (Array.isArray(y)) return y.includes(x);
  const hasTextForm = ['string', 'number', 'boolean'].includes(typeof x);
  return typeof y === 'string' && hasTextForm && y.includes(String(x));
};

/**
 * What is no text has no moment. NaN makes both date tests false, so such a value is neither
 * before nor after now.
 */
const momentOf = (value: unknown) =>
  typeof value === 'string' ? getDateFromYYYYMMDD(value).getTime() : Number.NaN;

type Test = (x: unknown, y: unknown, now: number) => boolean;

/**
 * Equality is strict: 5 differs from "5", and two lists are equal only if they are the same
 * object. The date tests ignore the right operand.
 */
const TESTS = new Map<string | undefined, Test>([
  [OPERATOR.EQ, (x, y) => x === y],
  [OPERATOR.NOT_EQ, (x, y) => x !== y],
  [OPERATOR.GT, ordered((x, y) => x > y)],
  [OPERATOR.LT, ordered((x, y) => x < y)],
  [OPERATOR.GTE, ordered((x, y) => x >= y)],
  [OPERATOR.LTE, ordered((x, y) => x <= y)],
  [OPERATOR.IN_ARR, isIn],
  [OPERATOR.LT_CURR_DATE, (x, _, now) => momentOf(x) < now],
  [OPERATOR.GT_CURR_DATE, (x, _, now) => momentOf(x) > now],
]);

export const checkCondition = (
  { left_operand, operator, right_operand }: TaxProfileRuleCondition,
  answers: TaxProfileAnswerMap,
  appYear?: number,
): RuleOutcome => {
  const test = TESTS.get(operator);
  // An operator that a newer backend added hides nothing.
  if (!test) return true;
  // Taken once, so that all instances of a condition are measured against the same moment.
  const now = Date.now();
  const left = getOperandData(left_operand, answers, appYear);
  const right = getOperandData(right_operand, answers, appYear);
  // Only the left operand spreads the test over instances; each of its values meets the same right
  // side.
  return asksForInstances(left_operand)
    ? checkMultipleValueOperand(left as InstanceMap<unknown>, (value) => test(value, right, now))
    : test(left, right, now);
};

export const evaluateRule = (
  node: RuleNode,
  answers: TaxProfileAnswerMap,
  appYear?: number,
): RuleOutcome => {
  // Has to come first, because the "in" checks below throw on a boolean.
  if (node === true) return true;
  if ('and' in node && node.and) {
    // The outcome of the last part is returned, not merely true, so a map of instances can get
    // through. An empty list leaves true. Parts after the first false one are not evaluated.
    let outcome: RuleOutcome = true;
    for (const part of node.and) {
      outcome = evaluateRule(part, answers, appYear);
      if (!outcome) break;
    }
    return outcome;
  }
  if ('or' in node && node.or) {
    // Mirrors the branch above: the first fulfilled part is returned with its map, and an empty
    // list leaves false.
    let outcome: RuleOutcome = false;
    for (const part of node.or) {
      outcome = evaluateRule(part, answers, appYear);
      if (outcome) break;
    }
    return outcome;
  }
  return checkCondition(node as TaxProfileRuleCondition, answers, appYear);
};

/**
 * Field rules are evaluated regardless of the question's outcome; combining the two is left to
 * getQuestionFieldVisibility. Fields without a rule are absent from showField.
 */
export const checkRuleCondition = (
  rule: TaxProfileRule,
  answers: TaxProfileAnswerMap,
  appYear?: number,
): true | RuleVisibility => {
  if (rule === true) return true;
  return {
    showQuestion: evaluateRule(rule.rule, answers, appYear),
    showField: Object.fromEntries(
      Object.entries(rule.field_rules ?? {}).map(([id, node]) => [
        id,
        evaluateRule(node, answers, appYear),
      ]),
    ),
  };
};

/**
 * Keyed by the rule itself, so an equal copy of a rule object counts as a new one and is checked
 * again.
 */
const verdicts = new Map<unknown, boolean>();

/** Editors ask on every redraw, so each rule is checked, and a broken one reported, only once. */
const isUsable = (rule: unknown): rule is TaxProfileRule => {
  const known = verdicts.get(rule);
  // Compared with undefined because false is a verdict too; a plain truth check would report a
  // broken rule on each call.
  if (known !== undefined) return known;
  const usable = isTaxProfileRule(rule);
  verdicts.set(rule, usable);
  if (!usable) {
    captureSentryException(new Error('Malformed tax profile rule'), 'TaxProfileRuleMalformed', {
      rule: JSON.stringify(rule),
    });
  }
  return usable;
};

/**
 * Absent, which counts as hidden, when the rule does not know the field or the instance. The year is
 * that of the answers, by default the selected one.
 */
export const getQuestionFieldVisibility = (
  rule: unknown,
  answers: TaxProfileAnswerMap,
  target?: AnswerTarget,
  appYear?: number,
): RuleOutcome | undefined => {
  // No rule means shown, without a report. Null is not exempt: it is vetted, reported and then
  // shown as well.
  if (rule === undefined || !isUsable(rule)) return true;
  const visibility = checkRuleCondition(rule, answers, appYear);
  if (visibility === true) return true;

  const { showQuestion, showField } = visibility;
  // An instance id narrows the outcome only if there is a map; a plain boolean holds for every
  // instance. An empty id counts as none.
  const ofInstance: RuleOutcome | undefined =
    target?.uniqAnswerId && isObject(showQuestion)
      ? entryOf(showQuestion, target.uniqAnswerId)
      : showQuestion;
  // The field matters only once the question or instance is shown. For a hidden instance its own
  // false or undefined is returned, even if the field's rule is fulfilled.
  return target?.fieldId && ofInstance ? entryOf(showField, target.fieldId) : ofInstance;
};
