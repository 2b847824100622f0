/** The operators of the conditions that the backend sends. */
export const OPERATOR = {
  EQ: 'EQ',
  NOT_EQ: 'NOT_EQ',
  GT: 'GT',
  LT: 'LT',
  GTE: 'GTE',
  LTE: 'LTE',
  IN_ARR: 'IN_ARR',
  LT_CURR_DATE: 'LT_CURR_DATE',
  GT_CURR_DATE: 'GT_CURR_DATE',
} as const;

export type AnswerReference = {
  question_id: number | string;
  field_id: string | null;
  /** Ask for every instance of the answer by itself. */
  has_multiple_answer?: boolean;
};

/** A reference to an answer, or a value to compare with. */
export type TaxProfileRuleOperand = AnswerReference | unknown;

export type TaxProfileRuleCondition = {
  left_operand: TaxProfileRuleOperand;
  operator?: string;
  right_operand?: TaxProfileRuleOperand;
};

export type RuleNode =
  | true
  | { and: RuleNode[]; or?: unknown }
  | { or: RuleNode[]; and?: null }
  | TaxProfileRuleCondition;

export type TaxProfileRule =
  true | { rule: RuleNode; field_rules?: Record<string, RuleNode> | null };

/** By the id of an instance: a position in a list, or a key such as the name of a state. */
export type InstanceMap<T = boolean> = Record<string, T>;

/** As a truth value an instance map counts as true, even when it is empty. */
export type RuleOutcome = boolean | InstanceMap;

export type RuleVisibility = {
  showQuestion: RuleOutcome;
  showField: Record<string, RuleOutcome>;
};

export type AnswerTarget = {
  questionId: number | string;
  fieldId?: string | null;
  uniqAnswerId?: string | null;
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isRuleNode = (node: unknown): boolean => {
  if (node === true) return true;
  if (!isRecord(node)) return false;
  const list = node.and ?? node.or;
  if (list !== undefined && list !== null) return Array.isArray(list) && list.every(isRuleNode);
  return Object.hasOwn(node, 'left_operand');
};

export const isTaxProfileRule = (rule: unknown): rule is TaxProfileRule => {
  if (rule === true) return true;
  if (!isRecord(rule) || !isRuleNode(rule.rule)) return false;
  const fields = rule.field_rules ?? {};
  return isRecord(fields) && Object.values(fields).every(isRuleNode);
};
