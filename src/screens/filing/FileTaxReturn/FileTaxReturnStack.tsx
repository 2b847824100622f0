/*
 * Builds the navigator of the filing flow and gives its screens one shared context. The hook
 * useFileTaxReturn supplies the context, the first route, the overlay and the callbacks; until the
 * first route is known, only a loading overlay is rendered. Plain steps are registered from the
 * steps table, while the two tax profile flows come in as props and report back through onDone.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_FLOWS } from '@/constants/routeNames';
import { ScreenRegion } from '@/kit/Layers';
import { stackProps } from '@/kit/navigation/stackProps';
import type { AnyScreen, ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { trackScreenOpen } from '@/services/analytics/events';
import { FILE_TAX_NAV_HEADER_TEXT } from './data/vocabulary';
import { FileTaxReturnContext } from './FileTaxReturnContext';
import type { FileTaxScreens } from './flow';
import { useFileTaxReturn } from './hooks/useFileTaxReturn';
import { SCREEN_VIEWS, steps } from './steps';

/**
 * Created once outside the component; a navigator made during rendering would be a new component
 * type each time and would remount its screens.
 */
const Stack = createStackNavigator<FileTaxScreens>();

const appFlow = APP_FLOWS.FileTaxReturn;
const middleTitle = FILE_TAX_NAV_HEADER_TEXT;

type Props = ScreenProps<'FileTaxReturn'> & {
  /** The flows that show the tax profile come from whoever knows its editors. */
  MissingInformation: AnyScreen;
  ReviewTaxProfile: AnyScreen;
};

/** Has last year's tax return prepared and filed by accountants. */
export const FileTaxReturnStack = (props: Props) => {
  // Takes the two components out, so that the hook receives only the remaining screen props.
  const { MissingInformation, ReviewTaxProfile, ...routeProps } = props;
  const { context, initialRoute, overlay, filing } = useFileTaxReturn(routeProps);
  const isFocused = useIsFocused();
  // The navigator must not mount earlier, because React Navigation reads initialRouteName only
  // when it first sets up its state; a later value would be ignored. The overlay follows the
  // focus, so it does not show over another screen.
  if (!initialRoute)
    return (
      <CompStatusOverlay2
        isVisible={isFocused}
        overlayType={OVERLAY_TYPE.LOADING}
        screen="FileTaxReturn"
      />
    );
  // A new plain step needs only an entry in steps: that registers it and also makes ScreenRegion
  // treat it as a single screen. A name missing there counts as a flow that holds screens.
  return (
    <FileTaxReturnContext.Provider value={context}>
      <Stack.Navigator
        initialRouteName={initialRoute}
        {...stackProps}
        // The flows of the tax profile have screens of their own.
        screenLayout={({ route, children }) => (
          <ScreenRegion holdsScreens={!(route.name in steps)}>{children}</ScreenRegion>
        )}
        screenListeners={({ route: { name } }) => ({
          // Tracks every focus, so coming back to a step is tracked again. Routes without an entry
          // in SCREEN_VIEWS are tracked under their own name.
          focus: () => trackScreenOpen(SCREEN_VIEWS[name] ?? name),
        })}
      >
        {(Object.keys(steps) as (keyof typeof steps)[]).map((name) => (
          <Stack.Screen key={name} name={name} component={steps[name] as AnyScreen} />
        ))}
        <Stack.Screen
          name="FileTaxMissingInformation"
          component={MissingInformation}
          initialParams={{
            appFlow,
            middleTitle,
            onDone: filing.onDoneMissingInfo,
            infoText: 'Your tax profile is incomplete. Add missing information to file your taxes.',
          }}
        />
        <Stack.Screen
          name="FileTaxReviewTaxProfile"
          component={ReviewTaxProfile}
          initialParams={{
            appFlow,
            middleTitle,
            onDone: filing.onDoneReviewTaxProfile,
            infoText: 'Great! Your tax profile is complete.',
            title: 'Review your tax profile',
            subTitle: 'This information is crucial for accurate tax filing',
          }}
        />
      </Stack.Navigator>
      <CompStatusOverlay2 {...overlay} screen="FileTaxReturn" />
    </FileTaxReturnContext.Provider>
  );
};
