/*
 * Nests a stack that opens on the review screen and adds one screen for each shared editor, named
 * with the Review prefix. Editor fields are spread after the navigation props, so they win if a
 * name is in both.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenProps } from '@/kit/navigation/types';
import type { ReviewTaxProfileScreens } from '@/screens/taxes/TaxProfile/flow';
import { ReviewEditor } from '@/screens/taxes/TaxProfile/Review/ReviewEditor';
import { ReviewTaxProfile } from '@/screens/taxes/TaxProfile/Review/ReviewTaxProfile';
import { editorRoutes } from './editorRoutes';
import { flowProps } from './flowProps';

/**
 * Kept outside the component so that its screens aren't remounted at each render.
 */
const Stack = createStackNavigator<ReviewTaxProfileScreens>();

/** Lets people look through their tax profile before another flow uses it. */
export const ReviewTaxProfileStack = ({ route }: ScreenProps<'ReviewTaxProfile'>) => (
  <Stack.Navigator initialRouteName="ReviewTaxProfile" {...flowProps}>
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
