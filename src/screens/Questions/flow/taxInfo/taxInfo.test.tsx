/*
 * Checks how the tax questions behave when saving fails and is tried again. The screens run
 * against the real store and a backend called within the process, whose answers a test can turn
 * into errors through state.isFailing. The open function signs in, picks the question to start
 * from, renders the stack and only then delivers the tax profile. The levels machine is replaced
 * by a mock send, so leaving the questions shows up as a recorded NEXT.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import { setCurrentYear } from '@/services/actions/session';
import { talkTo } from '@/services/api/testing';
import { verifyOtp } from '@/services/api/users';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { goToTaxInfoQuestionByQID } from '@/store/slices/user/taxInfoRTOnboardingQuestions';
import { setAllYearsTaxProfileDetailsToStore } from '@/taxProfile/backendActions';
import { KNOWN_USER } from '../../../../../backend/scenarios';
import { startBackend } from '../../../../../backend/testing';
import { TaxInfoQuestionsStack } from './TaxInfoQuestionsStack';

const { dispatch, getState } = store;
const Stack = createStackNavigator();

const settle = async () => {
  // Work that follows from other work needs several turns, each with a real setImmediate and then
  // the timers already due. The clock itself does not advance.
  for (let turn = 0; turn < 6; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(0);
    });
  }
};

/**
 * The answers are keyed by question id and are given to both tax years alike.
 */
const open = async (questionId: number, answers: Record<number, { answer: unknown }> = {}) => {
  await persistor.restored;
  dispatch({ type: USER_LOGOUT });
  const { app } = startBackend({ scenario: 'onboarding', speed: 1 });
  // An object rather than a plain boolean, so that a test can flip it after open has returned; the
  // flag is read anew at each request.
  const state = { isFailing: false };
  talkTo({
    request: async (path, init) =>
      state.isFailing ? Response.json({}, { status: 500 }) : app.request(path, init),
  });
  // Signing in comes before rendering, so that the token is stored by the time the screens send
  // requests.
  const { headers } = await verifyOtp({ to: KNOWN_USER, otp: '123456', new_user: true });
  await setAuthToken(headers.authorization);
  // The tests start in the previous year, which makes a switch to the current one visible.
  dispatch(setCurrentYear(APP_PREV_YEAR) as never);
  dispatch(goToTaxInfoQuestionByQID(questionId));
  const send = jest.fn();
  // Only the send function in second place matters to these tests; the empty objects merely fill
  // the other places.
  const value = { levelsMachine: [{}, send, {}] } as unknown as LevelsMachineContextValue;
  render(
    <Provider store={store as never}>
      <LevelsMachineContext.Provider value={value}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="TaxInfoQuestions" component={TaxInfoQuestionsStack} />
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  await settle();
  // The profile arrives only after the screen has opened.
  const details = { [APP_PREV_YEAR]: answers, [APP_CURR_YEAR]: answers };
  act(() => void dispatch(setAllYearsTaxProfileDetailsToStore(details)));
  await settle();
  return { state, send };
};

const press = async (role: 'button' | 'radio' | 'checkbox', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
  // A button takes the next press only a moment later.
  await act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
  await settle();
};

beforeEach(() => {
  // The helper settle relies on a real setImmediate, so it is exempt from the fake timers.
  jest.useFakeTimers({ now: Date.parse('2026-06-15T12:00:00Z'), doNotFake: ['setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('a failed save of the last question can be repeated', async () => {
  const { state, send } = await open(Q.INCOME_SOURCES, {
    [Q.WORK_TYPE]: { answer: ['Self employed'] },
  });
  // No income source was saved: the tick comes from the work type "Self employed" in the profile.
  expect(screen.getByRole('checkbox', { name: 'Freelancing' })).toBeChecked();
  await press('checkbox', 'Other');
  state.isFailing = true;
  await press('button', 'Next');
  expect(send).not.toHaveBeenCalled();
  // After the failed save the profile holds an empty answer, not the ticked options.
  expect(getState().taxProfile[APP_PREV_YEAR].details[Q.INCOME_SOURCES]?.answer).toEqual([]);

  state.isFailing = false;
  // Closing the error and pressing Next again is enough, without ticking anything a second time.
  await press('button', 'Go back');
  await press('button', 'Next');
  // Comparing all calls proves that NEXT was sent once over both attempts.
  expect(send.mock.calls).toEqual([['NEXT']]);
  // The option labelled "Other" is stored as "Income from other sources". The check reads the
  // current year, though the questions were opened in the previous one.
  expect(getState().taxProfile[APP_CURR_YEAR].details[Q.INCOME_SOURCES]?.answer).toEqual([
    'Freelancing',
    'Income from other sources',
  ]);
});

test('a return that is not filed asks for the extension, and only then switches the year', async () => {
  const { state, send } = await open(Q.FILED_TAXES);
  await press('radio', 'Not filed');
  // "Not filed" alone is not a full answer: Next stays disabled until the extension is answered
  // too.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('radio', 'Yes');
  await press('radio', 'Filed');
  state.isFailing = true;
  await press('button', 'Next');
  // The year may change only after a successful save, so the failed attempt must leave it as it
  // was.
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  state.isFailing = false;
  await press('button', 'Go back');
  await press('button', 'Next');
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  expect(send.mock.calls).toEqual([['NEXT']]);
});
