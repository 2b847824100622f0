/*
 * Shows the examples of a learning card as a row of slides with numbered dots beneath. Swiping and
 * pressing a dot both set the same index, which in turn positions the row and marks the dot. The
 * slide's subType decides between the feedback card and a card of examples, and it is also what
 * gets logged as the user moves on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NumberedDots } from '@/kit/NumberedDots';
import { SlideRow } from '@/kit/SnapCarousel';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { DeductibleCard } from './DeductibleCard';
import { slidesOf } from './exampleSlides';
import { FeedbackCard } from './FeedbackCard';
import { HALF_GAP } from './SlideFrame';

export type ExampleCardsProps = {
  /** Of the learning card: feedback is kept by it. */
  name: string;
  deductibles: readonly string[];
  non_deductibles: readonly string[];
};

/** Examples of a learning card, side by side, and the question whether they helped. */
export const ExampleCards = ({ name, deductibles, non_deductibles }: ExampleCardsProps) => {
  const { width } = useWindowDimensions();
  const [activeIndex, setActiveIndex] = useState(0);
  const slides = slidesOf({ deductibles, non_deductibles });
  // Keeps the index valid if the lists shrink: with index 2 and only two slides left, it becomes
  // 1. At least one slide is needed, since an empty list would give -1 and the next line would
  // throw.
  const active = Math.min(activeIndex, slides.length - 1);
  const { subType } = slides[active];

  // Depends on the subType and not on the index, so it logs on opening and whenever the kind of
  // slide changes, but not on a mere new render.
  useEffect(() => {
    logInfoEvent({
      short_desc: 'lc_tip_details_screen',
      screen: 'lc_screen_subtype',
      extraParams: { screen_sub_type: subType },
    });
  }, [subType]);

  return (
    <View style={styles.column}>
      <SlideRow
        items={slides}
        keyOf={({ id }) => id}
        renderItem={(slide) =>
          slide.subType === 'feedback' ? (
            <FeedbackCard name={name} />
          ) : (
            <DeductibleCard {...slide} />
          )
        }
        slideWidth={width * 0.9}
        edge={MARGIN_SIDE - HALF_GAP}
        index={active}
        onSettle={setActiveIndex}
      />
      <NumberedDots
        activeDotIndex={active}
        dotsLength={slides.length}
        onPress={setActiveIndex}
        containerStyle={styles.dots}
        activeDotStyle={styles.pill}
        activeDotTextStyle={styles.pillText}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch' },
  dots: { marginTop: 8, marginBottom: 20 },
  pill: { padding: 10, borderRadius: 40, backgroundColor: themeColor.black90 },
  pillText: { color: themeColor.white },
});
