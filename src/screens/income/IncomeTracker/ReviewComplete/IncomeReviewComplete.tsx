/*
 * Ends an income review in steps: a loader until the amount is ready and the route has settled,
 * then the passing amount, then the congratulation, and last the button onwards. Each step is a
 * state that is set once and not taken back, so the sequence only moves forward. When the route
 * supplies onDoneReview, that callback takes over after the amount, and the last two steps are
 * left out.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { PrimaryButton } from '@/kit/Buttons';
import { useIsRedirectedFrom } from '@/kit/hooks/useIsRedirectedFrom';
import { goBack } from '@/kit/NavBar/goBack';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { FadingAnimation } from '@/kit/Overlay';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { ClassifiedAmount } from './ClassifiedAmount';
import { Congratulations } from './Congratulations';
import { useIncomeAmount } from './useIncomeAmount';

/**
 * Matches the entrance of Congratulations, 300 ms of delay and 300 of movement, so the button
 * appears once the text is in place.
 */
const BUTTON_WAITS_MS = 600;
const FADE_MS = 300;
/** Less than this shows as $0. */
const SMALL_AMOUNT = 0.5;

/**
 * Becomes true the given time after isCounting does, and stays true. Unmounting or a changed input
 * clears the running timer, so no late update arrives.
 */
const useIsAfter = (milliseconds: number, isCounting: boolean) => {
  const [isAfter, setIsAfter] = useState(false);
  useEffect(() => {
    if (!isCounting) return;
    const timer = setTimeout(() => setIsAfter(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isCounting]);
  return isAfter;
};

type Props = {
  /** Its name in the events. */
  screen: string;
  /** The route that shows it is still sliding in. */
  isInTransition: boolean;
};

const Congrats = ({ screen, isInTransition }: Props) => {
  const navigation = useAppNavigation();
  // The route may have been opened without params, hence the empty object.
  const { onDoneReview } =
    useAppRoute<'CongratsReviewIncome' | 'PossibleIncomeCards'>().params ?? {};
  // Decides the wording of the subtitle, the button's title and the button's destination together,
  // so these agree.
  const isFromIncomeTracker = useIsRedirectedFrom({ screenName: 'IncomeTracker' });
  const { amount, isReady, hasFailed, reLoad } = useIncomeAmount();
  const [isStarted, setIsStarted] = useState(false);
  const [isAmountSeen, setIsAmountSeen] = useState(false);
  const isButtonShown = useIsAfter(BUTTON_WAITS_MS, isAmountSeen);
  // Set during render, with the isStarted test preventing a loop. Once true it stays so, and
  // neither the loader nor the error overlay can return over the running sequence.
  if (isReady && !isInTransition && !isStarted) setIsStarted(true);

  useEffect(() => trackScreenOpen(screen), [screen]);

  // An amount of 0.4 gives 'Done!' without a subtitle, as congratulating on $0 would read oddly;
  // 0.5 already gives 'Congrats!'.
  const isSmall = amount < SMALL_AMOUNT;
  const tracker = isFromIncomeTracker ? 'Income Tracker' : 'Monthly Financial Tracker';
  const title = isFromIncomeTracker ? 'View income tracker' : 'View Financial tracker';
  // The event is logged before leaving, under the screen name that the wrapping route passed in.
  const back = () => {
    logClickEvent({ short_desc: 'back', type: CLICK_EVENT_TYPE.SECONDARY, text: '', screen });
    goBack(navigation, screen);
  };
  return (
    <VelmorScreen
      screen={screen}
      useNewBackground
      withBack
      withoutLogo
      onBackPress={back}
      showLoader={!isStarted}
      overlayProps={{
        overlayType: OVERLAY_TYPE.ERROR,
        isVisible: hasFailed && !isStarted,
        buttonTitle: 'Retry',
        onButtonPress: reLoad,
      }}
    >
      <FadingAnimation isVisible={!isAmountSeen} duration={FADE_MS} style={congratsStyles.layer}>
        <Image source={assetIndex.fullScreenGrid} style={congratsStyles.grid} alt="" />
        {isStarted && !isAmountSeen ? (
          <ClassifiedAmount
            amount={amount}
            onEnd={() => (onDoneReview ? onDoneReview() : setIsAmountSeen(true))}
          />
        ) : null}
      </FadingAnimation>
      <View style={congratsStyles.middle}>
        {isAmountSeen ? (
          <Congratulations
            title={isSmall ? 'Done!' : 'Congrats!'}
            subtitle={isSmall ? undefined : `Your ${tracker} is set up`}
          />
        ) : null}
      </View>
      <FadingAnimation isVisible={isButtonShown} duration={FADE_MS} style={congratsStyles.footer}>
        {isButtonShown ? (
          <PrimaryButton
            title={title}
            logEvent={{ shortDesc: `${screen}_continue`, screen }}
            onPress={() =>
              goTo(navigation, isFromIncomeTracker ? 'IncomeTracker' : 'FinancialTracker')
            }
          />
        ) : null}
      </FadingAnimation>
    </VelmorScreen>
  );
};

/** Closes a review of income: what it came to, and where to go from here. */
export const IncomeReviewComplete = withPostScreenVisited(
  Congrats,
  VISITED_SCREEN_NAMES_IN_BACKEND.INCOME_REVIEW_COMPLETE,
);

/**
 * layer reaches beyond the screen's side margins so the grid fills the full width, and its padding
 * moves the text back in. The footer keeps a height of 66 while the button is not mounted, so the
 * congratulation does not jump when it appears.
 */
const congratsStyles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    left: -MARGIN_SIDE,
    right: -MARGIN_SIDE,
    paddingHorizontal: MARGIN_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  grid: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.4 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The frame leaves the rest of the way to the edges.
  footer: { minHeight: 66, paddingBottom: 16 },
});
