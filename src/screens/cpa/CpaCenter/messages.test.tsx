/*
 * Drives the screens of the CPA centre as a user would, through the app's own navigation and
 * store, against a session that stands for the server. Each test calls begin, which opens the app
 * and hands out helpers; questions are asked through the session before the centre opens, since a
 * visit loads what is there at that time. After a press the tests look at the texts on the screen,
 * at the store, or at what the session holds by then. Failures come from adding a part of an
 * address to failing and end with its clear.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { CpaMessage, CpaQuery } from '@/contract/records/cpa';
import { expectReports } from '@/platform/crashReporting/testing';
import { openLink } from '@/platform/links';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';

// Only openLink is replaced, so that a test can read the address it was given; the rest of the
// module works as usual.
jest.mock('@/platform/links', () => ({
  ...jest.requireActual('@/platform/links'),
  openLink: jest.fn(async () => {}),
}));
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const DOCUMENT = 'all my forms of the last year.pdf';
/**
 * Handed to pass where something has to happen in the meantime: after an upload, before its
 * mismatch is looked for, and after an answer, before its conversation is opened again.
 */
const LATER = 60_000;

/** A user of whom the accountants want something for the tax return. */
const begin = async () => {
  // Starting on the question form leaves the message centre unopened, so a test can still prepare
  // questions or failures before the first load.
  const app = await openScreen('CPACenter', { screen: 'CpaCenterAskCpa' }, { below: null });
  const { session, settled, container } = app;
  const selectYear = async (year: number) => {
    act(() => void dispatch(setCurrentYear(year)));
    await settled();
  };
  // The questions below are booked for the previous year, and the centre shows only those of the
  // selected one.
  await selectYear(APP_PREV_YEAR);
  // The text follows the narrower type where there is one: 'TAX_FILING' with 'WRONG_DOC' gives
  // "About WRONG_DOC". The status is UNREAD unless a test says otherwise, which counts as open.
  const ask = async (type: string, sub_type?: string, status = 'UNREAD') => {
    const body = { query: `About ${sub_type ?? type}`, app_year: APP_PREV_YEAR, type };
    const { data } = await session.send<number>('POST', '/cpa_question/', {
      ...body,
      sub_type,
      status,
    });
    return data;
  };
  // Read from the session and not from the store, so that an expectation shows what has really
  // arrived there.
  const questions = () => session.get<CpaQuery[]>('/cpa_question/list_questions/');
  return {
    ...app,
    ask,
    selectYear,
    goBack: () => app.press('Back'),
    open: async (
      name: 'CpaMessageCenter' | 'CpaCenterQueries' | 'CpaCenterResponse',
      params = {},
    ) => {
      // The cast is needed because name and params vary independently here, which the typed routes
      // do not accept.
      act(() => container.navigate('CPACenter', { screen: name, params } as never));
      await settled();
    },
    questionOf: async (id: number) => (await questions()).find((one) => one.id === id)!,
    messagesOf: (id: number) =>
      session.get<CpaMessage[]>(`/cpa_question/get_conversation_v2/?cpa_question_id=${id}`),
    /** The accountants doubt a document that was uploaded. */
    doubtDocument: async () => {
      await session.send('POST', '/../website/webapp/doc-upload/user-dashboard', {
        names: [DOCUMENT],
      });
      session.pass(LATER);
      // The upload does not return the question it causes, so it is found by its sub_type. Without
      // one, reading the id throws and the test ends here.
      return (await questions()).find(({ sub_type }) => sub_type === 'INFO_MISMATCH')!.id!;
    },
  };
};

