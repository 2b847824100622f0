/*
 * Shows the recommendations as a row of full-width cards with dots below, and opens up to three
 * layers over them: the account linking sheet, the removal drawer and the intro. The position in
 * front lives in `chosen`, but rendering uses the clamped `current`. Settling on a card sets it,
 * and so does a removed card that has finished leaving. `scrollX` is shared by the row and the
 * dots. Whether the intro covers the cards depends on a persisted flag in the store, not on local
 * state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { LinkLaterRecommendation } from '@/contract/records/recommendations';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { TertiaryButton } from '@/kit/Buttons';
import { ExpandingDot } from '@/kit/ExpandingDot';
import { SlideRow } from '@/kit/SnapCarousel';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useConnectStatements } from '../hooks/useConnectStatements';
import { useWayBack } from '../hooks/useWayBack';
import { IntroScreen } from './IntroScreen';
import { LinkYourAccountBottomSheet } from './LinkYourAccountBottomSheet';
import { RecommendationCard } from './RecommendationCard';
import { RemoveRecommendationDrawer } from './RemoveRecommendationDrawer';
import { useLeavingCards } from './useLeavingCards';

const INTRO_SEEN = PERSIST_REDUX_PATHS.linkLaterRecommendationFirstTimeOverlayShown;
/**
 * Writing true puts the intro away, and writing false brings it back, which is how the button
 * below the cards shows it again.
 */
const rememberIntro = (isSeen: boolean) => dispatch(savePersistedData(INTRO_SEEN, isSeen));

type Props = {
  recommendationsToShow: readonly LinkLaterRecommendation[];
  /**
   * Zero-based position in the list given here. A value outside the list is accepted and clamped
   * below.
   */
  firstItem?: number;
};

/**
 * Needs at least one card, since for an empty list the clamp would give -1.
 */
export const RecommendationEngine = ({ recommendationsToShow: cards, firstItem = 0 }: Props) => {
  const goBack = useWayBack();
  const { width } = useWindowDimensions();
  const isIntroSeen = useSelector(({ persistedUserData }) => persistedUserData[INTRO_SEEN]);
  const [chosen, setChosen] = useState(firstItem);
  const [isLinkOpen, setIsLinkOpen] = useState(false);
  // Holds the id of the card to remove. Undefined means that the drawer is closed, and the test
  // below is against undefined so that an id of 0 would still open it.
  const [removing, setRemoving] = useState<number>();
  // A new list may have fewer cards than the one that was leafed through.
  const current = Math.min(Math.max(chosen, 0), cards.length - 1);
  // Starts the dots at the first shown card: position 2 on a screen 390 wide gives 780. Later
  // renders do not reset the value.
  const scrollX = useSharedValue(current * width);
  const connect = useConnectStatements();
  // Steps back to the card before the leaving one, so position 3 becomes 2, while position 0 stays
  // at 0.
  useLeavingCards(cards.length, () => setChosen(Math.max(current - 1, 0)));
  const logOpening = useEffectEvent(() =>
    logInfoEvent({ short_desc: `${cards.length}`, screen: 'link_later_tax_recommendations' }),
  );
  // Logs one opening per mount. A list that shrinks later is not logged again.
  useEffect(() => logOpening(), []);

  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Tax recommendations"
      onBackPress={goBack}
      containerStyle={styles.wide}
      buttonCase={BUTTON_GROUP.NO_BUTTONS}
    >
      <View style={styles.cards}>
        <SlideRow
          items={cards}
          keyOf={({ id }) => id}
          slideWidth={width}
          index={current}
          onSettle={setChosen}
          scrollX={scrollX}
          renderItem={(data) => {
            // Found by identity, which works because the row gets this same array as its items.
            const index = cards.indexOf(data);
            return (
              <RecommendationCard
                data={data}
                index={index}
                total_recomm={cards.length}
                cardAnimation={index === current}
                onAddExpenseCta={() => setIsLinkOpen(true)}
                openRemoveRecommendationDrawer={() => setRemoving(data.id)}
              />
            );
          }}
        />
        <ExpandingDot
          data={cards}
          scrollX={scrollX}
          dotStyle={styles.dot}
          expandingDotWidth={28}
          inactiveDotOpacity={0.8}
          inactiveDotColor={themeColor.grey}
          activeDotColor={themeColor.white}
          containerStyle={styles.dots}
        />
      </View>
      <TertiaryButton
        title="What are tax recommendations?"
        onPress={() => rememberIntro(false)}
        containerStyle={styles.explain}
      />
      {isLinkOpen ? (
        <LinkYourAccountBottomSheet
          triggerTitle="Add expense"
          onPrimaryClick={connect}
          onClose={() => setIsLinkOpen(false)}
        />
      ) : null}
      {removing === undefined ? null : (
        <RemoveRecommendationDrawer
          id={removing}
          onClose={() => setRemoving(undefined)}
          onBack={goBack}
        />
      )}
      {isIntroSeen ? null : <IntroScreen closePopUp={() => rememberIntro(true)} onBack={goBack} />}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  cards: { flex: 1, justifyContent: 'center' },
  dots: { marginTop: 24 },
  explain: { marginHorizontal: 16, marginBottom: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
});
