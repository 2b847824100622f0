/*
 * Asks for a star rating and, once a star is chosen, for reasons, then sends both and leads on.
 * The outer component checks the flow from the route; RatingScreen runs with a known flow alone,
 * because its parts look up ScreenData by it. The rating, the reasons and the text live in
 * useAppRateAndFeedback, which the stars, the form and the button share. The best outcome goes to
 * the thanks screen, others leave through moveToHomeScreen, and a failure stays here.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { VARIANT } from '@/kit/NavBar';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { tappableArea } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { notify } from '@/services/notices';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { disableRateUsFlowForThisSession } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import { FeedbackForm } from './components/FeedbackForm';
import { StarRating } from './components/StarRating';
import { hasSkip, RATING_ISSUES, type RatingsFlow, ScreenData } from './data/flows';
import { moveToHomeScreen } from './data/leave';
import { useAppRateAndFeedback } from './hooks/useAppRateAndFeedback';

type Props = ScreenProps<'AppRateAndFeedback'>;

/**
 * Sets a flag in the store for the running session, so that the app does not bring up the rating
 * by itself again until it is restarted.
 */
const askNoMore = () => dispatch(disableRateUsFlowForThisSession());

const Skip = ({ onPress }: { onPress: () => void }) => (
  <Touchable hitSlop={tappableArea.imgIcon} onPress={onPress} style={styles.skip}>
    <Text>Skip</Text>
    <Image source={assetIndex.rightHollowArrow} style={styles.arrow} aria-hidden />
  </Touchable>
);

/**
 * Needs a flow that has an entry in ScreenData.
 */
const RatingScreen = ({ flow, navigation, route }: Props & { flow: RatingsFlow }) => {
  const rating = useAppRateAndFeedback(flow);
  const goBack = useGoBack();
  useBackHandler(goBack);
  // Runs its first callback if this screen is still in front, and otherwise the second.
  const whenInFront = useWhenInFront();
  const { height } = useWindowDimensions();

  const back = () => {
    goBack();
    askNoMore();
  };
  // The event carries the stars chosen so far, even though they are not sent as a rating. The flow
  // goes along to moveToHomeScreen because it can change the destination: LINK_LATER_PROFILE ends
  // at LinkLater rather than at the tabs.
  const skip = () => {
    logClickEvent({
      short_desc: 'SkipRatings',
      text: 'Skip',
      type: CLICK_EVENT_TYPE.TERTIARY,
      extraParams: { rating: rating.userRating },
    });
    moveToHomeScreen(navigation, flow);
    askNoMore();
  };
  // A failed sending returns early, so the screen stays open with its input and Submit can be
  // pressed again. The answer may arrive after the user has left, and navigating then would pull
  // them away from another screen. In that case a best rating gets a short notice in place of the
  // thanks screen, and other ratings end silently.
  const submit = async () => {
    const outcome = await rating.submitFeedback();
    if (outcome === 'failed') return;
    whenInFront(
      () => {
        if (outcome === 'best') navigation.navigate('RateFiveStarThanking', { flowType: flow });
        else moveToHomeScreen(navigation, flow);
      },
      () => {
        if (outcome === 'best') notify({ message: 'Thanks for your feedback!' });
      },
    );
  };

  // Submit appears with the first star and is disabled while loading, which keeps a second press
  // from sending the rating twice. Just an explicit withBack of false selects the default bar; a
  // missing param keeps the back button. The content is at least three quarters of the window
  // high, 600 of 800 for example, so it stands centred while short and grows when the form opens.
  return (
    <VelmorScreen
      screen="AppRateAndFeedback"
      navBarVariant={route.params?.withBack === false ? VARIANT.DEFAULT : VARIANT.BACK}
      onBackPress={back}
      withoutLogo
      middleTitle="Rate the app"
      rightCta={hasSkip(flow) ? <Skip onPress={skip} /> : null}
      showLoader={rating.loading}
      buttonCase={rating.userRating ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle="Submit"
      primaryButtonDisabled={rating.loading}
      primaryButtonOnPress={submit}
    >
      <KeyboardAwareView
        showsVerticalScrollIndicator={false}
        bounces={false}
        // The field that this reason opens would stay under the button of a small phone.
        staysAtEnd={rating.userSelectedPoints.includes(RATING_ISSUES.OTHERS)}
      >
        <View style={[styles.content, { minHeight: height * 0.75 }]}>
          <StarRating
            flow={flow}
            userRating={rating.userRating}
            setUserRating={rating.setUserRating}
          />
          {rating.userRating ? <FeedbackForm flow={flow} rating={rating} /> : null}
        </View>
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

/** A link names the flow, so it may be one that does not exist. */
const RatingOfKnownFlow = (props: Props) => {
  const { navigation, route } = props;
  const flow = route.params?.flowType;
  // The type promises a valid flow, but a link can carry any string. The lookup needs ScreenData
  // to be free of inherited keys: on a plain object literal "constructor" would count as known.
  const isKnown = flow !== undefined && ScreenData[flow] !== undefined;
  // Each opening is logged, with a known flow or not. Leaving happens in an effect because
  // navigation must not be triggered during render; until then the component renders nothing. No
  // flow is passed on, since an unknown one cannot choose a destination.
  useEffect(() => {
    logInfoEvent({ short_desc: 'AppRateAndFeedback', extraParams: { flow } });
    if (isKnown) return;
    captureSentryEvent('RatingAppFlowTypeNotFound', { flowType: flow });
    moveToHomeScreen(navigation);
  }, [flow, isKnown, navigation]);
  return isKnown ? <RatingScreen {...props} flow={flow} /> : null;
};

export const AppRateAndFeedback = withPostScreenVisited(
  RatingOfKnownFlow,
  VISITED_SCREEN_NAMES_IN_BACKEND.RATE_US,
);

const styles = StyleSheet.create({
  skip: { flexDirection: 'row', alignItems: 'center', marginRight: 4 },
  arrow: { width: 20, height: 20 },
  content: { justifyContent: 'center', gap: 32, paddingVertical: 24 },
});