test('the centre shows what accountants need, by year, and leads to each kind of question', async () => {
  const { ask, open, press, goBack, selectYear } = await begin();
  await ask('TAX_FILING', 'WRONG_DOC');
  // A resolved question still gives its type a row, but adds nothing to the count of open ones,
  // which stays at 1 for Tax filing below.
  await ask('GENERAL', 'GENERAL', 'RESOLVED');
  // Nothing was asked about the current year, so the list is empty while the hint points to the
  // other year.
  await selectYear(APP_CURR_YEAR);
  await open('CpaMessageCenter');
  screen.getByText('No CPA queries found!');
  screen.getByText(`Select ${APP_PREV_YEAR} above to address CPA messages about your tax filing.`);
  await press(/change the tax year/);
  await press(new RegExp(`^${APP_PREV_YEAR}`), 'radio');
  await press('Save');
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  expect(screen.queryByText(/above to address/)).toBeNull();
  screen.getByText('Valid document needed');
  screen.getByText('Resolve your 1 CPA conversation');
  await press(/^General/);
  screen.getByText('CPA questions');
  await goBack();
  await press('Upload now');
  screen.getByText('Invalid document');
  await goBack();
  await press(/^Tax filing/);
  screen.getByText('Address the items below so our CPA can file your taxes');
});

test('a return to be reviewed opens in the filing that is open already', async () => {
  const { ask, open, press, container, settled, routes } = await begin();
  await ask('TAX_FILING', 'TAX_RETURN_REVIEW');
  // Puts the filing between two centres, so that the review has an open filing to return to.
  // Pressing the button must drop the upper centre and not stack a second filing.
  act(() => container.navigate('FileTaxReturn'));
  await settled();
  await open('CpaMessageCenter');
  expect(routes()).toEqual(['CPACenter', 'FileTaxReturn', 'CPACenter']);
  await press('Review now');
  expect(routes()).toEqual(['CPACenter', 'FileTaxReturn']);
});

test('a centre that cannot be loaded says so; one that was loaded stays', async () => {
  const { ask, open, press, goBack, failing, routes } = await begin();
  await ask('TAX_FILING', 'WRONG_DOC');
  failing.add('/onboarding_session/');
  const pressBackKey = () => fireEvent(screen.getByText('An Error Occurred'), 'requestClose');
  // Each round opens a new centre that has not loaded anything yet, so the error shows both times;
  // the back key must lead out just as the button does.
  for (const leave of [() => press('Go Back'), pressBackKey]) {
    await open('CpaMessageCenter');
    await leave();
    expect(routes()).toEqual(['CPACenter']);
    expect(screen.queryByText('An Error Occurred')).toBeNull();
  }
  failing.clear();
  await open('CpaMessageCenter');
  // Another screen on top makes the later way back a new visit, which loads again. This time the
  // load fails after an earlier success, so the cards stay and only a notice appears.
  await press(/^Tax filing/);
  failing.add('list_questions');
  await goBack();
  screen.getByText('Your CPA messages could not be updated. Please try again.');
  screen.getByText('Valid document needed');
});

test('opening an item of the list marks it as seen', async () => {
  const { ask, open, press, goBack, questionOf } = await begin();
  const id = await ask('TAX_FILING', 'ADDITIONAL_DOC');
  await ask('TAX_FILING', 'DOC_NOT_CLEAR', 'RESOLVED');
  await open('CpaCenterQueries', { type: 'TAX_FILING' });
  screen.getByText('High-quality document needed');
  await press(/Additional documents needed/);
  screen.getByText('Add additional documents');
  // Pressing the item changed the status from UNREAD; the expectation reads it from the session
  // before the list is visited again.
  expect((await questionOf(id)).status).toBe('PENDING_ACTION');
  await goBack();
  screen.getByText('PENDING ACTION');
});

