/*
 * Drives the personal details editor from opening to leaving and checks what is shown, sent and
 * stored. The helpers returned by open steer the surroundings: failing refuses requests, hold
 * keeps them waiting until release, sent lists them, and routes tells whether the editor has been
 * left. The cases cover input checks, discarding, refused or slow saves, merging with another
 * device, and the pause in session recording.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import { uxCamInit } from '@/services/analytics/sessionRecording';
import { getTaxProfileQuestionDetailsFromGivenYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { saveAnswers, savedAnswers } from '@/taxProfile/testing';

// babel-jest moves this call above the imports, so the factory has to load the replacement itself
// with require.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

/**
 * Taken from the signature of openScreen, so the two cannot drift apart.
 */
type Options = Parameters<typeof openScreen>[2];
const open = (options?: Options) =>
  openScreen('TaxProfile', { screen: 'TaxProfileEditPersonalDetails' }, options);
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Reads the store and not the screen, so text that is typed but not saved does not show up here.
 */
const lastName = (year: number) =>
  getTaxProfileQuestionDetailsFromGivenYear(year, getState(), Q.LEGAL_NAME).answer;

test('a section is saved for the year with which the editor was opened', async () => {
  const { press, routes } = await open();
  type('Last name', 'Novak');
  // The current year changes while the editor is open. The save must still go to the year it was
  // opened with and leave the other one at Moreno.
  act(() => void dispatch(setCurrentYear(APP_PREV_YEAR)));
  await press('Save');
  expect(lastName(APP_CURR_YEAR)).toMatchObject({ last_name: 'Novak' });
  expect(lastName(APP_PREV_YEAR)).toMatchObject({ last_name: 'Moreno' });
  // After a successful save the editor closes by itself.
  expect(routes().at(-1)).not.toBe('TaxProfile');
});

