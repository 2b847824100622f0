/*
 * Drives the filing details editor as a person would, by labels and buttons, and then looks at the
 * stored or saved answers. The editor is opened with prepared answers, and some tests name a flow,
 * in which gaps in a dependent's form block Save. Saving answers behind the editor's back plays
 * the part of another device, whose changes must be merged with what was typed here.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { APP_FLOWS } from '@/constants/routeNames';
import { FILING_STATUS_ANSWER, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { dispatch } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { saveAnswers, savedAnswers } from '@/taxProfile/testing';
import { answerOf, openEditor } from '../testing';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
// Fake timers from one test must not carry over into the next.
afterEach(() => jest.useRealTimers());

const JOINTLY = { [Q.FILING_STATUS]: FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY };
const SSN = 'Social Security number';
const SPOUSE_SSN = `Spouse ${SSN}`;
const WRONG_SSN = 'Please enter the correct SSN';

/**
 * The last two digits come from the first letter of the name: "Ann" gives 65 and so 123-45-6765,
 * "Ben" gives 66. Names with different capital initials therefore get different numbers.
 */
const supports = (...names: string[]) => ({
  [Q.DEPENDENT]: true,
  [Q.DEPENDENT_DETAILS]: names.map((dependent_first_name) => ({
    dependent_first_name,
    dependent_last_name: 'Moreno',
    dependent_social_security_number: `123-45-67${dependent_first_name.charCodeAt(0)}`,
    dependent_birthdate: '2015-03-04',
    relationship_to_you: 'Son',
  })),
});

/**
 * The status overlay has a Save button as well; the first one found belongs to the page.
 */
const saveButton = () => screen.getAllByRole('button', { name: 'Save' })[0]!;
/**
 * Leaving the box is part of entering, because the tests look for errors right afterwards. The box
 * is looked up again, as the change may have rendered it anew.
 */
const enter = (label: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent(screen.getByLabelText(label), 'blur');
};
/** The first name in the open form. */
const openName = () => screen.queryByLabelText('First name and middle initial')?.props.value;

const open = async (answers: Record<number, unknown>, appFlow?: string) => {
  const app = await openEditor('EditTaxFilingDetails', { answers, appFlow });
  // Choosing in the overlay is not enough: its own Save, the last one on the screen, hands the
  // status to the page. The page itself is still unsaved after this.
  const chooseStatus = async (status: string) => {
    await app.press(/^Filing status/);
    await app.press(status, 'radio');
    await act(async () => {
      fireEvent.press(screen.getAllByRole('button', { name: 'Save' }).at(-1)!);
      await app.session.settled();
    });
  };
  return { ...app, chooseStatus };
};

test('the filing status brings the spouse, and with some the dependents', async () => {
  const { chooseStatus, press } = await open({ [Q.DEPENDENT]: null });
  expect(screen.queryByLabelText('Spouse first name')).toBeNull();
  await chooseStatus(FILING_STATUS_ANSWER.HEAD_OF_HOUSEHOLD);
  screen.getByText('Dependent details');
  // This status does not require dependents, yet their block stays, since the earlier status had
  // already set that answer to yes.
  await chooseStatus(FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY);
  screen.getByText('Dependent details');
  enter('Spouse first name', 'Sam');
  await press('Save');
  expect(answerOf(Q.FILING_STATUS)).toBe(FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY);
  expect(answerOf(Q.SPOUSE_LEGAL_NAME)).toMatchObject({ first_name_and_middle_initial: 'Sam' });
  // A birth date that was never filled in is saved as null.
  expect(answerOf(Q.SPOUSE_DOB)).toBeNull();
  expect(answerOf(Q.DEPENDENT)).toBe(true);
});

test('only a wrong answer that can be seen keeps Save disabled', async () => {
  const { chooseStatus } = await open(JOINTLY);
  enter('Spouse e-mail address', 'sam');
  screen.getByText('Please check the email format!');
  expect(saveButton()).toBeDisabled();
  // An empty address is no error, only a malformed one is.
  enter('Spouse e-mail address', '');
  expect(saveButton()).toBeEnabled();
  // Nine digits alone are not enough: no Social Security number begins with 000.
  enter(SPOUSE_SSN, '000456789');
  screen.getByText(WRONG_SSN);
  enter(SPOUSE_SSN, '123456789');
  expect(saveButton()).toBeEnabled();
  enter(SPOUSE_SSN, '12');
  expect(saveButton()).toBeDisabled();
  // Filing as single hides the spouse, so the unfinished number 12 no longer counts.
  await chooseStatus(FILING_STATUS_ANSWER.SINGLE);
  expect(saveButton()).toBeEnabled();
});

