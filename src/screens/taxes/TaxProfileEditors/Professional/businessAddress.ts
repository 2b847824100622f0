/*
 * Produces the address rows of the professional editor, led by a switch for using the home
 * address. With the switch on, the same rows are shown disabled and filled from the saved home
 * address, while the form's own address is emptied.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { getAddressFields } from '@/shared/TaxProfile';
import { addressOf } from '@/taxProfile/answerForms';
import type { EditorFieldSpec } from '../shared';
import type { ProfessionalEditor } from './settings';

const EMPTY_ADDRESS = addressOf(undefined);

/** Who works at home sees the home address here, greyed. */
export const getBusinessAddressFields = (
  { values, taxProfile, edit }: ProfessionalEditor,
  editState: () => void,
): EditorFieldSpec[] => {
  // An unanswered question is null and counts as not at home, so the rows stay editable.
  const isAtHome = values.home_address_as_business_address === true;
  // The state is a list and belongs to the choice row; the other parts are texts looked up by
  // field id.
  const { state, ...texts } = addressOf(taxProfile[Q.HOME_ADDRESS]?.answer);
  // Only the display is replaced. The form values stay empty, so the home address is not saved a
  // second time as the business address.
  const atHome = (row: EditorFieldSpec) =>
    (row.inputType === 'multiChoice'
      ? { ...row, disabled: true, answer: state }
      : {
          ...row,
          disabled: true,
          displayValue: texts[row.fieldId as keyof typeof texts],
        }) as EditorFieldSpec;
  const address = getAddressFields(Q.BUSINESS_ADDRESS, {
    streetPlaceholder: 'Ex: 12 Main Street',
    editState,
  });
  return [
    {
      questionId: Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS,
      fieldId: F.HOME_ADDRESS_AS_BUSINESS_ADDRESS,
      inputType: 'switch',
      title: 'Use my home address',
      titleStyle: { marginBottom: 0 },
      containerStyle: { flexDirection: 'row', justifyContent: 'space-between' },
      // Switching on drops what was typed: a business address in Bend is gone, and switching off
      // again brings back empty fields. Spreading undefined adds nothing, so switching off changes
      // the flag alone.
      onChange: (_, isOn) =>
        edit({ home_address_as_business_address: isOn, ...(isOn ? EMPTY_ADDRESS : undefined) }),
    },
    ...(isAtHome ? address.map(atHome) : address),
  ];
};
