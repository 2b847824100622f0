/*
 * Checks which fields an editor marks as missing, which may stay empty, and how many questions
 * each flow demands. The answers are bare maps cast to the store's type.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import {
  APP_FLOW_WISE_MANDATORY_QUESTIONS,
  getFieldHighlighted,
  getOptionalTaxProfileQuestion,
  type TaxProfileSection,
} from './sections';

/**
 * One address with three kinds of field: a filled street, a blank city, and a zip code whose key
 * is absent. Only the first counts as answered.
 */
const halfAddress = { [F.STREET_NUMBER]: '1 Main St', [F.CITY]: ' ' };

// False and 0 are answers, while an empty list is none. The flat number stays unmarked because it
// is optional, and the last two rows because their flow does not ask for the number.
test.each<
  [name: string, id: number, field: string, answer: unknown, flow: string, expected: boolean]
>([
  [
    'a field that half an address has',
    Q.HOME_ADDRESS,
    F.STREET_NUMBER,
    halfAddress,
    'FileTaxReturn',
    false,
  ],
  [
    'a field that half an address lacks',
    Q.HOME_ADDRESS,
    F.ZIP_CODE,
    halfAddress,
    'FileTaxReturn',
    true,
  ],
  ['a blank field', Q.HOME_ADDRESS, F.CITY, halfAddress, 'FileTaxReturn', true],
  ['the flat number', Q.HOME_ADDRESS, F.APARTMENT_NUMBER, halfAddress, 'FileTaxReturn', false],
  ['no dependents', Q.DEPENDENT, F.DEPENDENT, false, 'FileTaxReturn', false],
  ['an income of nothing', Q.W2_INCOME, F.W2_INCOME, 0, 'QtcFlow', false],
  ['no kind of work', Q.WORK_TYPE, F.WORK_TYPE, [], 'ExportData', true],
  ['a number the flow needs', Q.SSN, F.SSN, undefined, 'FileTaxReturn', true],
  ['a number the flow does not need', Q.SSN, F.SSN, undefined, 'QtcFlow', false],
  ['a flow without demands', Q.SSN, F.SSN, undefined, 'MedicalFlow', false],
])('%s', (_, questionId, fieldId, answer, flow, expected) => {
  const answers = { [questionId]: { answer } } as unknown as TaxProfileAnswerMap;
  const optional = getOptionalTaxProfileQuestion(answers, 'BASIC_DETAILS');
  const target = { questionId, fieldId };
  expect(getFieldHighlighted(answers, 'MISSING_INFORMATION', flow, target, optional)).toBe(
    expected,
  );
  // An editor opened just to see the details marks nothing, whatever is missing.
  expect(getFieldHighlighted(answers, 'TAX_PROFILE_DETAILS', flow, target, optional)).toBe(false);
});

test.each<[answer: unknown, expected: unknown]>([
  [true, true],
  [false, { [F.APARTMENT_NUMBER]: true }],
  [undefined, { [F.APARTMENT_NUMBER]: true }],
])('a business at the home address: %s', (answer, expected) => {
  const answers = {
    [Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS]: { answer },
  } as unknown as TaxProfileAnswerMap;
  const section: TaxProfileSection = 'PROFESSION';
  // A partial match, because the result also makes the business name optional here.
  expect(getOptionalTaxProfileQuestion(answers, section)).toMatchObject({
    [Q.BUSINESS_ADDRESS]: expected,
  });
});

test('each flow insists on its number of questions', () => {
  const counts = Object.entries(APP_FLOW_WISE_MANDATORY_QUESTIONS).map(([flow, questions]) => [
    flow,
    Object.keys(questions ?? {}).length,
  ]);
  // The sums are 11 + 15 + 6, 11 + 15 + 1 and 11 + 2. An id listed twice in a flow would count
  // once and lower its number.
  expect(Object.fromEntries(counts)).toEqual({ FileTaxReturn: 32, ExportData: 27, QtcFlow: 13 });
});