test('a dependent is added, described and saved', async () => {
  const { press } = await open({ [Q.DEPENDENT]: true, [Q.DEPENDENT_DETAILS]: [] });
  await press('Add dependent');
  // A single dependent cannot be deleted; the button needs at least two.
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
  await press('Relationship to you: Ex: Daughter');
  screen.getByRole('header', { name: 'Relationship to you' });
  await press('Stepchild', 'radio');
  enter('First name and middle initial', 'Ann');
  // The stray letter is dropped and the dashes are added, which gives the 123-45-6789 expected
  // below.
  enter(SSN, 'x123456789');
  await press('Relationship to you: Stepchild');
  screen.getByText("Ann's Relationship to you");
  await press('Stepchild', 'radio');
  await press('Save');
  expect(answerOf(Q.DEPENDENT_DETAILS)).toEqual([
    {
      dependent_first_name: 'Ann',
      dependent_last_name: '',
      dependent_social_security_number: '123-45-6789',
      dependent_birthdate: null,
      relationship_to_you: 'Stepchild',
    },
  ]);
});

test('the error of a deleted dependent goes, and those behind keep theirs', async () => {
  // Ann is open at the start, so the first wrong number is hers at position 0 and the second is
  // Cleo's at position 2.
  const { press } = await open(supports('Ann', 'Ben', 'Cleo'));
  enter(SSN, '12');
  await press(/^Dependent 3/);
  expect(openName()).toBe('Cleo');
  enter(SSN, '34');
  await press(/^Dependent 1/);
  // Ben moves to position 0 without an error, and Cleo takes hers along to position 1. It still
  // keeps Save disabled although her form is folded.
  await press('Delete');
  expect(openName()).toBe('Ben');
  expect(screen.queryByText(WRONG_SSN)).toBeNull();
  expect(saveButton()).toBeDisabled();
  await press(/^Dependent 2/);
  screen.getByText(WRONG_SSN);
  // Cleo was last, so the open position now points behind the list and no form is open.
  await press('Delete');
  expect(openName()).toBeUndefined();
  expect(saveButton()).toBeEnabled();
});

test('Return leads through the boxes of a dependent on every phone', async () => {
  await open(supports('Ann'));
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  // Return goes from the last name to the number and leaves the keyboard up. The number is the
  // last text box, so Return there closes it.
  fireEvent(screen.getByLabelText('Last name'), 'submitEditing');
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText(SSN), 'submitEditing');
  expect(dismiss).toHaveBeenCalled();
});

test('a flow waits for every dependent, also for one that is folded away', async () => {
  const { press } = await open(
    { [Q.FILING_STATUS]: FILING_STATUS_ANSWER.SINGLE, ...supports('Ann', 'Ben') },
    APP_FLOWS.FileTaxReturn,
  );
  expect(saveButton()).toBeEnabled();
  await press(/^Dependent 2/);
  // Inside a flow a missing last name blocks Save, and folding Ben away by opening Ann must not
  // hide that.
  enter('Last name', '');
  await press(/^Dependent 1/);
  expect(openName()).toBe('Ann');
  expect(saveButton()).toBeDisabled();
});

test('one more form that was opened by mistake blocks no flow and is not saved', async () => {
  const { press, session } = await open(
    { [Q.FILING_STATUS]: FILING_STATUS_ANSWER.SINGLE, ...supports('Ann') },
    APP_FLOWS.FileTaxReturn,
  );
  enter('Last name', 'Novak');
  // The new form is open and blank. It neither disables Save nor turns up among the saved answers.
  await press('Add another dependent');
  expect(saveButton()).toBeEnabled();
  // Ben arrives from elsewhere after Ann was renamed here; the save has to keep both changes.
  await saveAnswers(supports('Ann', 'Ben'));
  await press('Save');
  expect((await savedAnswers(session)).get(Q.DEPENDENT_DETAILS)).toMatchObject([
    { dependent_first_name: 'Ann', dependent_last_name: 'Novak' },
    { dependent_first_name: 'Ben' },
  ]);
});

test('another device may add and remove dependents while one is described here', async () => {
  const { press, session } = await open(supports('Ann', 'Ben', 'Cleo'));
  await press(/^Dependent 2/);
  enter('Last name', 'Novak');
  // Ann is gone and Dora is new, so Ben moves from position 1 to 0. The open form must follow him
  // and not stay with whoever is at 1.
  await saveAnswers(supports('Ben', 'Cleo', 'Dora'));
  await act(() => dispatch(reloadTaxProfileOfYear(APP_CURR_YEAR)));
  expect(openName()).toBe('Ben');
  await press('Add another dependent');
  // The blank form added behind Ben, Cleo and Dora is the open one.
  expect(openName()).toBe('');
  // Cleo goes and Emil comes while that form is still blank. It has to stay open, so that the name
  // typed next describes Finn and overwrites nobody.
  await saveAnswers(supports('Ben', 'Dora', 'Emil'));
  await act(() => dispatch(reloadTaxProfileOfYear(APP_CURR_YEAR)));
  enter('First name and middle initial', 'Finn');
  // This change is not reloaded before Save, so Gina can reach the result only through the save
  // itself.
  await saveAnswers(supports('Ben', 'Dora', 'Emil', 'Gina'));
  await press('Save');
  expect((await savedAnswers(session)).get(Q.DEPENDENT_DETAILS)).toMatchObject([
    { dependent_first_name: 'Ben', dependent_last_name: 'Novak' },
    { dependent_first_name: 'Dora' },
    { dependent_first_name: 'Finn' },
    { dependent_first_name: 'Emil' },
    { dependent_first_name: 'Gina' },
  ]);
});
