/*
 * Tells the shared editor how the professional section is read from saved answers and turned back
 * into them. Reading flattens several answers into one set of values for the form; writing splits
 * that set again by question. The value types are derived from the reading side, so both
 * directions have to agree. The EIN is the one field with a check of its own.
 */
import { validateEIN } from '@/constants/helpers/formats';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { getProfessionalDetails } from '@/taxProfile/views';
import type { SectionSettings, TaxProfileEditScreenState } from '../shared';

/**
 * The home address is taken out, since this form only shows it and must not write it back. A
 * non-empty prepared work type takes precedence over the one from the details.
 */
const read = (answers: TaxProfileAnswerMap) => {
  const { homeAddress, ...values } = getProfessionalDetails(answers);
  const older = prepareWorkTypeAnswer(answers[Q.WORK_TYPE]?.answer);
  return older.length > 0 ? { ...values, work_type: older } : values;
};
type ProfessionalValues = ReturnType<typeof read>;
export type ProfessionalEditor = TaxProfileEditScreenState<ProfessionalValues>;

export const SETTINGS: SectionSettings<ProfessionalValues> = {
  section: 'PROFESSION',
  read,
  // Each step takes out named values and passes the rest on, and whatever is left at the end
  // becomes the business address. A new form value therefore has to be taken out here, or it is
  // stored as part of the address. The home address switch is sent only once answered: null is
  // omitted, while false is sent.
  toAnswers: (values) => {
    const { work_type, profession, separate_office, ...others } = values;
    const { business_name, is_your_business_registered, EIN, ...place } = others;
    const { home_address_as_business_address: isAtHome, ...address } = place;
    return [
      { question_id: Q.WORK_TYPE, answer: work_type },
      { question_id: Q.PROFESSION, answer: profession },
      {
        question_id: Q.BUSINESS_DETAILS,
        answer: { business_name, is_your_business_registered, EIN },
      },
      { question_id: Q.SEPARATE_OFFICE, answer: separate_office },
      { question_id: Q.BUSINESS_ADDRESS, answer: address },
      ...(isAtHome === null
        ? []
        : [{ question_id: Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS, answer: isAtHome }]),
    ];
  },
  checks: { [F.EIN]: validateEIN },
};
