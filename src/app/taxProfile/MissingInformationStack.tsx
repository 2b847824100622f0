/*
 * Nests a stack of its own for filling in answers: a details screen first, then one screen for
 * each shared editor. The state comes from useMissingInformation and is provided above the
 * navigator, so the screens work on the same value and it outlasts moving between them.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type {
  MissingInformationParams,
  MissingInformationScreens,
} from '@/screens/taxes/TaxProfile/flow';
import { MissingEditor } from '@/screens/taxes/TaxProfile/MissingInformation/MissingEditor';
import { MissingInformationContext } from '@/screens/taxes/TaxProfile/MissingInformation/MissingInformationContext';
import { MissingInformationDetails } from '@/screens/taxes/TaxProfile/MissingInformation/MissingInformationDetails';
import { useMissingInformation } from '@/screens/taxes/TaxProfile/MissingInformation/useMissingInformation';
import { editorRoutes } from './editorRoutes';
import { flowProps } from './flowProps';

/**
 * Created once outside the component; a new navigator at each render would remount its screens.
 */
const Stack = createStackNavigator<MissingInformationScreens>();

/**
 * The parameters are optional, and the hook receives undefined when there are none.
 */
type Props = { route: { params?: MissingInformationParams } };

/** Asks for the answers that another flow needs before it can go on. */
export const MissingInformationStack = ({ route }: Props) => (
  <MissingInformationContext.Provider value={useMissingInformation(route.params)}>
    <Stack.Navigator initialRouteName="MissingInformationDetails" {...flowProps}>
      <Stack.Screen name="MissingInformationDetails" component={MissingInformationDetails} />
      {editorRoutes('Missing').map(({ name, editor }) => (
        <Stack.Screen key={name} name={name}>
          {(props) => <MissingEditor {...props} {...editor} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </MissingInformationContext.Provider>
);