test('a masked number is checked when its field is left, and an empty one passes', async () => {
  await open();
  const number = () => screen.getByLabelText('Social Security number');
  type('Social Security number', '123456789');
  fireEvent(number(), 'blur');
  // The nine digits appear with their dashes, and in this form they must pass the check.
  expect(number().props.value).toBe('123-45-6789');
  expect(screen.queryByText('Please enter the correct SSN')).toBeNull();
  // Two digits are too few: leaving the field shows the message and blocks Save.
  type('Social Security number', '12');
  fireEvent(number(), 'blur');
  screen.getByText('Please enter the correct SSN');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // An empty field is not an error, so the message goes and Save is enabled again.
  type('Social Security number', '');
  fireEvent(number(), 'blur');
  expect(screen.queryByText('Please enter the correct SSN')).toBeNull();
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('changes are discarded only when asked for', async () => {
  const { press, pressBack, routes } = await open();
  type('Last name', 'Novak');
  await pressBack();
  // Declining keeps both the editor and the typed text; only the second answer, Discard, leaves
  // without saving.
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
  // The state comes from an overlay and not from typing, yet it must count as an unsaved change,
  // so that going back asks first.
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
  // After the refusal the text still counts as unsaved, so going back asks again instead of
  // dropping it.
  await pressBack();
  screen.getByText('Discard changes?');
});

test.each([
  ['leaves once it has succeeded', false, 'Novak'],
  ['does not leave when it is refused', true, 'Moreno'],
])('nothing can be changed while a save runs, and back %s', async (_, isRefused, stored) => {
  const { failing, hold, press, pressBack, release, routes, settled } = await open();
  type('Last name', 'Novak');
  if (isRefused) failing.add('/save_tax_profile_question_bulk');
  // With which a save begins.
  hold('/get_tax_profile_v2');
  await press('Save');
  // The save is already under way with Novak, so this text must not be accepted.
  type('Last name', 'Lost');
  // Going back during a save opens no dialog; what follows depends on how the save ends.
  await pressBack();
  expect(screen.queryByText('Discard changes?')).toBeNull();
  expect(screen.getByLabelText('Last name').props.value).toBe('Novak');
  release();
  await settled();
  expect(lastName(APP_CURR_YEAR)).toMatchObject({ last_name: stored });
  // A refused save keeps the editor open with Novak still in its field; a successful one leaves
  // it.
  expect(routes().at(-1) === 'TaxProfile').toBe(isRefused);
  if (isRefused) screen.getByDisplayValue('Novak');
});

test('each of two devices keeps what the other saved in the same section', async () => {
  const address = { number_and_street: '8 Pine Road', city: 'Salem', state: ['Oregon'] };
  const { press, sent, session } = await open({
    before: () => void saveAnswers({ [Q.HOME_ADDRESS]: address }),
  });
  // The other device saves these after the editor has opened, so the editor starts from older
  // answers.
  await saveAnswers({
    [Q.SSN]: '123-45-6789',
    [Q.LEGAL_NAME]: { first_name_and_middle_initial: 'Dana K.', last_name: 'Moreno' },
    [Q.HOME_ADDRESS]: { ...address, city: 'Bend' },
  });
  type('Last name', 'Novak');
  type('Zip code', '97301');
  // Setting the length to 0 empties the same array that the helper fills, so only the requests of
  // this save are looked at.
  sent.length = 0;
  await press('Save');
  const saves = sent.filter(({ url }) => url.includes('question_bulk'));
  // toMatchObject also compares the length of arrays: exactly one save goes out, with just the two
  // questions edited here. The SSN is not among them.
  expect(saves).toMatchObject([
    { data: { questions_data: [{ question_id: Q.LEGAL_NAME }, { question_id: Q.HOME_ADDRESS }] } },
  ]);
  const saved = await savedAnswers(session);
  expect(saved.get(Q.SSN)).toBe('123-45-6789');
  expect(saved.get(Q.LEGAL_NAME)).toEqual({
    first_name_and_middle_initial: 'Dana K.',
    last_name: 'Novak',
  });
  // Merging goes by field and not by whole answer: the city of the other device stays beside the
  // zip code typed here.
  expect(saved.get(Q.HOME_ADDRESS)).toMatchObject({ city: 'Bend', zip_code: '97301' });
});

test('what is typed stays when the newest answers arrive, and nothing else is posted', async () => {
  const { press, release, routes, sent, settled } = await open({
    before: ({ hold }) => {
      void saveAnswers({ [Q.SSN]: '123-45-6789' });
      hold('/get_tax_profile_v2');
    },
  });
  // Typed while the load is still held, so the answers arrive in the middle of an edit. The SSN
  // must be filled in and 'Nov' must stay.
  type('Last name', 'Nov');
  release();
  await settled();
  screen.getByDisplayValue('123-45-6789');
  screen.getByDisplayValue('Nov');
  // Typing the stored name back undoes the edit. Save then finds nothing to post and still leaves
  // the editor.
  type('Last name', 'Moreno');
  sent.length = 0;
  await press('Save');
  expect(sent.filter(({ method }) => method === 'POST')).toEqual([]);
  expect(routes().at(-1)).not.toBe('TaxProfile');
});

test('a number of which half is typed is found by Save, also while its field is in use', async () => {
  const { press, sent } = await open();
  type('Zip code', '973');
  type('Social Security number', '12345');
  sent.length = 0;
  // No field has lost focus before, so Save has to run the checks itself. Both messages appear,
  // and not even a read request goes out.
  await press('Save');
  screen.getByText('Please enter the correct SSN');
  screen.getByText('Please enter valid zip code');
  expect(sent).toEqual([]);
});

test('no editor opens on answers that have not loaded', async () => {
  const { failing, press } = await open({
    before: ({ failing }) => {
      failing.add('/get_tax_profile_v2');
      dispatch({ type: 'USER_LOGOUT' });
    },
  });
  expect(screen.queryByLabelText('Last name')).toBeNull();
  // Until the load succeeds there are no fields, just a way to retry, so nobody can save over
  // answers they have not seen.
  failing.clear();
  await press('Retry');
  await waitFor(() => screen.getByDisplayValue('Moreno'));
});

test('nobody records the numbers of a person', async () => {
  uxCamInit();
  const { pressBack } = await open();
  // Only the latest pause or resume tells whether recording is on, so the search runs from the
  // end.
  const lastChange = () =>
    recordedCalls('uxcam').findLast(({ operation }) => operation.endsWith('ScreenRecording'));
  // Recording has to be paused while the editor shows and go on once it is left.
  expect(lastChange()?.operation).toBe('pauseScreenRecording');
  await pressBack();
  expect(lastChange()?.operation).toBe('resumeScreenRecording');
});
