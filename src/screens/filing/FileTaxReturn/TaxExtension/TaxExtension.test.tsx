/*
 * Walks through the extension from its intro to the success step, once as a company and once as a
 * sole proprietor. Requests are made to fail at chosen points, and the tests compare the step
 * reached, the number of extension requests and the answers in the store. The two ways differ in
 * when the extension is requested: right after the business type, or only after the details are
 * saved.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { getState } from '@/store/storeRef';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import { openFiling } from '../testing';

// Jest lifts this call above the imports, so the factory has to require its module itself instead
// of using an imported name.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const EXTENSION = 'update_tax_extension_status';

const open = async () => {
  const app = await openFiling({ screen: 'FileTaxExtensionIntro' });
  const press = (...button: Parameters<typeof app.press>) => {
    // Moves the fake clock on by a second before each press, as it does not run by itself.
    act(() => jest.advanceTimersByTime(1000));
    return app.press(...button);
  };
  await press('File for extension');
  // Counts the attempts, including those that were made to fail.
  const requested = () => app.sent.filter(({ url }) => url.includes(EXTENSION)).length;
  return { ...app, press, requested };
};
const type = (field: RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Undefined as long as the question has no stored details.
 */
const answerTo = (question: number) =>
  getState().taxProfile[TAX_FILING_YEAR].details[question]?.answer;

test('a company asks for its extension at once, and is led on only when that was accepted', async () => {
  const { press, failing, steps, requested } = await open();
  await press('S-Corp', 'radio');
  failing.add(EXTENSION);
  await press('Continue');
  expect(steps().at(-1)).toBe('FileTaxBusinessType');
  // The store must not take the new type while the extension is refused.
  expect(answerTo(Q.BUSINESS_TYPE)).not.toBe('s_corp');
  failing.clear();
  // Now the extension succeeds but fetching the filing data fails. The way on must stay open, and
  // the status checked below cannot have come from that fetch.
  failing.add('get_tax_filing_data_v2');
  await press('Continue');
  // Two requests: the one that failed and the one that was accepted.
  expect([steps().at(-1), requested()]).toEqual(['FileTaxExtensionSuccess', 2]);
  // Else the upload of the documents would ask for it again.
  expect(getState().fileTaxReturn.extension.status).toBe('REQUEST');
  screen.getByText(/the taxes you owe are still due on April 15/);
  await press('Continue tax filing');
  expect(steps()).toEqual(['FileTaxReturnIntro']);
});

test('a sole proprietor gives details first, and a wrong number is never sent', async () => {
  const { press, failing, steps, requested } = await open();
  await press('Sole Proprietorship', 'radio');
  await press('Continue');
  // Saving the type alone must not request an extension for a sole proprietor.
  expect([steps().at(-1), requested()]).toEqual(['FileTaxExtensionDetails', 0]);
  // The leading spaces are typed on purpose; the stored address further down has to be '1 Main St'
  // without them.
  type(/Number and street/, '  1 Main St');
  type(/City/, 'Salem');
  type(/Zip code/, '97301');
  await press(/State of residence/);
  await press('Arizona', 'radio');
  await press('Next');
  await press(/authorize Velmor/, 'checkbox');

  // This has nine digits and is still refused because of its content, so counting digits would not
  // be enough.
  type(/Social Security number/, '000456789');
  await press('Continue');
  screen.getByText('SSN must be 9 digits.');
  expect(requested()).toBe(0);

  type(/Social Security number/, '123456789');
  fireEvent(screen.getByLabelText(/Social Security number/), 'blur');
  // The number is valid now, but saving the details fails. The count has to stay at 0, as the
  // extension may only follow saved details.
  failing.add('/save_tax_profile_question');
  await press('Continue');
  expect([steps().at(-1), requested()]).toEqual(['FileTaxExtensionDetails', 0]);
  failing.clear();
  await press('Continue');
  expect([steps().at(-1), requested()]).toEqual(['FileTaxExtensionSuccess', 1]);
  // Typed as plain digits, stored with dashes: 123456789 becomes 123-45-6789.
  expect(answerTo(Q.SSN)).toBe('123-45-6789');
  expect(answerTo(Q.HOME_ADDRESS)).toMatchObject({
    number_and_street: '1 Main St',
    state: ['Arizona'],
  });
});
