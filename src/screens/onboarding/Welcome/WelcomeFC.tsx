/*
 * Shows the welcome screen as a web page or as native views, depending on the pre-signup bucket in
 * the store, and hands the same `send` to either. The native variant reports a view on each focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import { isWebviewPreSignupExperiment } from '@/services/actions/levelsConditions';
import { trackScreenOpen } from '@/services/analytics/events';
import { UXCamScreenTrack } from '@/services/analytics/sinks';
import { useSelector } from '@/store/useSelector';
import { WelcomeRevamp } from './WelcomeRevamp';

/** Only one variant of the app ever needs it. */
const webView = loadedAtFirstVisit(async () => ({
  default: (await import('@/flows/screens/WelcomeWebView')).WelcomeWebView,
}));

export const WelcomeFC = () => {
  const { send } = useLevelsSubscriber();
  const preSignupBucketId = useSelector(({ bucketInfo }) => bucketInfo.preSignupBucketId);
  const isWebView = isWebviewPreSignupExperiment(preSignupBucketId);
  // Keeps the answer of the first render. A bucket that changes later swaps the component but not
  // the reporting: a visit begun natively goes on reporting, one begun on the web stays silent
  // here.
  const [startedAsWebView] = useState(isWebView);

  useFocusEffect(
    useCallback(() => {
      // The page reports its own views.
      if (startedAsWebView) return;
      trackScreenOpen('LandingScreen');
      UXCamScreenTrack(APP_ROUTE_NAMES.Levels.Welcome);
    }, [startedAsWebView]),
  );

  return isWebView ? <webView.component send={send} /> : <WelcomeRevamp send={send} />;
};
