import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import { uxCamInit } from '@/services/analytics/sessionRecording';
import { getTaxProfileQuestionDetailsFromGivenYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

type Options = Parameters<typeof openScreen>[2];
const open = (options?: Options) =>
  openScreen('TaxProfile', { screen: 'TaxProfileEditPersonalDetails' }, options);
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const lastName = (year: number) =>
  getTaxProfileQuestionDetailsFromGivenYear(year, getState(), Q.LEGAL_NAME).answer;

test('a section is saved for the year with which the editor was opened', async () => {
  const { press, routes } = await open();
  type('Last name', 'Novak');
  act(() => void dispatch(setCurrentYear(APP_PREV_YEAR)));
  await press('Save');
  expect(lastName(APP_CURR_YEAR)).toMatchObject({ last_name: 'Novak' });
  expect(lastName(APP_PREV_YEAR)).toMatchObject({ last_name: 'Moreno' });
  expect(routes().at(-1)).not.toBe('TaxProfile');
});

test('a masked number is checked when its field is left, and an empty one passes', async () => {
  await open();
  const number = () => screen.getByLabelText('Social Security number');
  type('Social Security number', '123456789');
  fireEvent(number(), 'blur');
  expect(number().props.value).toBe('123-45-6789');
  expect(screen.queryByText('Please enter the correct SSN')).toBeNull();
  type('Social Security number', '12');
  fireEvent(number(), 'blur');
  screen.getByText('Please enter the correct SSN');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  type('Social Security number', '');
  fireEvent(number(), 'blur');
  expect(screen.queryByText('Please enter the correct SSN')).toBeNull();
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('changes are discarded only when asked for', async () => {
  const { press, pressBack, routes } = await open();
  type('Last name', 'Novak');
  await pressBack();
  await press('No thanks');
  expect(screen.getByLabelText('Last name').props.value).toBe('Novak');
  await pressBack();
  await press('Discard');
  expect(routes().at(-1)).not.toBe('TaxProfile');
  expect(lastName(APP_CURR_YEAR)).toMatchObject({ last_name: 'Moreno' });
});

test('a chosen state is a change like any other', async () => {
  const { press, pressBack } = await open();
  await press('State of residence: Select state');
  await press('Arizona', 'radio');
  await press('Next');
  screen.getByRole('button', { name: 'State of residence: Arizona' });
  await pressBack();
  screen.getByText('Discard changes?');
});

test('a failed save keeps the changes', async () => {
  const { failing, press, pressBack } = await open();
  type('Last name', 'Novak');
  failing.add('/save_tax_profile_question_bulk');
  await press('Save');
  await screen.findByText(/could not be saved/);
  expect(screen.getByLabelText('Last name').props.value).toBe('Novak');
  await pressBack();
  screen.getByText('Discard changes?');
});

test('nothing can be changed while a save runs, and who leaves meanwhile stays away', async () => {
  const { hold, press, pressBack, release, routes, settled } = await open();
  type('Last name', 'Novak');
  hold('/save_tax_profile_question_bulk');
  await press('Save');
  type('Last name', 'Lost');
  expect(screen.getByLabelText('Last name').props.value).toBe('Novak');
  await pressBack();
  await press('Discard');
  const left = routes();
  release();
  await settled();
  expect(lastName(APP_CURR_YEAR)).toMatchObject({ last_name: 'Novak' });
  expect(routes()).toEqual(left);
});

test('no editor opens on answers that have not loaded', async () => {
  const { failing, press } = await open({
    before: ({ failing }) => {
      failing.add('/get_tax_profile_v2');
      dispatch({ type: 'USER_LOGOUT' });
    },
  });
  expect(screen.queryByLabelText('Last name')).toBeNull();
  failing.clear();
  await press('Retry');
  await waitFor(() => screen.getByDisplayValue('Moreno'));
});

test('nobody records the numbers of a person', async () => {
  uxCamInit();
  const { pressBack } = await open();
  const lastChange = () =>
    recordedCalls('uxcam').findLast(({ operation }) => operation.endsWith('ScreenRecording'));
  expect(lastChange()?.operation).toBe('pauseScreenRecording');
  await pressBack();
  expect(lastChange()?.operation).toBe('resumeScreenRecording');
});
