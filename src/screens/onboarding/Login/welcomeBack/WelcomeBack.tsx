/*
 * Plays a greeting clip and then sends the levels machine the action named in the route's params.
 * Whoever opens the screen thus decides where the user goes next, and the clip only decides when.
 */
import { StyleSheet } from 'react-native';
import { WEB_SIGNUP_FLOW } from '@/constants/buckets';
import { APP_PREV_YEAR } from '@/constants/years';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useSelector } from '@/store/useSelector';
import { GreetingClip } from '../GreetingClip';
import type { WelcomeBackParams } from '../routes';
import { useWelcomeClip } from './useWelcomeClip';

/**
 * Gives a second line for one web sign-up flow only. For another flow, or for null, the result is
 * undefined and the line is left out.
 */
const getSubHeading = (webSignupFlow: string | null) =>
  webSignupFlow === WEB_SIGNUP_FLOW.TAX_FILING_FLOW_15_OCT
    ? `Resume filing your ${APP_PREV_YEAR} tax returns`
    : undefined;

/** Greets a returning user on the way to where the onboarding was left. */
export const WelcomeBack = ({ route }: { route: { params: WelcomeBackParams } }) => {
  const { actionToPerform, firstName, lastName } = route.params;
  const { send } = useLevelsSubscriber();
  const subHeading = getSubHeading(useSelector(({ webBucketInfo }) => webBucketInfo.webSignupFlow));
  useBackHandler();
  // Runs when the clip has ended or got stuck, so a broken video cannot keep the user here.
  // Missing names are sent as empty strings.
  const clip = useWelcomeClip(() =>
    send(actionToPerform, { firstName: firstName ?? '', lastName: lastName ?? '' }),
  );
  return (
    <GreetingClip {...clip}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        Welcome back !
      </Text>
      {subHeading ? (
        <Text type="BASE" center style={welcomeStyles.subHeading}>
          {subHeading}
        </Text>
      ) : null}
    </GreetingClip>
  );
};

const welcomeStyles = StyleSheet.create({
  subHeading: { color: themeColor.silver, marginTop: 8 },
});
