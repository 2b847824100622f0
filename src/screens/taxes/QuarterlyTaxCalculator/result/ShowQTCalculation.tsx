/*
 * Turns the progress of an estimate into what is on the screen: a loader, the result, or one of
 * two errors. `useEstimate` gets last year's answers from the route and reports the progress;
 * `leave` is the way back from all four.
 */
import type { RouteProp } from '@react-navigation/native';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { ErrorOverlays } from '@/kit/ErrorOverlays';
import { useIsRedirectedFrom } from '@/kit/hooks/useIsRedirectedFrom';
import { goTo } from '@/kit/navigation/goTo';
import { outermost } from '@/kit/navigation/outermost';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CalculationLoader } from '@/shared/CalculationLoader';
import { dispatch } from '@/store/storeRef';
import { setQtcResult } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { QtCalculation } from './QtCalculation';
import { QtcError } from './QtcError';
import { useEstimate } from './useEstimate';

type Props = { route: RouteProp<QtcScreens, 'ShowQTCalculation'> };

/** Where every method of the calculator ends. */
export const ShowQTCalculation = ({ route }: Props) => {
  const navigation = useAppNavigation<QtcScreens>();
  const root = outermost(useAppNavigation());
  const progress = useEstimate(route.params?.lastYearTaxesLocalAnswers);
  const isFromTaxJourney = useIsRedirectedFrom({
    screenName: 'MyTaxJourney',
    useParentNavigator: true,
  });

  // Who came from MyTaxJourney returns there. For others the whole stack is replaced by the tab
  // bar, so going back does not reopen the calculator.
  const leave = () => {
    if (isFromTaxJourney) goTo(navigation, 'MyTaxJourney');
    else
      root.reset({
        routes: [
          { name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.more }] } },
        ],
      });
  };
  // Goes to the opening page of the flow, whereas RecalculateButton goes to the choice of the
  // method.
  const startAgain = () => {
    dispatch(setQtcResult(null));
    navigation.reset({ routes: [{ name: 'QuarterlyTax' }] });
  };

  if (progress === 'loading') return <CalculationLoader isVisible onBack={leave} />;
  if (progress === 'done') return <QtCalculation backNavigation={leave} />;
  // Past the two words, progress is a failure. One without a message, or with an empty one, falls
  // through to the general error below.
  if (progress.message) return <QtcError errorMessage={progress.message} backNavigation={leave} />;
  return (
    <ErrorOverlays
      errorType="QuarterlyTaxFailed"
      isVisible
      goBackToCardUseScreen={startAgain}
      onBack={leave}
    />
  );
};
