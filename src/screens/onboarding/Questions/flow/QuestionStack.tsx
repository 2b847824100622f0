import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { useState } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { QUESTION_ID_ROUTE_MAP } from '@/flows/levels/routing';
import { moving } from '@/kit/navigation/motion';
import type { AnyScreen } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { UXCamScreenTrack } from '@/services/analytics/sessionRecording';
import { OnboardingQuestionsContext } from './context';
import { OnboardingRevampContainer } from './OnboardingRevampContainer';
import type { OnboardingQuestionFlowValue } from './types';

export type QuestionRoute = {
  name: string;
  component: AnyScreen;
  screenOpen: string;
  /** Tags the session recording with the route. */
  isTagged?: boolean;
};

const Routes = APP_ROUTE_NAMES.OnboardingQuestions;
const Stack = createStackNavigator();

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  // The container moves the questions itself.
  animation: 'none',
  cardStyle: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
};
const slides = moving({
  animation: 'slide_from_right',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
});

type Props = { value: OnboardingQuestionFlowValue; routes: readonly QuestionRoute[] };

/** The questions of a flow, each a screen of its own, inside their common frame. */
export const QuestionStack = ({ value, routes }: Props) => {
  const [initialRouteName] = useState(
    () => value.initialRouteNameForStack ?? QUESTION_ID_ROUTE_MAP[value.currentQuestionId],
  );
  const isSliding = (name: string) =>
    name === Routes.W2LessSuited || (name === Routes.WorkFromHome && value.isOnlyW2);
  return (
    <OnboardingQuestionsContext.Provider value={value}>
      <OnboardingRevampContainer contextValue={value}>
        <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
          {routes.map(({ name, component, screenOpen, isTagged }) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              options={isSliding(name) ? slides : undefined}
              listeners={{
                focus: () => {
                  trackScreenOpen(screenOpen);
                  if (isTagged) UXCamScreenTrack(name);
                },
              }}
            />
          ))}
        </Stack.Navigator>
      </OnboardingRevampContainer>
    </OnboardingQuestionsContext.Provider>
  );
};
