/*
 * Puts the yes-or-no question about a learning card on the last slide and shows the answer once
 * there is one. State and handlers come from `useFeedback`: a press on an `Option` sets `chosen`,
 * Submit stores it and starts `meeting`, and Edit clears both. While `chosen` is set, the two
 * options stay mounted, so the faces can move together after Submit. An answer from an earlier
 * visit has no `chosen`, and `SettledAnswer` shows it without motion.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { LearningCardFeedbackState } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SlideFrame } from './SlideFrame';
import { type Answer, useFeedback } from './useFeedback';

const { POSITIVE, NEGATIVE } = LearningCardFeedbackState;

/**
 * Serves both as the visible text and as the name that screen readers give the radio.
 */
const LABELS = { [POSITIVE]: 'Yes', [NEGATIVE]: 'No' };
const faceOf = (answer: Answer) =>
  answer === POSITIVE ? assetIndex.happyFeedback : assetIndex.sadFeedback;
const greyFaceOf = (answer: Answer) =>
  answer === POSITIVE ? assetIndex.disableHappy : assetIndex.disableSad;

/**
 * A face is 48 wide and high until its answer is submitted, then grows to 56. `SettledAnswer`
 * starts at 56, so both ways of showing an answer end at the same size.
 */
const SMALL = 48;
const LARGE = 56;
const OPTION_WIDTH = 90;

type OptionProps = {
  answer: Answer;
  chosen?: Answer;
  isDisabled: boolean;
  meeting: SharedValue<number>;
  onPress: () => void;
};

/**
 * One of the two radios. Before a choice both faces are grey at full strength; after it the chosen
 * one takes its colour and the other turns faint.
 */
const Option = ({ answer, chosen, isDisabled, meeting, onPress }: OptionProps) => {
  const isMarked = answer === chosen;
  // The options stand side by side, each 90 wide, with their centres at 45 and 135. Moving Yes by
  // +45 and No by -45 brings both to 90, the middle of the row. This relies on Yes being rendered
  // first and on the row having no gap.
  const travel = answer === POSITIVE ? OPTION_WIDTH / 2 : -OPTION_WIDTH / 2;
  // Both options slide, but only the one not chosen fades, so a single face is left at the meeting
  // point.
  const moved = useAnimatedStyle(() => ({
    opacity: isMarked ? 1 : 1 - meeting.value,
    transform: [{ translateX: meeting.value * travel }],
  }));
  const sized = useAnimatedStyle(() => {
    // Halfway through, at 0.5, the chosen face measures 52.
    const size = isMarked ? interpolate(meeting.value, [0, 1], [SMALL, LARGE]) : SMALL;
    return { width: size, height: size };
  });
  // The option that has faded out is hidden from screen readers too, as it still lies under the
  // chosen one.
  return (
    <Animated.View style={moved} aria-hidden={isDisabled && !isMarked}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={LABELS[answer]}
        aria-checked={isMarked}
        disabled={isDisabled}
        onPress={onPress}
        style={styles.option}
      >
        <View style={styles.face}>
          <Animated.Image
            source={isMarked ? faceOf(answer) : greyFaceOf(answer)}
            style={[sized, chosen && !isMarked && styles.faint]}
          />
        </View>
        <Text
          type="BASE"
          fontWeight={isMarked ? 'SemiBold' : 'Regular'}
          color={isMarked ? themeColor.white : themeColor.silver}
        >
          {LABELS[answer]}
        </Text>
      </Touchable>
    </Animated.View>
  );
};

/**
 * Takes the width of an `Option`, so it looks like the chosen one after the faces have met.
 */
const SettledAnswer = ({ answer }: { answer: Answer }) => (
  <View style={styles.option}>
    <Image source={faceOf(answer)} style={styles.settled} />
    <Text type="BASE" fontWeight="SemiBold">
      {LABELS[answer]}
    </Text>
  </View>
);

type LinkProps = { title: string; isDisabled?: boolean; onPress: () => void };

/**
 * Without a choice Submit is faint and takes no press. The hit slop widens the touch area beyond
 * the short text.
 */
const Link = ({ title, isDisabled, onPress }: LinkProps) => (
  <Touchable
    disabled={isDisabled}
    onPress={onPress}
    hitSlop={12}
    style={isDisabled && styles.faint}
  >
    <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
      {title}
    </Text>
  </Touchable>
);

/** Asks whether the learning card of this name has helped. */
export const FeedbackCard = ({ name }: { name: string }) => {
  const feedback = useFeedback(name);
  const { answered, chosen, meeting } = feedback;
  // Once an answer is stored the radios are locked, and only Edit opens them again.
  const shared = { chosen, meeting, isDisabled: answered !== undefined };
  return (
    <SlideFrame title="Your feedback">
      <LinearGradient
        colors={['#232B2B', themeColor.black2]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.box}
      >
        <Text type="BASE" center>
          Was this tip useful?
        </Text>
        {answered && !chosen ? (
          <SettledAnswer answer={answered} />
        ) : (
          <View style={styles.options} role="radiogroup">
            <Option answer={POSITIVE} onPress={feedback.onPositiveFeedbackPress} {...shared} />
            <Option answer={NEGATIVE} onPress={feedback.onNegativeFeedbackPress} {...shared} />
          </View>
        )}
        <View style={styles.foot}>
          {answered ? (
            <>
              <View style={styles.thanks}>
                <Image source={assetIndex.congratsConfetti} style={styles.confetti} />
                <Text type="S">Thanks for sharing the feedback</Text>
              </View>
              <Link title="Edit" onPress={feedback.onEditFeedbackPress} />
            </>
          ) : (
            <Link title="Submit" isDisabled={!chosen} onPress={feedback.onSubmitFeedbackPress} />
          )}
        </View>
      </LinearGradient>
    </SlideFrame>
  );
};

/**
 * `face` is as high as the large size from the start, so the label below stays put while the face
 * grows.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', gap: 16, padding: 16, borderRadius: 12 },
  options: { flexDirection: 'row' },
  option: { width: OPTION_WIDTH, alignItems: 'center', gap: 4 },
  face: { height: LARGE, justifyContent: 'center' },
  settled: { width: LARGE, height: LARGE },
  faint: { opacity: 0.4 },
  // As high before the thanks as with them, so that the card does not grow.
  foot: {
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    marginTop: 'auto',
  },
  thanks: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  confetti: { width: 28, height: 28 },
});
