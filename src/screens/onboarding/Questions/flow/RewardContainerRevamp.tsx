/*
 * Draws the box that shows how many deduction categories are open, with a glow behind it, and
 * opens a carousel of them when pressed. The shared value backGroundGlow sets both the strength of
 * the glow and the swelling of the box, so the two move together. The question id picks the glow
 * image and the border colour from two maps, with a fallback for ids that have no entry. The
 * component's one useState holds whether the overlay is visible; the count, the answer and the
 * glow arrive as props.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { RewardCarouselOverlay } from '@/flows/questions/RewardCarouselOverlay';
import { useFirstPress } from '@/flows/questions/useFirstPress';
import { AnimatedNumber } from '@/kit/AnimatedNumber';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { onboardingRevampCounterColorsMap, onboardingRevampCounterGlowMap } from './counterLooks';
import { Glow } from './Glow';

/**
 * The colour arrives ready chosen, so the box knows nothing about questions and can be drawn
 * without the container.
 */
type CounterBoxProps = {
  currentColor: string;
  backGroundGlow: SharedValue<number>;
  totalDeductionsCount: number;
  hideArrow?: boolean;
};

export const CounterBox = (props: CounterBoxProps) => {
  const { currentColor: borderColor, backGroundGlow, totalDeductionsCount, hideArrow } = props;
  // A glow of 0 leaves the scale at 1, a glow of 1 gives 1.05. Both borders take this same style,
  // so the back box and the front box grow in step.
  const swelling = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + 0.05 * backGroundGlow.value }],
  }));
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.back, { borderColor }, swelling]} />
      <Animated.View style={[styles.front, { borderColor }, swelling]}>
        <AnimatedNumber value={totalDeductionsCount} fontSize={32} />
        <View>
          <Text fontSize={13} fontWeight="SemiBold">
            DEDUCTION
          </Text>
          <Text fontSize={13} fontWeight="SemiBold">
            CATEGORIES
          </Text>
        </View>
        {hideArrow ? null : <Icon type={Icon.TYPE.CHEVRON_DOWN} color={themeColor.white} />}
      </Animated.View>
    </View>
  );
};

/**
 * isPostSignUp goes to the overlay as shouldCountFromTaxProfile, and currentLocalAnswer is handed
 * on to it unread.
 */
type Props = {
  totalDeductionsCount: number;
  currentQuestionId: number;
  currentLocalAnswer: unknown;
  screenName?: string;
  backGroundGlow: SharedValue<number>;
  isDisabled: boolean;
  isPostSignUp: boolean;
};

/** How many deduction categories the answers open up; a press shows which. */
export const RewardContainerRevamp = (props: Props) => {
  // A disabled counter ignores presses and also loses its arrow, so it does not look as if it
  // could be opened.
  const { totalDeductionsCount, currentQuestionId, backGroundGlow, isDisabled } = props;
  const [isOpen, setIsOpen] = useState(false);
  const open = useFirstPress(() => {
    // The text carries the count shown at the press: with 42 categories it reads
    // "42_deduction_categories".
    logClickEvent({
      short_desc: `counter_${props.screenName}`,
      type: CLICK_EVENT_TYPE.IMAGE,
      text: `${totalDeductionsCount}_deduction_categories`,
    });
    setIsOpen(true);
  });
  return (
    <View style={styles.container}>
      <Glow
        image={onboardingRevampCounterGlowMap[currentQuestionId] ?? assetIndex.mealsGlow}
        strength={backGroundGlow}
        top={-40}
      />
      <Touchable disabled={isDisabled} onPress={open}>
        <CounterBox
          currentColor={
            onboardingRevampCounterColorsMap[currentQuestionId] ?? themeColor.velmorGreen
          }
          backGroundGlow={backGroundGlow}
          totalDeductionsCount={totalDeductionsCount}
          hideArrow={isDisabled}
        />
      </Touchable>
      <RewardCarouselOverlay
        initialAnimationvalue={-50}
        isVisible={isOpen}
        categoryCount={totalDeductionsCount}
        activeQuestionId={currentQuestionId}
        localStateAnswers={props.currentLocalAnswer}
        shouldCountFromTaxProfile={props.isPostSignUp}
        hideCarousel={() => setIsOpen(false)}
      />
    </View>
  );
};

/**
 * The two boxes lie absolutely, so they add nothing to the size of their parent and it needs fixed
 * numbers. The front box starts at 14 and is 57 high, which makes the 71 of the parent; the upper
 * 14 points of the back box show above it.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', marginBottom: 18 },
  box: { width: 229, height: 71, alignItems: 'center' },
  back: {
    position: 'absolute',
    top: 0,
    width: 200,
    height: 30,
    borderWidth: 0.5,
    borderRadius: 16,
    backgroundColor: themeColor.offBlack,
  },
  front: {
    position: 'absolute',
    top: 14,
    width: 229,
    height: 57,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 0.5,
    borderRadius: 8,
    backgroundColor: themeColor.black80,
  },
});
