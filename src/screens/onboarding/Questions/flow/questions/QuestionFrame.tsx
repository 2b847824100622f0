/*
 * Lays out a question: an animated picture with an optional glow above, and a bottom sheet with
 * the heading and the options below. The index of the question picks its sheet ref and its
 * sideways offset from the lists that the flow shares among the questions, so the flow can move
 * both from outside. The sheet reports how much room is left above it, and the picture takes that
 * height.
 */
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { useIsInFront } from '@/kit/navigation/useIsInFront';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { Glow } from '../Glow';
import {
  OnboardingRevampBottomSheet,
  type OnboardingRevampBottomSheetProps,
} from '../OnboardingRevampBottomSheet';
import type { OnboardingQuestionFlowValue } from '../types';

/** What every question gets from its flow. */
export type QuestionProps = Pick<
  OnboardingQuestionFlowValue,
  'bottomSheetRefs' | 'lottieTranslateXRefs' | 'saveAnswerToLocal'
> & { answer: unknown; currentQuestionIndex: number };

/**
 * The answer and its saving stay with the question itself; the frame only lays out the children it
 * is given.
 */
type Props = Omit<QuestionProps, 'answer' | 'saveAnswerToLocal'> & {
  animation: object;
  glow?: { image: ImageSourcePropType; strength: SharedValue<number> };
  heading: string;
  subHeading?: string;
  /**
   * Spread after the frame's own snapPoints, topInset and onRoomAbove, so a question can replace
   * these; the profession question sets topInset to 0. The ref comes after the spread and stays
   * with the flow.
   */
  sheetProps?: OnboardingRevampBottomSheetProps;
  children: ReactNode;
};

/**
 * Used as the margin above the picture and as the top inset of the sheet, so that both leave the
 * same strip free for the counter.
 */
const COUNTER_HEIGHT = 101;
/**
 * With less room than this the picture gets a height of 0 instead of a sliver: 39 gives 0, 40
 * gives 40.
 */
const LEAST_PICTURE = 40;
/** On a small window the options need the room more than the picture. */
export const useIsSmallWindow = () => useWindowDimensions().height < 800;

/**
 * In force below a window height of 800, so at 799 but not at 800.
 */
const SMALL_SNAP_POINTS = ['78%', '100%'];

/** A picture above, and below it the sheet with the question. */
export const QuestionFrame = (props: Props) => {
  const { currentQuestionIndex: index, glow, heading, subHeading } = props;
  // Without an entry for this index the picture simply stays at 0.
  const offset = props.lottieTranslateXRefs[index];
  const isSmall = useIsSmallWindow();
  // Undefined until the sheet first reports. Up to then the picture has 40% of the height, or 22%
  // on a small window; afterwards the measured height comes last in the style list and wins.
  const [roomAbove, setRoomAbove] = useState<number>();
  // The question that is left stays for a moment, and has this in the same place.
  const hasBackground = useIsInFront();
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset?.value ?? 0 }] }));
  return (
    <View style={styles.screen}>
      {glow && hasBackground ? <Glow {...glow} top={-128} /> : null}
      <View style={styles.belowCounter} aria-hidden>
        <View
          style={[
            styles.pictures,
            isSmall && styles.smallPictures,
            roomAbove !== undefined && {
              height: roomAbove < LEAST_PICTURE ? 0 : roomAbove,
              overflow: 'hidden',
            },
          ]}
        >
          {hasBackground ? (
            <Image source={assetIndex.lines} resizeMode="stretch" style={styles.lines} />
          ) : null}
          <Animated.View style={[styles.animation, moved]}>
            <Animation source={props.animation} style={styles.fill} />
          </Animated.View>
        </View>
      </View>
      <OnboardingRevampBottomSheet
        snapPoints={isSmall ? SMALL_SNAP_POINTS : undefined}
        topInset={COUNTER_HEIGHT}
        onRoomAbove={setRoomAbove}
        {...props.sheetProps}
        ref={props.bottomSheetRefs.current[index]}
      >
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
 * The screen clips its content, because the picture can be moved sideways past the edge. The
 * maxHeight of the animation lets it shrink with the room above the sheet instead of keeping its
 * 143 points.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  belowCounter: { flex: 1, marginTop: COUNTER_HEIGHT },
  pictures: { height: '40%', alignItems: 'center', justifyContent: 'center' },
  smallPictures: { height: '22%' },
  lines: { position: 'absolute', width: '100%', height: 60 },
  animation: { width: 211, height: 143, maxHeight: '100%' },
  fill: { width: '100%', height: '100%' },
  heading: { lineHeight: 28 },
  subHeading: { marginTop: 4 },
  options: { marginTop: 24 },
});
