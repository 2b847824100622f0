/*
 * Turns the values of the editor into the blocks of the payments form. Specs from the fields
 * module go through getInputFields, which drops what the rules hide and adds handlers. Each state
 * gets a block of its question and its quarters, and then Return is cut off where a question is
 * open. That step changes the input arrays in place, so it has to run on the same arrays that are
 * returned afterwards.
 */
import { Keyboard } from 'react-native';
import type { getTaxPaymentsDetails } from '@/taxProfile/views';
import { type EditorForm, getInputFields, type TaxProfileEditScreenState } from '../shared';
import {
  FEDERAL_PAID,
  FEDERAL_WITHHELD,
  quarterFields,
  statePaidField,
  stateWithheldField,
} from './fields';

export type PaymentValues = ReturnType<typeof getTaxPaymentsDetails>;
type Inputs = EditorForm['fields'];

/**
 * Makes one form of several: it blocks as soon as one part does, and the faulty ids keep their
 * order.
 */
const joined = (...blocks: EditorForm[]): EditorForm => ({
  fields: blocks.flatMap(({ fields }) => fields),
  isBlocking: blocks.some(({ isBlocking }) => isBlocking),
  wrong: blocks.flatMap(({ wrong }) => wrong),
});

/**
 * Replaces the last entry in the array itself, so the caller's block changes too. An empty block,
 * or one that ends in a radio, is left alone.
 */
const endAtLast = (inputs: Inputs) => {
  const last = inputs.at(-1);
  if (last?.inputType !== 'textInput') return;
  inputs[inputs.length - 1] = { ...last, onSubmitEditing: () => Keyboard.dismiss() };
};

/** Return leads from amount to amount, but not past a state whose question is still open. */
const stopAtOpenQuestions = (
  federal: Inputs,
  states: readonly { inputs: Inputs; isPaid?: boolean | null }[],
) => {
  // Holds the latest block with amounts to type; a federal block of one row is just its question.
  let before = federal.length > 1 ? federal : [];
  for (const { inputs, isPaid } of states) {
    // A No is passed over. With federal amounts, Oregon at No and Ohio open, the keyboard
    // therefore closes after the last federal amount.
    if (isPaid === true) before = inputs;
    else if (isPaid !== false) endAtLast(before);
  }
};

/** The form: federal taxes, those of each state, and what employers withhold. */
export const getPaymentBlocks = (editor: TaxProfileEditScreenState<PaymentValues>) => {
  const { values, edit } = editor;
  const { federalTax, stateTax, state_tax_paid, stateW2WithHeld } = values;

  const federal = getInputFields(editor, [
    FEDERAL_PAID,
    ...quarterFields({ value: federalTax, onChange: (value) => edit({ federalTax: value }) }),
  ]);

  const blockOf = (state: string): EditorForm => {
    const paid = getInputFields(editor, [
      statePaidField(state, {
        value: state_tax_paid[state] ?? null,
        // The edit replaces the whole record, so the other states have to be copied along.
        onChange: (isPaid) => edit({ state_tax_paid: { ...state_tax_paid, [state]: isPaid } }),
      }),
    ]);
    // If the rules hide the question, the state's quarters are not offered either.
    if (paid.fields.length === 0) return paid;
    const onChange = (value: PaymentValues['federalTax']) =>
      edit({ stateTax: { ...stateTax, [state]: value } });
    const quarters = quarterFields({ value: stateTax[state]!, onChange }, state);
    return joined(paid, getInputFields(editor, quarters));
  };
  // The keys of stateTax decide which states appear and in what order, so stateTax[state]! above
  // finds an entry.
  const states = Object.keys(stateTax).map((state) => ({ state, ...blockOf(state) }));
  stopAtOpenQuestions(
    federal.fields,
    states
      .filter(({ fields }) => fields.length > 0)
      .map(({ state, fields }) => ({ inputs: fields, isPaid: state_tax_paid[state] })),
  );

  // These states come from stateW2WithHeld, not from stateTax, so the two lists may differ.
  const withheld = getInputFields(editor, [
    FEDERAL_WITHHELD,
    ...Object.entries(stateW2WithHeld).map(([state, value]) =>
      stateWithheldField(state, {
        value,
        onChange: (amount) => edit({ stateW2WithHeld: { ...stateW2WithHeld, [state]: amount } }),
      }),
    ),
  ]);

  // Empty blocks are dropped for drawing, but kept in forms, where they neither block nor report a
  // fault.
  return {
    payments: [federal, ...states].map(({ fields }) => fields).filter(({ length }) => length > 0),
    withheld: withheld.fields,
    forms: [federal, ...states, withheld],
  };
};
