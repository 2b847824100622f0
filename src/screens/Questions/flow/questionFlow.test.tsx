import 'react-native-gesture-handler/jestSetup';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import { allBucketIdSelectors, experimentConfigGenerator } from '@/flows/levels/machine';
import { type NavigationHandle, updateNavigation } from '@/flows/levels/navigation';
import { createLevelsService } from '@/flows/levels/service';
import { talkTo } from '@/services/api/testing';
import { verifyOtp } from '@/services/api/users';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { SET_PRE_SIGNUP_BUCKET_ID, USER_LOGOUT } from '@/store/actionTypes';
import { KNOWN_USER } from '../../../../backend/scenarios';
import { startBackend } from '../../../../backend/testing';
import { OnboardingQuestionsStack } from './OnboardingQuestionsStack';
import { PostSignUpQuestionsStack } from './PostSignUpQuestionsStack';

jest.mock('@/platform/animation', () => ({ Animation: () => null }));
jest.mock('@gorhom/bottom-sheet', () => require('@/common/BottomSheet/kitForTests'));
const mockBackHandlers: (() => boolean)[] = [];
jest.mock('@/platform/hardwareBack', () => ({
  ...jest.requireActual('@/platform/hardwareBack'),
  onHardwareBack: (handler: () => boolean) => {
    mockBackHandlers.push(handler);
    return () => void mockBackHandlers.splice(mockBackHandlers.indexOf(handler), 1);
  },
}));

const { dispatch, getState } = store;
const Stack = createStackNavigator();
const Other = ({ route }: { route: { name: string } }) => <Text>{`On ${route.name}`}</Text>;

const wait = async (ms: number) => {
  for (let turn = 0; turn < 4; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(ms / 4);
    });
  }
};

const open = async (start: string) => {
  await persistor.restored;
  dispatch({ type: USER_LOGOUT });
  dispatch({ type: SET_PRE_SIGNUP_BUCKET_ID, bucketId: PRE_SIGNUP_BUCKETS.ONB_REVAMP });
  const { app } = startBackend({ scenario: 'onboarding', speed: 1 });
  const state = { isFailing: false };
  talkTo({
    request: async (path, init) =>
      state.isFailing ? Response.json({}, { status: 500 }) : app.request(path, init),
  });
  const { headers } = await verifyOtp({ to: KNOWN_USER, otp: '123456', new_user: true });
  await setAuthToken(headers.authorization);
  const service = createLevelsService(
    (machineState) => experimentConfigGenerator(allBucketIdSelectors(getState()), machineState),
    start,
  );
  service.start();
  const value = {
    levelsMachine: [service.getState(), service.send, service],
  } as unknown as LevelsMachineContextValue;
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store as never}>
      <LevelsMachineContext.Provider value={value}>
        <NavigationContainer ref={container}>
          <Stack.Navigator initialRouteName={start} screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="OnboardingQuestions" component={OnboardingQuestionsStack} />
            <Stack.Screen name="PostSignUpQuestions" component={PostSignUpQuestionsStack} />
            {['Welcome', 'EnterName', 'FantasticWork', 'PostSignUpFantasticWork'].map((name) => (
              <Stack.Screen key={name} name={name} component={Other} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  act(() => {
    service.subscribe((levelsState) =>
      updateNavigation(container as unknown as NavigationHandle, dispatch, levelsState),
    );
  });
  await wait(100);
  const send = async (event: string) => {
    act(() => service.send(event));
    await wait(1200);
  };
  return { state, send, where: () => container.getCurrentRoute()?.name };
};

const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(1200);
};
const pressHardwareBack = async () => {
  act(() => void [...mockBackHandlers].reverse().some((handler) => handler()));
  await wait(1200);
};
const answerTo = (id: number) => getState().preSignUpQuestions[id]?.answer;

beforeEach(() => {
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
  await pressHardwareBack();
  expect(where()).toBe('QuestionNewWorkType');
  expect(answerTo(Q.WFH)).toBe('Yes');
  expect(answerTo(Q.WORK_TYPE)).toEqual(['Salaried employee', 'Self employed']);
  await press('button', 'Next');
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  expect(getState().initialOnboardingQuestions.deductionCategoriesCount).toBeGreaterThan(30);
});

test('after the sign-up a failed save keeps the question and its answer', async () => {
  const { state, send, where } = await open('EnterName');
  await send('ENTER_NAME_SUCCESS');
  expect(where()).toBe('QuestionNewWorkType');
  await press('checkbox', /^Self-employed/);
  state.isFailing = true;
  await press('button', 'Next');
  expect(where()).toBe('QuestionNewWorkType');
  state.isFailing = false;
  await press('button', 'Go Back');
  await press('button', 'Next');
  expect(where()).toBe('WorkFromHome');
});
