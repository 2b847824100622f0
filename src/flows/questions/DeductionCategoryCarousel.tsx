import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { NumberedDots } from '@/kit/NumberedDots';
import { SnapCarousel } from '@/kit/SnapCarousel';
import { logClickEvent } from '@/services/analytics/events';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import { CategoryCard } from './CategoryCard';
import { getCarouselDataFromHelper } from './carouselItems';

const SMALL_SCREEN_BELOW = 680;

export type DeductionCategoryCarouselProps = {
  activeQuestionId?: number;
  /** The answer to the active question, which is not saved yet. */
  localStateAnswers?: unknown;
  /** Reads the answers of the tax profile, not those given before the sign-up. */
  shouldCountFromTaxProfile?: boolean;
};

/**
 * The deduction categories that the user's answers have unlocked, one card for each question. The
 * cards are made when the carousel opens and stay the same while it is open.
 */
export const DeductionCategoryCarousel = (props: DeductionCategoryCarouselProps) => {
  const { activeQuestionId, localStateAnswers, shouldCountFromTaxProfile } = props;
  const { width, height } = useWindowDimensions();
  const [items] = useState(() => {
    const state = getState();
    const answers = shouldCountFromTaxProfile
      ? getCurrentAppYearTaxProfileDetails(state)
      : state.preSignUpQuestions;
    return getCarouselDataFromHelper(answers, activeQuestionId, localStateAnswers);
  });
  const [current, setCurrent] = useState(() =>
    Math.max(
      items.findIndex(({ questionID }) => questionID === activeQuestionId),
      0,
    ),
  );
  if (items.length === 0) return null;

  const onSettle = (index: number) => {
    setCurrent(index);
    const { SWIPE } = CLICK_EVENT_TYPE;
    logClickEvent({ short_desc: 'swipe_counterpoup', type: SWIPE, screen: 'Counterpopup' });
  };
  const isSmall = height < SMALL_SCREEN_BELOW;
  return (
    <View>
      <SnapCarousel
        items={items}
        keyOf={({ questionID }) => questionID}
        renderItem={(item) => (
          <CategoryCard item={item} width={width * 0.8} height={isSmall ? 420 : 464} />
        )}
        snapWidth={width * 0.75}
        index={current}
        onSettle={onSettle}
        inactiveOpacity={0.4}
        inactiveScale={0.7}
        style={{ height: isSmall ? 470 : 550 }}
      />
      <NumberedDots
        dotsLength={items.length}
        activeDotIndex={current}
        onPress={onSettle}
        containerStyle={height > SMALL_SCREEN_BELOW && styles.roomyDots}
      />
    </View>
  );
};

const styles = StyleSheet.create({ roomyDots: { marginVertical: 20 } });
