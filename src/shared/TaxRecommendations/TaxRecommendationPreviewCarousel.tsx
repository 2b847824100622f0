/*
 * Lays the recommendations out in a horizontal row that snaps from card to card, with numbered
 * dots below. Scrolling turns the offset into an index, which is the only state and moves the
 * dots. A press reports the card's index in data to the parent, which does the navigating.
 */
import { useState } from 'react';
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { NumberedDots } from '@/kit/NumberedDots';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { getCardColor } from './cardColor';
import { PreviewCardTemplate } from './PreviewCardTemplate';
import { RECOMMENDATION_VIEW_TYPE, type ShownRecommendation } from './types';

/**
 * Read once at load. A width of 400 gives a step of 360, while 320 would give 288 and is raised to
 * 312.
 */
const WIDTH = Dimensions.get('window').width;
/** From one card to the next: on a wide screen the neighbour shows, on a narrow one the text fits. */
const STEP = Math.max(WIDTH * 0.9, 312);

type Props = {
  data: readonly ShownRecommendation[];
  onPressCard: (index: number) => void;
};

/** Which card stands in front when the row has been scrolled this far. */
const cardAt = (offset: number, step: number) => Math.max(0, Math.round(offset / step));

export const TaxRecommendationPreviewCarousel = ({ data, onPressCard }: Props) => {
  const [active, setActive] = useState(0);
  const isSingle = data.length === 1;
  // Rounding switches the dot halfway between two cards: with a step of 360, an offset of 170 is
  // still card 0 and 200 is card 1. The lower bound of 0 covers the negative offsets of a bounce
  // at the left end.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setActive(cardAt(nativeEvent.contentOffset.x, STEP));
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToOffsets={data.map((_, index) => index * STEP)}
        decelerationRate="fast"
        scrollEventThrottle={STEP}
        onScroll={follow}
        contentContainerStyle={[styles.row, isSingle && styles.single]}
      >
        {data.map((recommendation, index) => {
          const { header, subheader } = recommendation[RECOMMENDATION_VIEW_TYPE.BANNER];
          // The address may be null, which an image source does not accept as a uri, hence the
          // change to undefined.
          const { id, illustration_banner_url_v2 } = recommendation;
          return (
            <View key={id} style={isSingle ? styles.wide : styles.slide}>
              <PreviewCardTemplate
                title={header}
                subTitle={subheader}
                iconSource={{ uri: illustration_banner_url_v2 ?? undefined }}
                containerStyles={{ backgroundColor: getCardColor(recommendation) }}
                onPress={() => onPressCard(index)}
              />
            </View>
          );
        })}
      </ScrollView>
      <NumberedDots dotsLength={data.length} activeDotIndex={active} containerStyle={styles.dots} />
    </>
  );
};

/**
 * A slide is exactly STEP wide, padding included, so that the snap offsets index * STEP meet the
 * cards. The row's 10 and the slide's 6 put the first card 16 from the edge, with 12 between
 * neighbours. A single card instead fills the window between two side margins.
 */
const styles = StyleSheet.create({
  row: { minWidth: WIDTH, paddingLeft: 10, paddingRight: MARGIN_SIDE },
  single: { paddingLeft: MARGIN_SIDE },
  wide: { width: WIDTH - 2 * MARGIN_SIDE },
  slide: { width: STEP, paddingHorizontal: 6 },
  dots: { marginTop: 7 },
});
