import { CommonActions, type NavigationState } from '@react-navigation/native';

import { getQuestionIdFromMachineState } from '@/constants/taxProfileVocabulary';
import { addBreadcrumb } from '@/platform/crashReporting';
import { goToOnboardingQuestionByQID } from '@/store/slices/initialOnboardingQuestions';
import { goToTaxInfoQuestionByQID } from '@/store/slices/taxInfoRTOnboardingQuestions';
import type { Action, Dispatch } from '@/store/storeRef';

import { FINAL_LEVELS, NAVIGATION_RESET_LEVELS, QUESTION_ID_ROUTE_MAP } from './routing';
import type { FlowEvent, LevelsState, LevelsStateValue } from './types';

type NavigationContainer = {
  getRootState: () => NavigationState | undefined;
  dispatch: (action: CommonActions.Action) => void;
};
/** An empty record until the navigation container is ready. */
export type NavigationHandle = NavigationContainer | Record<string, never>;

const isReady = (handle: NavigationHandle | null | undefined): handle is NavigationContainer =>
  typeof handle?.dispatch === 'function';

const paramsFrom = ({ merge, ...fields }: FlowEvent): Record<string, unknown> => {
  if (fields.type.startsWith('xstate.error.')) {
    const { error } = fields;
    // Navigation state has to stay plain data.
    return error instanceof Error ? { name: error.name, message: error.message } : { error };
  }
  return fields.type.startsWith('xstate.') ? { type: fields.type } : fields;
};

const childRoutes: Readonly<Record<string, string | undefined>> = {
  LoginComp: 'Login',
  PlaidComp: 'PlaidLink',
};

const entryOf = (value: LevelsStateValue): [parent: string, child?: LevelsStateValue] =>
  typeof value === 'string' ? [value] : Object.entries(value)[0];

type Destination = {
  route: string;
  /** What a question stack needs to show one of its own screens. */
  inner?: { screen?: string; name?: string };
  /** Makes the question current before it shows. */
  question?: Action;
};

const destinationOf = (value: LevelsStateValue): Destination | null => {
  const [state, child] = entryOf(value);
  if (child === undefined) {
    // These only wait for a service; the screen that led here stays.
    if (state.includes('Placeholder')) return null;
    return { route: state === 'SendToCpa' ? 'SendDeductionToCpa' : state };
  }

  const [childName, question] = entryOf(child);
  switch (state) {
    case 'OnboardingQuestions':
    case 'PostSignUpQuestions': {
      if (childName === 'W2LessSuited') return { route: state, inner: { screen: childName } };
      const id = getQuestionIdFromMachineState(childName);
      return {
        route: state,
        inner: { screen: QUESTION_ID_ROUTE_MAP[id] },
        question: goToOnboardingQuestionByQID(id),
      };
    }
    case 'TaxInfoQuestions': {
      const id = getQuestionIdFromMachineState(String(question ?? childName));
      return {
        route: state,
        inner: question ? { name: childName } : { screen: QUESTION_ID_ROUTE_MAP[id] },
        question: goToTaxInfoQuestionByQID(id),
      };
    }
    default:
      return { route: childRoutes[childName] ?? childName };
  }
};

let shownStep: string | undefined;

/** The route of the step at which the machine stands, whatever lies above it. */
export const currentStep = () => shownStep;

/** Whether the machine has led to this route, or to the end, after which screens lead on themselves. */
export const isReachedStep = (route: string) =>
  route === shownStep || (shownStep !== undefined && FINAL_LEVELS.includes(shownStep));

/** The listener of the machine: turns the state it has entered into one step of the navigator. */
export const updateNavigation = (
  navigationRef: NavigationHandle | null | undefined,
  dispatch: Dispatch,
  { value, event, history }: LevelsState,
  initialURLPromiseResolve?: () => void,
  initialNavigationPath?: string,
): void => {
  const destination = destinationOf(value);
  if (destination) shownStep = destination.route;
  if (!isReady(navigationRef)) return;
  // A screen may have moved the machine before the container was ready, so any first state will do.
  initialURLPromiseResolve?.();

  addBreadcrumb({
    category: 'state-machine',
    level: 'debug',
    message: 'The state of the levels machine changed',
    data: { history, current: value, event: event.type },
  });

  const root = navigationRef.getRootState();
  const params = paramsFrom(event);
  // Without a target, a nested navigator that knows a route of the same name would take the action.
  const run = (action: CommonActions.Action) =>
    navigationRef.dispatch({ ...action, target: root?.key });

  const reset = NAVIGATION_RESET_LEVELS.find(({ machineState }) => machineState === value);
  if (reset && reset.navigationPath !== initialNavigationPath) {
    const name = reset.navigationPath;
    if (root?.routes[root.index].name !== name) {
      run(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
    }
    return;
  }

  if (!destination) return;
  const { route, inner, question } = destination;
  const { merge, key } = event;
  if (question) dispatch(question);
  run(
    inner
      ? CommonActions.navigate(route, { ...inner, key, params, merge, pop: true }, { pop: true })
      : CommonActions.navigate(route, params, { merge, pop: true }),
  );
};
