/*
 * Leads a newcomer through a short carousel and then hands over to the next screen. Swipes, arrow
 * keys and the Next button move the carousel through snapTo, which checks the range, logs the move
 * and stores the chosen index. Next on the last card leaves instead, while a swipe or a key stops
 * there. The store settles both which cards are shown and where leaving leads.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { isThisTaxFiling15octWebSignupFlow } from '@/constants/helpers/season';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useArrowKeys } from '@/kit/CardStack/useArrowKeys';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { SnapCarousel } from '@/kit/SnapCarousel';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { PageDots } from './components/PageDots';
import { SetupCard } from './components/SetupCard';
import { defaultCardConfig, onlyTaxFilingConfig } from './data/journeyCards';
import { type TutorialNavigation, useGoBack } from './hooks/useGoBack';

const { ExpenseCardTutorial, JourneySetup: SCREEN } = APP_ROUTE_NAMES;
const { W2LessSuitedGrid } = assetIndex;

/** What of the neighbouring cards and the gap to them shows at both sides. */
const SIDES = 60;

/** Welcomes a newcomer and names what the app will do for them. */
export const JourneySetup = ({ navigation }: { navigation: TutorialNavigation }) => {
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const canGoBack = useCanGoBack();
  const goBack = useGoBack(navigation);
  const cards = useSelector(({ webBucketInfo }) =>
    isThisTaxFiling15octWebSignupFlow(webBucketInfo.webSignupFlow)
      ? onlyTaxFilingConfig
      : defaultCardConfig,
  );
  const isTutorialDue = useSelector(({ total }) => total.showSwipeTutorial);
  const [chosen, setChosen] = useState(0);
  const last = cards.length - 1;
  // The card list comes from the store and can get shorter while this screen is open. With 2
  // chosen out of three cards and one card left, last is 0 and so is active, which keeps the
  // carousel, the dots and Next in range.
  const active = Math.min(chosen, last);

  useFocusEffect(
    useCallback(() => {
      // Runs at each focus, so coming back logs the screen again. The empty dependency list keeps
      // the callback the same between renders; a new one would log at every redraw.
      logInfoEvent({ short_desc: SCREEN });
    }, []),
  );

  const snapTo = (next: number) => {
    // Left on the first card asks for -1 and right on the last for last + 1; both end here without
    // a log entry.
    if (next < 0 || next > last) return;
    // Until the next render active is still the card being left, so a move from the first card
    // logs cardSwipedFrom0To1.
    logInfoEvent({ short_desc: `cardSwipedFrom${active}To${next}`, screen: SCREEN });
    setChosen(next);
  };
  useArrowKeys((direction) => {
    if (direction === 'right') snapTo(active + 1);
    if (direction === 'left') snapTo(active - 1);
  }, isFocused);

  const leave = () => {
    // Navigating keeps this screen underneath, so the user can come back to it; the reset below
    // drops the onboarding from the history.
    if (isTutorialDue) navigation.navigate(ExpenseCardTutorial);
    // Whoever left after the last sample card comes back to this screen, and has learnt it all.
    else navigation.reset({ index: 0, routes: [{ name: 'PossibleCards' }] });
  };

  return (
    <VelmorScreen
      useNewBackground
      withoutLogo
      withoutHeader={!canGoBack}
      withBack
      onBackPress={goBack}
      scrollableChildren
      containerStyle={styles.wide}
      wrapperStyles={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={() => (active === last ? leave() : snapTo(active + 1))}
    >
      <View>
        <View style={styles.grid}>
          <W2LessSuitedGrid width="100%" />
        </View>
        <Text type="H6" center fontWeight="SemiBold" accessibilityRole="header">
          {'Your journey with Velmor\nbegins now!'}
        </Text>
      </View>
      <SnapCarousel
        items={cards}
        keyOf={({ index }) => index}
        renderItem={(item) => (
          <View style={{ width: width - SIDES, height: CAROUSEL_HEIGHT }}>
            <SetupCard item={item} />
          </View>
        )}
        snapWidth={width - SIDES}
        index={active}
        onSettle={snapTo}
        style={styles.carousel}
      />
      <PageDots count={cards.length} active={active} />
    </VelmorScreen>
  );
};

/**
 * Shared by the carousel and the box around each card, so change both through this one value.
 */
const CAROUSEL_HEIGHT = 448;

const styles = StyleSheet.create({
  // The neighbouring cards reach both edges of the window.
  wide: { marginHorizontal: 0 },
  content: { justifyContent: 'center', paddingTop: 8 },
  grid: { position: 'absolute', top: -120, left: 0, right: 0, alignItems: 'center' },
  carousel: { height: CAROUSEL_HEIGHT },
});
