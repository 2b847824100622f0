/*
 * Keeps a draft of the personal details apart from the store and turns the shared field specs into
 * inputs that edit it. The stored answers are read once, each edit is merged into local state, and
 * `getAnswers` splits the draft into answers by question. It validates nothing, so a caller runs
 * `check` before it. Saving is left to the caller, which passes `isSaving` back in to disable the
 * inputs.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { checkEmptyField } from '@/constants/helpers/attribution';
import { formatSSN, validateSSN } from '@/constants/helpers/formats';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { FieldError } from '@/kit/FieldError';
import { taxProfileEditStyles, type UserInputField } from '@/kit/Questions';
import { INPUT_TYPE, leadTo } from '@/kit/TextInputBox';
import { type FieldSpec, getAddressFields, NAME_AND_SSN } from '@/shared/TaxProfile';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import { getPersonalDetails } from '@/taxProfile/views';
import { TAX_FILING_YEAR } from '../data/vocabulary';

/**
 * The phone number is taken out here because the form has no input for it; left in, it would count
 * in the check for empty fields and end up in the address.
 */
const readDetails = (known: TaxProfileAnswerMap) => {
  const { phone_number: _, ...details } = getPersonalDetails(known);
  return details;
};
type Details = ReturnType<typeof readDetails>;

const toAnswers = (details: Details): TaxProfileQuestionAnswer[] => {
  // The address is whatever remains, so a field added to the details goes into the home address
  // unless it is picked out here.
  const { first_name_and_middle_initial, last_name, ssn, ...address } = details;
  return [
    { question_id: Q.LEGAL_NAME, answer: { first_name_and_middle_initial, last_name } },
    { question_id: Q.SSN, answer: ssn },
    { question_id: Q.HOME_ADDRESS, answer: address },
  ];
};

/** Who asks for the extension, at first as the tax profile has it. */
export const useDetailsForm = (options: { isSaving: boolean; openStates: () => void }) => {
  // The initialiser runs on the first render only, so later changes in the store do not overwrite
  // what was typed. The year's profile has to be in the store by then.
  const [known] = useState(() => getState().taxProfile[TAX_FILING_YEAR].details);
  const [details, setDetails] = useState(() => readDetails(known));
  // Changes only in `checkSsn`: while the number is retyped the error stays, until the field is
  // left or `check` runs.
  const [isSsnWrong, setIsSsnWrong] = useState(false);
  // Merges into the latest state, so two edits before the next render are both kept.
  const edit = (change: Partial<Details>) => setDetails((before) => ({ ...before, ...change }));
  const ssn = useRef<TextInput>(null);
  // Returns the result as well as storing it, since the new state is not visible before the next
  // render.
  const checkSsn = () => {
    const isValid = validateSSN(details.ssn);
    setIsSsnWrong(!isValid);
    return isValid;
  };

  const fieldOf = ({
    questionId,
    fieldId,
    errorMessage: _,
    ...input
  }: FieldSpec & { errorMessage?: string }) => {
    const isSsn = 'type' in input && input.type === INPUT_TYPE.SSN;
    const value = details[fieldId as keyof Details];
    return {
      ...input,
      id: fieldId,
      disabled: options.isSaving,
      containerStyle: { marginBottom: 24 },
      titleStyle: taxProfileEditStyles.inputOptionTitleStyle,
      ...(input.inputType === 'textInput'
        ? {
            displayValue: value,
            // Trims the start only, so that a space can be typed between words: "  Ann " becomes
            // "Ann ".
            onChangeText: (text: string) =>
              edit({ [fieldId]: isSsn ? formatSSN(text) : text.trimStart() }),
          }
        : { answer: value }),
      ...(isSsn && {
        ref: ssn,
        isError: isSsnWrong,
        onBlur: checkSsn,
        infoComponent: isSsnWrong ? <FieldError text="SSN must be 9 digits." /> : null,
      }),
    } as UserInputField;
  };
  const address = getAddressFields(Q.HOME_ADDRESS, {
    streetPlaceholder: 'Enter here',
    editState: options.openStates,
  });
  return {
    person: NAME_AND_SSN.map(fieldOf),
    home: address.map(fieldOf),
    state: details.state,
    setState: (state: string[]) => edit({ state }),
    isReady: !isSsnWrong && !checkEmptyField(details, [F.APARTMENT_NUMBER]),
    /** Leads to the number when it is wrong. */
    check: () => {
      const isValid = checkSsn();
      if (!isValid) leadTo(ssn.current);
      return isValid;
    },
    /** With which the form began. */
    known,
    getAnswers: () => toAnswers(details),
  };
};
