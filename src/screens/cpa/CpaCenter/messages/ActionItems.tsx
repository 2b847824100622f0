/*
 * Shows the action items as a row of sliding cards with dots below. The row reports where it came
 * to rest, that position is kept as state, and an index limited to the present items goes back to
 * both the row and the dots, so the two agree even after the list has become shorter.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NumberedDots } from '@/kit/NumberedDots';
import { SlideRow } from '@/kit/SnapCarousel';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { CpaCenterActionCard } from '../components/CpaCenterActionCard';
import { ListHeading } from '../components/ListParts';
import type { CpaActionItem } from './actionItems';

/**
 * Less than the full width, so the next card peeks in: at a width of 400 a slide takes 320.
 */
const CARD_SHARE = 0.8;
/**
 * Padding on both sides of a slide, which makes 12 between two cards. The edge is reduced by the
 * same 6, so the first card starts at the usual margin.
 */
const HALF_GAP = 6;

/** Cards side by side for what accountants need. */
export const ActionItems = ({ items }: { items: CpaActionItem[] }) => {
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState(0);
  // What the last card asked for may be settled by now.
  const index = Math.min(chosen, items.length - 1);
  // Has to come after the hooks, which must run at every render. Without items the index would be
  // -1.
  if (items.length === 0) return null;
  return (
    <>
      <ListHeading text="ACTION ITEMS" />
      <View style={styles.row}>
        <SlideRow
          items={items}
          keyOf={({ id }) => String(id)}
          slideWidth={width * CARD_SHARE}
          alignment="start"
          edge={MARGIN_SIDE - HALF_GAP}
          index={index}
          onSettle={setChosen}
          renderItem={(item) => (
            <View style={styles.slide}>
              <CpaCenterActionCard item={item} />
            </View>
          )}
        />
        <NumberedDots
          activeDotIndex={index}
          dotsLength={items.length}
          containerStyle={styles.dots}
        />
      </View>
    </>
  );
};

/**
 * The negative margin takes back the screen's own, so that cards can slide up to its edges.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -MARGIN_SIDE },
  slide: { paddingHorizontal: HALF_GAP },
  dots: { marginTop: 12 },
});
