/*
 * Exercises the professional details editor from the form down to the saved answers: professions,
 * addresses, the EIN and the separate office. Helpers open the editor with chosen answers and
 * reach its fields by their labels. The tests press Save and look at the store, or check whether
 * Save can be pressed at all.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { APP_FLOWS } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { answerOf, openEditor } from '../testing';

// The sheet library is replaced by a kit made for tests before the screens that use it are loaded.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

/**
 * Complete but for the apartment, which may stay empty.
 */
const HOME = {
  number_and_street: '8 Pine Road',
  apartment_number: '',
  city: 'Salem',
  state: ['Oregon'],
  zip_code: '97301',
};
const open = (options?: Parameters<typeof openEditor>[1]) =>
  openEditor('EditProfessionalDetails', options);
const save = () => screen.getByRole('button', { name: 'Save' });
const EIN = 'Please provide your EIN';

afterEach(() => jest.useRealTimers());

/**
 * Adds a profession by way of the picker's search and confirms the picker, but leaves the form
 * itself unsaved.
 */
const choose = async (press: (name: string | RegExp, role?: 'checkbox') => Promise<void>) => {
  await press(/^Your freelance profession/);
  fireEvent.changeText(screen.getByPlaceholderText(/^Nurse/), 'astronaut');
  await press(/^astronaut/i, 'checkbox');
  await press('Done');
};

test('other professions are saved only after a question, and none is asked for the old ones', async () => {
  const { press, routes, sent } = await open();
  await choose(press);
  await press('Save');
  await press('No thanks');
  // Declining keeps the old answer in the store and the edited one in the form, which the next
  // steps go on from.
  expect(answerOf(Q.PROFESSION)).toEqual(['Graphic designer']);

  await press(/^Your freelance profession/);
  await press(/^Remove astronaut/i);
  await press('Done');
  // The form is back at the saved professions here, so the next Save must send no answers.
  sent.length = 0;
  await press('Save');
  expect(sent.some(({ url }) => url.includes('question_bulk'))).toBe(false);
  expect(routes().at(-1)).not.toBe('TaxProfile');
});

test('a question confirmed again unchanged does not hide the change', async () => {
  const { press } = await open();
  await choose(press);
  // The picker is opened again with the edited choice. The form must still compare with the saved
  // answer, not with what the picker was last given.
  await press(/^Your freelance profession/);
  await press('Done');
  await press('Save');
  await press('Save changes');
  expect(answerOf(Q.PROFESSION)).toHaveLength(2);
});

test('the home address takes the place of the business address, which is emptied', async () => {
  const { press } = await open({
    answers: { [Q.HOME_ADDRESS]: HOME, [Q.BUSINESS_ADDRESS]: { ...HOME, city: 'Bend' } },
  });
  const city = () => screen.getByLabelText('City');
  expect(city().props.value).toBe('Bend');
  await press('Use my home address', 'switch');
  expect(city().props).toMatchObject({ value: 'Salem', editable: false });
  expect(screen.getByRole('button', { name: 'State of residence: Oregon' })).toBeDisabled();
  await press('Save');
  expect(answerOf(Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS)).toBe(true);
  // Only the business address is emptied; the home address stays as it was, although its values
  // were on display.
  expect(answerOf(Q.BUSINESS_ADDRESS)).toMatchObject({ city: '', state: [] });
  expect(answerOf(Q.HOME_ADDRESS)).toEqual(HOME);
});

test('an EIN is asked of a registered business, and only a shown one can be wrong', async () => {
  const { press } = await open();
  expect(screen.queryByLabelText(EIN)).toBeNull();
  await press('Yes', 'radio');
  // The blur matters, because the message is expected once the field has been left.
  const leaveWith = (text: string) => {
    fireEvent.changeText(screen.getByLabelText(EIN), text);
    fireEvent(screen.getByLabelText(EIN), 'blur');
  };
  leaveWith('12345');
  screen.getByText('Please enter the correct EIN');
  expect(save()).toBeDisabled();
  // Hiding the field lifts the block, even though the wrong text was never corrected.
  await press('No', 'radio');
  expect(save()).toBeEnabled();
  await press('Yes', 'radio');
  // An empty EIN is accepted: the field is optional, but what is typed has to be valid.
  leaveWith('');
  expect(save()).toBeEnabled();
  // Nine digits are stored with a hyphen after the second, so 012345678 becomes 01-2345678.
  leaveWith('012345678');
  await press('Save');
  expect(answerOf(Q.BUSINESS_DETAILS)).toMatchObject({ EIN: '01-2345678' });
});

test('a chosen office is a change like any other', async () => {
  const { press, pressBack } = await open();
  await press('Do you have a separate office?: No');
  await press('Yes, I rent/lease an office', 'radio');
  // The drawer has a Save button besides the one of the form, so the label alone does not name a
  // single button.
  fireEvent.press(screen.getAllByRole('button', { name: 'Save' })[0]);
  screen.getByText('Yes, I rent/lease an office');
  await pressBack();
  // Declining to save on the way back leaves the editor open with the choice intact.
  await press('No thanks');
  await press('Save');
  expect(answerOf(Q.SEPARATE_OFFICE)).toBe('yes_lease');
});

test('filing taxes needs the address, but no apartment', async () => {
  await open({
    appFlow: APP_FLOWS.FileTaxReturn,
    answers: {
      [Q.BUSINESS_ADDRESS]: { ...HOME, city: '' },
      [Q.BUSINESS_DETAILS]: { business_name: 'Moreno', is_your_business_registered: false },
    },
  });
  // Only the city is missing for Save: the empty apartment does not count, and an unregistered
  // business needs no EIN.
  expect(save()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('City'), 'Bend');
  expect(save()).toBeEnabled();
});
