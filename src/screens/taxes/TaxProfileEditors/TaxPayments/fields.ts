/*
 * Describes the rows of the tax payments form as plain specs, without drawing them. The federal
 * yes or no and the federal withholding are constants, whose values getInputFields finds by field
 * id. Quarters and state rows are built by functions, because their values lie nested in objects;
 * they carry their own value and handler, which take precedence there. getPaymentBlocks puts the
 * rows in order.
 */
import {
  FIELD_ID as F,
  type FieldId,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { Amount, QuarterTaxes } from '@/taxProfile/answerForms';
import { TP_MISSING_FIELD_NAME } from '@/taxProfile/missingLabels';
import type { EditorFieldSpec } from '../shared';

/**
 * The order here is the order on the screen, and quartersToSave parses exactly these keys.
 */
export const QUARTERS = [
  F.FIRST_QUARTER_TAX,
  F.SECOND_QUARTER_TAX,
  F.THIRD_QUARTER_TAX,
  F.FOURTH_QUARTER_TAX,
] as const;

/**
 * States borrow the federal names too: 'tax paid for 1st quarter' gives the title 'Estimated tax
 * paid for 1st quarter'.
 */
const getTaxPaymentInputTitle = (fieldId: FieldId) =>
  TP_MISSING_FIELD_NAME[Q.FEDERAL_TAX]?.[fieldId];

const AMOUNT = {
  inputType: 'textInput',
  type: INPUT_TYPE.CURRENCY,
  placeholder: 'Enter amount',
} as const;

export const FEDERAL_PAID: EditorFieldSpec = {
  questionId: Q.FEDERAL_TAX_PAID,
  fieldId: F.FEDERAL_TAX_PAID,
  inputType: 'binaryRadio',
  title: 'Quarterly estimated federal taxes',
};

export const FEDERAL_WITHHELD: EditorFieldSpec = {
  ...AMOUNT,
  questionId: Q.FEDERAL_W2_WITHHELD,
  fieldId: F.FEDERAL_MONTHLY_W2_WITHHELD,
  title: 'Monthly federal tax withheld from W2 income',
};

type Edited<Value> = { value: Value; onChange: (value: Value) => void };

/** Of the federal taxes, or of one state's. */
export const quarterFields = (
  { value, onChange }: Edited<QuarterTaxes>,
  state?: string,
): EditorFieldSpec[] =>
  QUARTERS.map((fieldId) => ({
    ...AMOUNT,
    questionId: state === undefined ? Q.FEDERAL_TAX : Q.STATE_TAX,
    fieldId,
    uniqAnswerId: state,
    id: state === undefined ? fieldId : `${state}-${fieldId}`,
    title: `Estimated ${getTaxPaymentInputTitle(fieldId)}`,
    displayValue: value[fieldId],
    // Hands back a whole new object with one quarter replaced, as the raw text typed; it is parsed
    // into a number on saving.
    onChangeText: (text: string) => onChange({ ...value, [fieldId]: text }),
  }));

/**
 * The state is part of the id because error marks and input refs are kept by id, and the field id
 * alone is the same for each state.
 */
export const statePaidField = (
  state: string,
  { value, onChange }: Edited<boolean | null>,
): EditorFieldSpec => ({
  questionId: Q.STATE_TAX_PAID,
  fieldId: F.STATE_TAX_PAID,
  uniqAnswerId: state,
  id: `${state}-${F.STATE_TAX_PAID}`,
  inputType: 'binaryRadio',
  title: `Quarterly estimated ${state} taxes?`,
  value,
  onOptionPress: (_, isPaid) => onChange(isPaid),
});

/**
 * Its id is the bare state, 'Oregon', which cannot clash with 'Oregon-first_quarter_tax'.
 */
export const stateWithheldField = (
  state: string,
  { value, onChange }: Edited<Amount>,
): EditorFieldSpec => ({
  ...AMOUNT,
  questionId: Q.STATE_W2_WITHHELD,
  fieldId: F.STATE_MONTHLY_W2_WITHHELD,
  uniqAnswerId: state,
  id: state,
  title: `Monthly ${state} state tax withheld on W2 income`,
  displayValue: value,
  onChangeText: onChange,
});
