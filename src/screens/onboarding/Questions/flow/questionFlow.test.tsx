/*
 * Runs the question flows before and after the sign-up against the real store, with fake timers
 * and requests that a test can fail or hold back. open() prepares the session and the stored
 * answers before it renders the two stacks, then returns the means to send flow events and read
 * the current route. press, pressHardwareBack and send wait long enough afterwards for the
 * animations to end, so a test can check the route straight away. The tests look at kept answers,
 * failed and late saves, the hidden sheet and the place of the counter.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CONNECT_STATEMENT_BUCKET_ID, PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { renderLevels } from '@/flows/levels/testing';
import type { FlowEventName } from '@/flows/levels/types';
import { savePreSignUpAnswerById } from '@/flows/questions/preSignUpAnswers';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { SET_CONNECT_STATEMENT_BUCKET_ID, SET_PRE_SIGNUP_BUCKET_ID } from '@/store/actionTypes';
import { setAllYearsTaxProfileDetailsToStore } from '@/taxProfile/backendActions';
import { OnboardingQuestionsStack } from './OnboardingQuestionsStack';
import { PostSignUpQuestionsStack } from './PostSignUpQuestionsStack';

const { dispatch, getState } = store;

/**
 * The time passes in four parts, with a real setImmediate before each one. Promises that settle in
 * between can so start new timers that a later part still runs: wait(1200) advances the clock four
 * times by 300.
 */
const wait = async (ms: number) => {
  for (let turn = 0; turn < 4; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(ms / 4);
    });
  }
};

/**
 * The bucket and the answers go into the store before the render, so the flow sees them from its
 * first step. The answered ids share one text, which serves where it matters that a question has
 * an answer and not which one.
 */
const open = async (start: string, answered: number[] = [], connectStatementBucketId?: number) => {
  const { failing, hold, release } = await startSession({ speed: 1 });
  dispatch({ type: SET_PRE_SIGNUP_BUCKET_ID, bucketId: PRE_SIGNUP_BUCKETS.ONB_REVAMP });
  if (connectStatementBucketId)
    dispatch({ type: SET_CONNECT_STATEMENT_BUCKET_ID, connectStatementBucketId });
  for (const id of answered) dispatch(savePreSignUpAnswerById(id, ['Self employed']));
  const { service, route } = renderLevels({
    start,
    screens: {
      OnboardingQuestions: OnboardingQuestionsStack,
      PostSignUpQuestions: PostSignUpQuestionsStack,
    },
    others: ['Welcome', 'EnterName', 'FantasticWork', 'PostSignUpFantasticWork'],
  });
  await wait(100);
  // The wait of 1200 ms leaves ample time for a sheet, which takes 500.
  const send = async (event: FlowEventName) => {
    act(() => service.send(event));
    await wait(1200);
  };
  // A function and not a value, because the route changes during a test and has to be read at the
  // time of the check.
  return { failing, hold, release, send, where: () => route()?.name };
};

const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(1200);
};
const pressHardwareBack = async () => {
  // The void makes the callback return undefined, so act stays synchronous whatever runHandlers
  // returns.
  act(() => void runHandlers());
  await wait(1200);
};
/** How far the counter has moved from its place. */
const counterOffset = () => {
  // Climbs from the label to the nearest ancestor whose animated style has an opacity. The boxes
  // of the counter are animated as well, but with a scale alone, so the climb passes them by.
  // Hidden elements are included so that the label is found while the counter is out of sight.
  let part = screen.getByText('DEDUCTION', { includeHiddenElements: true }).parent;
  while (part && part.props.jestAnimatedStyle?.value.opacity === undefined) part = part.parent;
  return part?.props.jestAnimatedStyle.value.transform[0].translateY;
};
/**
 * Reads what is stored and not what is drawn; a question without an entry gives undefined.
 */
const answerTo = (id: number) => getState().preSignUpQuestions[id]?.answer;

