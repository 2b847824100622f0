import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ScreenRegion } from '@/common/Layers';
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { ScreenProps } from '@/common/navigation/types';
import { themeColor } from '@/common/theme';
import type { ReviewTaxProfileScreens } from '@/screens/TaxProfile/flow';
import { ReviewEditor } from '@/screens/TaxProfile/Review/ReviewEditor';
import { trackScreenOpen } from '@/services/analytics/events';
import { PlannedScreen } from '../RootStack/PlannedScreen';
import { editorRoutes } from './editorRoutes';

const Stack = createStackNavigator<ReviewTaxProfileScreens>();

const screenOptions: StackNavigationOptions = {
  ...commonNavigationScreenOptions,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

const ReviewTaxProfile = () => <PlannedScreen promise="You will check your tax profile here." />;

/** Shows the tax profile once more before another flow uses it. */
export const ReviewTaxProfileStack = ({ route }: ScreenProps<'ReviewTaxProfile'>) => (
  <Stack.Navigator
    initialRouteName="ReviewTaxProfile"
    screenOptions={screenOptions}
    screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    screenListeners={({ route: { name } }) => ({ focus: () => trackScreenOpen(name) })}
  >
    <Stack.Screen
      name="ReviewTaxProfile"
      component={ReviewTaxProfile}
      initialParams={route.params && 'onDone' in route.params ? route.params : undefined}
    />
    {editorRoutes('Review').map(({ name, editor }) => (
      <Stack.Screen key={name} name={name}>
        {(props) => <ReviewEditor {...props} {...editor} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);
