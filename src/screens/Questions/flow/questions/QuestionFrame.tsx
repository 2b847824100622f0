/*
 * Gives the questions their common layout: a picture with an optional glow in the upper part, and
 * a bottom sheet holding heading, subheading and the options passed as children. The flow owns one
 * sheet ref and one horizontal offset per question, and the frame picks its own by
 * currentQuestionIndex. Through these the flow can move the sheet and the picture from outside,
 * without the question taking part.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { Animation } from '@/platform/animation';
import {
  OnboardingRevampBottomSheet,
  type OnboardingRevampBottomSheetProps,
} from '../OnboardingRevampBottomSheet';
import type { OnboardingQuestionFlowValue } from '../types';

/** What every question gets from its flow. */
export type QuestionProps = Pick<
  OnboardingQuestionFlowValue,
  'answer' | 'bottomSheetRefs' | 'lottieTranslateXRefs' | 'saveAnswerToLocal'
> & { currentQuestionIndex: number };

/**
 * The answer and its saving are left out because the frame only lays things out; the question
 * around it handles both.
 */
type Props = Omit<QuestionProps, 'answer' | 'saveAnswerToLocal'> & {
  animation: object;
  /**
   * The strength is a shared value used as opacity, so the glow can fade without rendering the
   * frame again.
   */
  glow?: { image: ImageSourcePropType; strength: SharedValue<number> };
  heading: string;
  subHeading?: string;
  sheetProps?: OnboardingRevampBottomSheetProps;
  children: ReactNode;
};

/**
 * A component of its own, because its hook needs a strength to read and hooks may not be called
 * conditionally; the frame simply leaves it out when there is no glow.
 */
const Glow = ({ image, strength }: NonNullable<Props['glow']>) => {
  const glowing = useAnimatedStyle(() => ({ opacity: strength.value }));
  return <Animated.Image source={image} style={[styles.glow, glowing]} aria-hidden />;
};

/** A picture above, and below it the sheet with the question. */
export const QuestionFrame = (props: Props) => {
  const { currentQuestionIndex: index, glow, heading, subHeading } = props;
  const offset = props.lottieTranslateXRefs[index];
  // Without an offset for this index the picture stays in its place, at 0.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset?.value ?? 0 }] }));
  return (
    <View style={styles.screen}>
      {glow ? <Glow {...glow} /> : null}
      <View style={styles.pictures} aria-hidden>
        <Image source={assetIndex.lines} style={styles.lines} />
        <Animated.View style={moved}>
          <Animation source={props.animation} style={styles.animation} />
        </Animated.View>
      </View>
      <OnboardingRevampBottomSheet {...props.sheetProps} ref={props.bottomSheetRefs.current[index]}>
        <Text fontSize={20} fontWeight="Bold" accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
        {subHeading ? (
          <Text color={themeColor.silver} style={styles.subHeading}>
            {subHeading}
          </Text>
        ) : null}
        <View style={styles.options}>{props.children}</View>
      </OnboardingRevampBottomSheet>
    </View>
  );
};

/**
 * The glow begins 128 above the top edge, which is why the screen hides its overflow. It lies
 * behind the pictures, being drawn first, and lets touches through.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: themeColor.onbRevampBgColor },
  glow: { position: 'absolute', top: -128, width: '100%', pointerEvents: 'none' },
  pictures: { height: '40%', alignItems: 'center', justifyContent: 'center' },
  lines: { position: 'absolute', width: 376, height: 60 },
  animation: { width: 211, height: 143 },
  heading: { lineHeight: 28 },
  subHeading: { marginTop: 4 },
  options: { marginTop: 24 },
});
