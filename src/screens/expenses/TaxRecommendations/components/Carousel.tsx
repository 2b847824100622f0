/*
 * Lays the recommendations out as a strip of pages as wide as the window, with the invitation as
 * the last page if it is wanted. `usePages` supplies the position in two forms: `scrollX` drives
 * the dots and the footer, and `active` tells each card whether it is in front. `useLeavingCards`
 * gets the same list and calls `closeGap` for a card that has left, which moves the strip if
 * needed.
 */
import { useEffect } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ExpandingDot } from '@/kit/ExpandingDot';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { AwareViewWithEvent, REFER_AND_EARN_FLOWS } from '@/shared/ReferAndEarn';
import type { ShownRecommendation } from '@/shared/TaxRecommendations';
import { useLeavingCards } from '../hooks/useLeavingCards';
import { usePages } from '../hooks/usePages';
import { PendingFooter } from './PendingFooter';
import { type CardHandlers, RecommendationCard } from './RecommendationCard';

type Props = CardHandlers & {
  recommendations: readonly ShownRecommendation[];
  showsReferCard: boolean;
  firstItem: number;
  isFocused: boolean;
  /** Changes when a screen that follows a recommendation is done with it. */
  doneCount: number;
};

/**
 * Serves as the key of the invitation's page and as its entry for the dots, which would otherwise
 * be one short.
 */
const REFER_PAGE = 'refer';
/**
 * In a window lower than this the space at the bottom is dropped, which leaves more height for the
 * cards.
 */
const LOW_WINDOW = 750;

const fade = {
  type: LayoutAnimation.Types.linear,
  property: LayoutAnimation.Properties.opacity,
};

/** One card at a time, with a dot for each; behind them an invitation for friends. */
export const Carousel = (props: Props) => {
  // What remains in `handlers` are the callbacks for the cards, handed on as they came so that
  // memoised cards need not render for them.
  const { recommendations, showsReferCard, firstItem, isFocused, doneCount, ...handlers } = props;
  const { width, height } = useWindowDimensions();
  const total = recommendations.length;
  // The page after the last card is the invitation: with 4 cards it is in front when `active` is
  // 4, which equals `total`.
  const { active, scrollX, goTo, stripProps } = usePages(firstItem);

  const logOpening = useEffectEvent(() => {
    logInfoEvent({ short_desc: String(total), screen: 'tax_recommendations' });
  });
  // Runs on mount only, so later removals do not log a further opening with a smaller number.
  useEffect(() => logOpening(), []);

  const closeGap = () => {
    // A single card has no neighbour that could move up or be scrolled to.
    if (total === 1) return;
    // This covers the next layout change only, so it is set anew for each card that leaves.
    LayoutAnimation.configureNext({ duration: 300, create: fade, update: fade, delete: fade });
    // With a `total` of 4 and page 3 in front, no card follows to take its place, so the strip
    // goes to page 2. From page 1 it stays where it is, and the next card moves up.
    if (active === total - 1) goTo(active - 1, true);
  };
  useLeavingCards({ recommendations, isFocused, doneCount, onLeft: closeGap });

  const isLow = height < LOW_WINDOW;
  return (
    <View style={[styles.content, !isLow && styles.roomy]}>
      <Animated.ScrollView
        {...stripProps}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        style={styles.strip}
        contentContainerStyle={styles.pages}
      >
        {recommendations.map((recommendation, index) => (
          <View key={recommendation.id} style={[styles.page, { width }]}>
            <RecommendationCard
              {...handlers}
              recommendation={recommendation}
              position={index}
              total={total}
              isActive={index === active}
              isFocused={isFocused}
            />
          </View>
        ))}
        {showsReferCard ? (
          <View key={REFER_PAGE} style={[styles.page, { width, paddingHorizontal: width * 0.05 }]}>
            <AwareViewWithEvent flow={REFER_AND_EARN_FLOWS.TAX_RECOMMENDATION} />
          </View>
        ) : null}
      </Animated.ScrollView>
      <ExpandingDot
        scrollX={scrollX}
        data={showsReferCard ? [...recommendations, REFER_PAGE] : recommendations}
        dotStyle={styles.dot}
        containerStyle={styles.dots}
        expandingDotWidth={28}
        inactiveDotOpacity={0.8}
        inactiveDotColor={themeColor.grey}
        activeDotColor={themeColor.white}
      />
      {total > 0 ? (
        <PendingFooter scrollX={scrollX} cards={total} isPastCards={active >= total} />
      ) : null}
    </View>
  );
};

/**
 * The negative margin undoes the side margin of the screen. Paging snaps by the width of the
 * strip, so this must equal the width of a page, or the cards would drift further off with each
 * swipe. The pages bring the margin back as padding.
 */
const styles = StyleSheet.create({
  content: { flex: 1, marginHorizontal: -MARGIN_SIDE },
  roomy: { paddingBottom: 24 },
  strip: { flex: 1 },
  pages: { height: '100%', userSelect: 'none' },
  page: { height: '100%', justifyContent: 'flex-end', paddingHorizontal: MARGIN_SIDE },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
  dots: { marginVertical: 16 },
});