test('an answer that fails stays in its field; one that arrives closes it', async () => {
  // The sending that fails below leaves a report of this name, which the test has to announce.
  expectReports('PosCPAMessage');
  const { ask, open, press, failing, questionOf, messagesOf } = await begin();
  const id = await ask('TAX_FILING', 'GENERAL');
  await open('CpaCenterResponse', { question_id: id });
  await press('Type your response');
  // Looked up at each use, because the field is closed and opened again in between.
  const field = () => screen.getByLabelText('Write a follow-up question...');
  fireEvent.changeText(field(), 'Here it is');
  failing.add('save_message');
  await press('Submit');
  screen.getByText('Your message could not be sent. Please try again.');
  expect(field().props.value).toBe('Here it is');
  // The conversation was opened directly and not by its card, so nothing marked it as seen, and
  // the failed answer must not move the status either.
  expect((await questionOf(id)).status).toBe('UNREAD');
  failing.clear();
  // The new button has no press behind it.
  await press('Cancel');
  await press('Type your response');
  fireEvent.changeText(field(), 'Here it is now');
  await press('Submit');
  expect((await messagesOf(id)).at(-1)?.message).toBe('Here it is now');
  expect((await questionOf(id)).status).toBe('AWAITING_RESPONSE');
  screen.getByText('Here it is now');
  screen.getByRole('button', { name: 'Type your response' });
});

test('whose document is right can be said until the answer has arrived', async () => {
  expectReports('PosCPAMessage');
  const { open, press, failing, doubtDocument, pass, goBack } = await begin();
  const id = await doubtDocument();
  await open('CpaCenterResponse', { id });
  screen.getByText(`Compare the following with your ${DOCUMENT}:`);
  failing.add('save_message');
  await press(/^My document is correct/);
  // A choice that could not be sent must not be remembered as made, or the question would not come
  // up again at the next visit.
  expect(getState().total.infoMismatchCTAShownIdsList.INFO).toEqual([]);
  failing.clear();
  await goBack();
  await open('CpaCenterResponse', { id });
  await press(/^My document is correct/);
  expect(screen.queryByText('Let’s get it right:')).toBeNull();
  pass(LATER);
  await goBack();
  await open('CpaCenterResponse', { id });
  expect(screen.queryByRole('button', { name: 'Respond to CPA' })).toBeNull();
});

test('who keeps the own answers uploads another document, and is not asked again', async () => {
  const { open, press, doubtDocument, messagesOf } = await begin();
  const id = await doubtDocument();
  await open('CpaCenterResponse', { id });
  // Kept for comparison at the end: saying that the own info is correct sends no message, it only
  // changes what the screen offers.
  const before = await messagesOf(id);
  await press(/^My info is correct/);
  await press('Close');
  expect(screen.queryByText('Let’s get it right:')).toBeNull();
  screen.getByRole('button', { name: 'Upload documents' });
  expect(await messagesOf(id)).toEqual(before);
});

test('a document is downloaded from a safe address only', async () => {
  const { open, press, goBack, doubtDocument, answeredByPage } = await begin();
  const id = await doubtDocument();
  await open('CpaCenterResponse', { id });
  await press('Download document');
  // The spaces of the file name have to be encoded, so "all my" appears as all%20my.
  expect(openLink).toHaveBeenCalledWith(
    expect.stringMatching(/^http.*\/website\/documents\/all%20my/),
  );
  // The first download has already been counted; without clearing, the last expectation would fail
  // because of it.
  jest.mocked(openLink).mockClear();
  answeredByPage.add('/tax_docs/document/');
  await goBack();
  await open('CpaCenterResponse', { id });
  await press('Download document');
  screen.getByText('The document could not be opened. Please try again.');
  expect(openLink).not.toHaveBeenCalled();
});

test('a resolved question about the return can be opened again', async () => {
  const { ask, open, press, questionOf } = await begin();
  const id = await ask('TAX_FILING', 'TAX_RETURN_REVIEW', 'RESOLVED');
  await open('CpaCenterResponse', { id });
  await press('Reopen');
  // Both fields matter: is_reopened keeps the review from coming back as an action card, whatever
  // the status says.
  expect(await questionOf(id)).toMatchObject({ status: 'AWAITING_RESPONSE', is_reopened: true });
  screen.getByRole('button', { name: 'Need CPA help?' });
});
