/*
 * Puts the screens of the flow into one stack that opens with the invitation. With known
 * deductions the way leads through the questions and the result to the outro; somebody who wants
 * help goes from the questions straight to the outro.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { ScreenRegion } from '@/kit/Layers';
import { moving } from '@/kit/navigation/motion';
import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import type { QTCReengagementScreens } from './flow';
import { QTCReengagementIntro } from './QTCReengagementIntro';
import { QTCReengagementOutro } from './QTCReengagementOutro';
import { QTCReengagementQuestions } from './QTCReengagementQuestions';
import { QTCReengagementResult } from './QTCReengagementResult';

const Stack = createStackNavigator<QTCReengagementScreens>();

/**
 * The options after the spread win over the common ones. With the swipe gesture off, a screen is
 * left through its back handler, which would otherwise be passed over along with its logging.
 */
const screenOptions = moving({
  ...commonNavigationScreenOptions,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
});

/**
 * Focus also fires on a return, so coming back from the result to the questions is tracked as
 * another opening.
 */
export const QTCReengagementStack = () => (
  <Stack.Navigator
    initialRouteName="QTCReengagementIntro"
    screenOptions={screenOptions}
    screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    screenListeners={({ route }) => ({ focus: () => trackScreenOpen(route.name) })}
  >
    <Stack.Screen name="QTCReengagementIntro" component={QTCReengagementIntro} />
    <Stack.Screen name="QTCReengagementQuestions" component={QTCReengagementQuestions} />
    <Stack.Screen name="QTCReengagementResult" component={QTCReengagementResult} />
    <Stack.Screen name="QTCReengagementOutro" component={QTCReengagementOutro} />
  </Stack.Navigator>
);