beforeEach(() => {
  // setImmediate has to stay real: wait() awaits it before it advances the clock, so a fake one
  // would leave it hanging. The fixed date keeps the tests independent of the day they run on.
  jest.useFakeTimers({ now: Date.parse('2026-06-15T12:00:00Z'), doNotFake: ['setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('a newcomer answers, goes back by the key and finds the answers kept', async () => {
  const { send, where } = await open('Welcome');
  await send('NEXT');
  expect(where()).toBe('IntentQuestion');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('checkbox', 'Finding every deduction');
  await press('button', 'Next');
  await press('checkbox', /^Salaried employee/);
  await press('button', 'Next');
  expect(where()).toBe('W2LessSuited');
  await pressHardwareBack();
  expect(where()).toBe('QuestionNewWorkType');
  await press('checkbox', /^Self-employed/);
  await press('button', 'Next');
  expect(where()).toBe('WorkFromHome');
  await press('radio', 'Yes');
  // "Yes" has been pressed but not confirmed with Next, and the check below still finds it in the
  // store: a press alone saves the answer.
  await pressHardwareBack();
  expect(where()).toBe('QuestionNewWorkType');
  expect(answerTo(Q.WFH)).toBe('Yes');
  expect(answerTo(Q.WORK_TYPE)).toEqual(['Salaried employee', 'Self employed']);
  await press('button', 'Next');
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  expect(getState().initialOnboardingQuestions.deductionCategoriesCount).toBeGreaterThan(30);
});

test('the sheet of a question left at once does not open behind the next screen', async () => {
  const { send, where } = await open('Welcome');
  // Stored here and not through open(), which gives its ids the text 'Self employed'. This answer
  // makes Next usable at once on the work type question and leads to W2LessSuited.
  dispatch(savePreSignUpAnswerById(Q.WORK_TYPE, ['Salaried employee']));
  await send('NEXT');
  await press('checkbox', 'Finding every deduction');
  // Pressed directly, since press() would wait 1200 ms and the sheet would have opened by then.
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  // Before the sheet opens, but late enough for the button to take a second press.
  await wait(600);
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await wait(1200);
  expect(where()).toBe('W2LessSuited');
  // The question left behind is still mounted, so its text can be found, but some ancestor must
  // have display 'none'. If there is none, the climb ends in null and the test fails.
  const options = screen.getByText(/^Self-employed/, { includeHiddenElements: true });
  let part = options.parent;
  while (part && StyleSheet.flatten(part.props.style)?.display !== 'none') part = part.parent;
  expect(part).not.toBeNull();
});

test('after the sign-up a failed save keeps the question and its answer', async () => {
  expectReports('PostSignUpQuestionSaveError');
  const { failing, send, where } = await open('EnterName');
  await send('ENTER_NAME_SUCCESS');
  expect(where()).toBe('QuestionNewWorkType');
  await press('checkbox', /^Self-employed/);
  // Failing from here on, after the flow has started, so that the save behind Next is what goes
  // wrong.
  failing.add('/api/');
  await press('button', 'Next');
  expect(where()).toBe('QuestionNewWorkType');
  failing.clear();
  await press('button', 'Go Back');
  await press('button', 'Next');
  expect(where()).toBe('WorkFromHome');
});

test('who goes back while an answer is saved is not led on, and the counter returns from its hiding place', async () => {
  // These answers leave working from home, travel and profession open, and the test walks through
  // them in that order.
  const answered = [Q.INTENT, Q.WORK_TYPE, Q.MEALS, Q.ANNUAL_INCOME_RANGE];
  const { hold, release, send, where } = await open('EnterName', answered);
  await send('ENTER_NAME_SUCCESS');
  await press('radio', 'Yes');
  await press('button', 'Next');
  expect(where()).toBe('BusinessTravel');
  await press('checkbox', /^Flights/);
  // The travel save hangs while the person goes back and presses Next again on WorkFromHome. After
  // the release the route is BusinessTravel, where the second save leads; had the first one led
  // on, it would be QuestionProfession.
  hold('/save_tax_profile');
  await press('button', 'Next');
  await pressHardwareBack();
  expect(where()).toBe('WorkFromHome');
  // Both saves are on their way, and only the second is one that the person waits for.
  await press('button', 'Next');
  release();
  await wait(1200);
  expect(where()).toBe('BusinessTravel');
  await press('button', 'Next');
  expect(where()).toBe('QuestionProfession');
  // The counter sits 90 points higher on the profession question and must be back at 0 once travel
  // is in front again.
  expect(counterOffset()).toBe(-90);
  await pressHardwareBack();
  expect(where()).toBe('BusinessTravel');
  expect(counterOffset()).toBe(0);
});

test('the intent is one of the steps wherever it is asked', async () => {
  // Without this bucket the same start with no answers leads to QuestionNewWorkType, as the test
  // of the failed save shows.
  const bucket = CONNECT_STATEMENT_BUCKET_ID.SIGN_UP_AS_FIRST_SCREEN;
  const { send, where } = await open('EnterName', [], bucket);
  await send('ENTER_NAME_SUCCESS');
  expect(where()).toBe('IntentQuestion');
  const steps = screen.getByLabelText('Steps').props;
  expect(steps).toMatchObject({ 'aria-valuenow': 1, 'aria-valuemax': 7 });
});

test('answers that arrive after a restart count as given, and going back keeps them', async () => {
  const { send, where } = await open('EnterName', [Q.INTENT, Q.WORK_TYPE]);
  await send('ENTER_NAME_SUCCESS');
  expect(where()).toBe('WorkFromHome');
  // Both years get the same answers. They reach the store while WorkFromHome is already open, so
  // the radio has to become checked without a press.
  const answers = { [Q.WFH]: { answer: 'Yes' }, [Q.TRAVEL]: { answer: ['Flights'] } };
  const details = { [APP_PREV_YEAR]: answers, [APP_CURR_YEAR]: answers };
  act(() => void dispatch(setAllYearsTaxProfileDetailsToStore(details)));
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  expect(getState().initialOnboardingQuestions.deductionCategoriesCount).toBeGreaterThan(0);
  await press('button', 'Next');
  expect(where()).toBe('BusinessTravel');
  await pressHardwareBack();
  expect(where()).toBe('WorkFromHome');
  expect(getState().taxProfile[APP_PREV_YEAR].details).toMatchObject(answers);
});
