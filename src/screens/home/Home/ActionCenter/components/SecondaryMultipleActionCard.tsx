/*
 * Shows the cards of one record in a row to swipe through, with numbered dots below. The chosen
 * place is its only state; completing and closing go up through the callbacks it was given. A card
 * left alone fills the width and slides out, while one among others just disappears and the row
 * stays.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NumberedDots } from '@/kit/NumberedDots';
import { SlideRow } from '@/kit/SnapCarousel';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logActionCardViewEvent } from '../data/events';
import { HomeActionCard, type HomeActionCardProps } from './HomeActionCard';

/**
 * Each card has this on both sides, so two neighbours stand 12 apart.
 */
const HALF_GAP = 6;
/** The row cuts off what lies outside of it. */
const TAG_ABOVE_CARD = 5;

/** Several things to do, side by side. */
export const SecondaryMultipleActionCard = (props: HomeActionCardProps) => {
  const { cardData, slotId, onCardCancelled } = props;
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState(0);
  const cards = cardData.card_list ?? [];
  const isSingle = cards.length === 1;
  // The row may have become shorter since the choice: with 2 chosen and two cards left, the index
  // is 1.
  const index = Math.min(chosen, cards.length - 1);

  // The index starts at 0 but the events count from 1, so the second card is logged as horizontal
  // 2.
  const settle = (next: number) => {
    logActionCardViewEvent(cards[next], { vertical: slotId, horizontal: next + 1 });
    setChosen(next);
  };
  return (
    <View>
      <View style={styles.acrossScreen}>
        <SlideRow
          items={cards}
          keyOf={({ id }) => id}
          slideWidth={isSingle ? width - 2 * MARGIN_SIDE : width - 28}
          alignment="start"
          edge={MARGIN_SIDE - HALF_GAP}
          index={index}
          onSettle={settle}
          renderItem={(card) => {
            const place = cards.indexOf(card);
            return (
              <View style={isSingle ? styles.slide : [styles.slide, styles.besideOthers]}>
                <HomeActionCard
                  {...props}
                  cardData={card}
                  horizontalPosition={place + 1}
                  exitAnimation={isSingle}
                  onCardCancelled={(id, withExit) => {
                    // Moves to the neighbour on the left: closing the card at place 2 chooses 1.
                    // The first card has none, and the next one moves up into its place.
                    if (place > 0) setChosen(place - 1);
                    onCardCancelled(id, withExit);
                  }}
                />
              </View>
            );
          }}
        />
      </View>
      <NumberedDots activeDotIndex={index} dotsLength={cards.length} containerStyle={styles.dots} />
    </View>
  );
};

/**
 * The negative margins let the row reach the edges of the screen and take back the 5 that each
 * slide adds on top for the tag.
 */
const styles = StyleSheet.create({
  acrossScreen: { marginHorizontal: -MARGIN_SIDE, marginTop: -TAG_ABOVE_CARD },
  slide: { paddingTop: TAG_ABOVE_CARD },
  besideOthers: { paddingHorizontal: HALF_GAP },
  dots: { marginTop: 12 },
});
