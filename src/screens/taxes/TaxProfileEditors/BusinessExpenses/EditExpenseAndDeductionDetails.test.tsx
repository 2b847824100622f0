/*
 * Opens the expenses editor with a simulated backend, changes answers through the screen, and
 * checks what is sent, stored and shown. Among the cases are the question before a save that
 * decides over deductions, shares that are too large, the overlays for travel and meals, and what
 * a flow still needs before Save is enabled.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { openScreen } from '@/app/testing';
import { APP_FLOWS } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { dispatch } from '@/store/storeRef';
import { answerOf, openEditor } from '../testing';

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const question = () => screen.queryByText('Do you want to continue?');
const isSave = ({ url }: { url: string }) => url.includes('question_bulk');

const open = (options?: Parameters<typeof openEditor>[1]) =>
  openEditor('EditExpenseAndDeductionDetails', options);
/**
 * Positions among the radios of the same text, from top to bottom: the workplace question comes
 * first on the page and depreciation last. A new yes/no question between them would shift the
 * second.
 */
const [WORKS_FROM_HOME, CLAIMS] = [0, 1];
const answer = (text: 'Yes' | 'No', field: number) =>
  fireEvent.press(screen.getAllByRole('radio', { name: text })[field]);

afterEach(() => jest.useRealTimers());

test('what decides over deductions is saved after a question, and the deductions are fetched anew', async () => {
  const { press, sent } = await open();
  answer('No', WORKS_FROM_HOME);
  expect(screen.queryByText('Home office area')).toBeNull();
  await press('Save');
  // Declining sends nothing, and the changed answer is still in the form for the next Save.
  await press('No thanks');
  expect(sent.some(isSave)).toBe(false);

  await press('Save');
  await press('Save changes');
  expect(answerOf(Q.WFH)).toBe('No');
  expect(sent.some(({ url }) => url.includes('schedule_wise'))).toBe(true);
});

test('the same answers again need no question', async () => {
  const { press, sent } = await open();
  answer('Yes', WORKS_FROM_HOME);
  await press(/^Business travel/);
  // Taking the choice off and putting it back gives the form a new array, so mayReanalyse must
  // compare the entries; comparing references would bring up the question.
  await press('Personal vehicle', 'checkbox');
  await press('Personal vehicle', 'checkbox');
  await press('Done');
  screen.getByText('Public Transport, Personal vehicle');
  await press(/^Do you have business meals/);
  await press('Never', 'radio');
  await press('Sometimes (2-4/month)', 'radio');
  await press('Done');
  // Depreciation isn't among the answers mayReanalyse looks at, so answering it brings up no
  // question.
  answer('Yes', CLAIMS);
  await press('Save');
  expect(question()).toBeNull();
  expect(sent.some(isSave)).toBe(true);
  expect(answerOf(Q.CLAIM_DEPRECATION)).toBe(true);
});

test('back closes a question as its cross does, and the answer stays', async () => {
  const { press } = await open();
  await press(/^Do you have business meals/);
  await press('Never', 'radio');
  // The page may hold several modals; only the visible one gets the request, which is what
  // Android's back button causes.
  const modal = screen.UNSAFE_getAllByType(Modal).find(({ props }) => props.visible);
  await act(async () => void fireEvent(modal!, 'requestClose'));
  // 'Never' was pressed but not confirmed with Done, so the form keeps 'Sometimes'.
  expect(screen.queryByRole('radio', { name: 'Never' })).toBeNull();
  screen.getByRole('button', { name: /^Do you have business meals.*Sometimes/ });
});

test('a part larger than the whole is refused before anything is asked, unless it is hidden', async () => {
  const { press, sent } = await open();
  const miles = 'Business miles can’t be more than 100% of the total miles driven.';
  type(`Miles driven so far in ${APP_CURR_YEAR}`, '300');
  type(`Business miles driven so far in ${APP_CURR_YEAR}`, '301');
  // 301 of 300 is 100.33%, which still passes; 303 is 101% and is refused.
  expect(screen.queryByText(miles)).toBeNull();
  type(`Business miles driven so far in ${APP_CURR_YEAR}`, '303');
  screen.getByText(miles);
  // This answer alone would bring up the question, so its absence shows that the share is checked
  // first.
  answer('No', WORKS_FROM_HOME);
  await press('Save');
  expect(question()).toBeNull();
  expect(sent.some(isSave)).toBe(false);

  await press(/^Business travel/);
  // Without a personal vehicle the miles are hidden, and a hidden share can't block the save; the
  // 303 is still sent as typed.
  await press("No, I don't", 'checkbox');
  await press('Done');
  await press('Save');
  await press('Save changes');
  expect(answerOf(Q.MILES)).toEqual({ total_miles: 300, business_miles: 303 });
});

test('miles of a year that is over are not called those so far', async () => {
  const before = () => void dispatch({ type: 'SET_CURRENT_YEAR', payload: APP_PREV_YEAR });
  const editor = { screen: 'TaxProfileEditExpenseAndDeductionDetails' } as const;
  await openScreen('TaxProfile', editor, { before });
  screen.getByLabelText(`Miles driven in ${APP_PREV_YEAR}`);
});

test('nobody answers by saving', async () => {
  // An empty stored answer counts as no choice, and toAnswers leaves it out instead of sending a
  // No.
  const { press, sent } = await open({ answers: { [Q.WFH]: '' } });
  type(`Miles driven so far in ${APP_CURR_YEAR}`, '300');
  await press('Save');
  const [save] = sent.filter(isSave);
  expect(save.data.questions_data).toEqual([
    { question_id: Q.MILES, answer: { total_miles: 300, business_miles: '' } },
  ]);
});

test('phone and loans show what they come to, also when that was changed', async () => {
  const { press, pressBack, routes } = await open();
  const phone = () => screen.getByRole('button', { name: /^Phone business usage/ });
  expect(phone()).toHaveAccessibleName(/\(~60% on overall\)$/);
  screen.getByRole('button', { name: 'Est. vehicle loan interest: $108' });
  await press(/^Phone business usage/);
  expect(routes().at(-1)).toBe('ModifyPercentage');
  await press(/^Select All/, 'checkbox');
  await press('Change business usage');
  // The label afterwards says 33%, so it isn't a copy of the number typed here.
  fireEvent.changeText(screen.getByPlaceholderText('Enter amount'), '65');
  await press('Confirm');
  await pressBack();
  expect(phone()).toHaveAccessibleName(/\(~33% on overall\)$/);
});

test('filing taxes needs an answer about depreciation', async () => {
  await open({
    appFlow: APP_FLOWS.FileTaxReturn,
    answers: { [Q.WFH]: 'No', [Q.TRAVEL]: ['Flights'] },
  });
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // A No is an answer too; Save was disabled for having none.
  answer('No', CLAIMS);
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('a flow waits for the business use of a phone that is deducted', async () => {
  const { press, pressBack } = await open({
    appFlow: APP_FLOWS.QtcFlow,
    answers: { [Q.WFH]: 'No', [Q.TRAVEL]: ['Flights'], [Q.PHONE_PCT]: null },
  });
  const save = () => screen.getByRole('button', { name: 'Save' });
  expect(save()).toBeDisabled();
  await press(/^Phone business usage/);
  await press(/^Select All/, 'checkbox');
  await press('Change business usage');
  // Confirming without typing a number is enough to give the phone an answer.
  await press('Confirm');
  await pressBack();
  expect(save()).toBeEnabled();
});
