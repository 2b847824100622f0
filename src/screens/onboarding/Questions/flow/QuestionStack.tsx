/*
 * Builds the navigator for a list of question routes and provides the flow's value to the screens
 * and to the frame around them. Most cards change without moving, because the frame moves pictures
 * and sheets itself; a few slide in as whole cards. The same duration constant times the card
 * transitions and the frame's moves, so the two keep in step.
 */
import { DarkTheme, ThemeProvider } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { QUESTION_ID_ROUTE_MAP } from '@/flows/levels/routing';
import { moving } from '@/kit/navigation/motion';
import type { AnyScreen } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { UXCamScreenTrack } from '@/services/analytics/sessionRecording';
import { OnboardingQuestionsContext } from './context';
import { BOTTOM_SHEET_ANIMATION_DURATION } from './motion';
import { OnboardingRevampContainer } from './OnboardingRevampContainer';
import type { OnboardingQuestionFlowValue } from './types';

export type QuestionRoute = {
  name: string;
  component: AnyScreen;
  /**
   * The name reported each time the screen gets the focus, which includes coming back to it.
   */
  screenOpen: string;
  /** Tags the session recording with the route. */
  isTagged?: boolean;
};

const Routes = APP_ROUTE_NAMES.OnboardingQuestions;
const Stack = createStackNavigator();

/**
 * Gives the navigator the frame's own background, since most cards are transparent and let it show
 * through.
 */
const theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: themeColor.onbRevampBgColor },
};
/**
 * With an empty card style nothing is seen to move, but the transition still lasts this long,
 * which is the time the frame waits before it brings in the next picture.
 */
const whileMoving = {
  animation: 'timing',
  config: { duration: BOTTOM_SHEET_ANIMATION_DURATION },
} as const;
// The container moves the questions itself. Meanwhile both are drawn, one over the other.
const screenOptions = moving({
  headerShown: false,
  gestureEnabled: false,
  animation: 'fade',
  cardStyleInterpolator: () => ({}),
  cardOverlayEnabled: false,
  transitionSpec: { open: whileMoving, close: whileMoving },
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
});
/**
 * These cards need a background of their own, or the question below would show through as they
 * slide over it.
 */
const slides = moving({
  cardStyle: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  animation: 'slide_from_right',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
});

type Props = { value: OnboardingQuestionFlowValue; routes: readonly QuestionRoute[] };

/** The questions of a flow, each a screen of its own, inside their common frame. */
export const QuestionStack = ({ value, routes }: Props) => {
  // Worked out once, on mounting. `currentQuestionId` changes as the user goes on, but the start
  // of the stack must not change with it.
  const [initialRouteName] = useState(
    () => value.initialRouteNameForStack ?? QUESTION_ID_ROUTE_MAP[value.currentQuestionId],
  );
  // The work-from-home question slides only for someone with nothing but W2 income; for others it
  // changes in place like the rest.
  const isSliding = (name: string) =>
    name === Routes.W2LessSuited || (name === Routes.WorkFromHome && value.isOnlyW2);
  return (
    <OnboardingQuestionsContext.Provider value={value}>
      <OnboardingRevampContainer contextValue={value}>
        <ThemeProvider value={theme}>
          <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
            {routes.map(({ name, component, screenOpen, isTagged }) => (
              <Stack.Screen
                key={name}
                name={name}
                component={component}
                options={isSliding(name) ? slides : undefined}
                listeners={{
                  // Runs on focus rather than on mounting, because a card further down the stack
                  // stays mounted and would not be counted again.
                  focus: () => {
                    trackScreenOpen(screenOpen);
                    if (isTagged) UXCamScreenTrack(name);
                  },
                }}
              />
            ))}
          </Stack.Navigator>
        </ThemeProvider>
      </OnboardingRevampContainer>
    </OnboardingQuestionsContext.Provider>
  );
};
