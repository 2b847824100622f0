/*
 * Shows the profession question with a picture, a heading and the picker, and hands the chosen
 * texts to the caller on the way forward or back. The picker hook holds the choices; the screen
 * adds the navigation, the reports and the movement around the keyboard. Focus slides the content
 * up and fades the picture while the buttons are hidden, and blur brings the buttons back. Both
 * ways out save first, then move on, then pass the choices to the picker's own callbacks.
 */
import { useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';
import { questionProfessionOnNextEvent } from '../nextEvents';
import { PickerBody } from './PickerBody';
import { saveEvent } from './pickerEvents';
import { type PickerInputs, useProfessionPicker } from './useProfessionPicker';

const { PROFESSION } = TAX_PROFILE_QUESTIONS;
const HEADING_HEIGHT = 78;
const MOVE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Answer = (questionId: number, answer: string[]) => void;

export type QuestionProfessionScreenProps = PickerInputs & {
  saveAnswer?: Answer;
  getNextQuestion?: Answer;
  getPreviousQuestion?: () => void;
  totalDeductionsCount?: number;
  primaryButtonTitle?: string;
  velmorScreenProps?: VelmorScreenProps;
  /** How far the search field rises while the user types; negative. */
  translateYOutputRange?: number;
};

/** The profession question as a screen of its own, as the tax profile's editor opens it. */
export const QuestionProfessionScreen = (props: QuestionProfessionScreenProps) => {
  const { saveAnswer, getNextQuestion, getPreviousQuestion, primaryButtonTitle = 'Next' } = props;
  const { height } = useWindowDimensions();
  // Without an override the content rises by the picture band and the heading, less 12. On a
  // window 800 high that is -(160 + 78 - 12) = -226.
  const rise = props.translateYOutputRange ?? -(height * 0.2 + HEADING_HEIGHT - 12);
  const picker = useProfessionPicker(props);
  const { chosen, selection, isReported } = picker;
  const [isKeyboardActive, setIsKeyboardActive] = useState(false);
  // A single progress value, 0 at rest and 1 when raised, drives both the slide and the fade, so
  // the two cannot drift apart.
  const moved = useSharedValue(0);
  const raised = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(moved.value, [0, 1], [0, rise]) }],
  }));
  const faded = useAnimatedStyle(() => ({ opacity: 1 - moved.value }));

  const save = () => {
    // The event takes the rows, which also tell whether a choice is custom, while the caller gets
    // plain texts.
    if (isReported) saveEvent(selection, props.totalDeductionsCount);
    saveAnswer?.(PROFESSION, chosen);
  };
  const goNext = () => {
    Keyboard.dismiss();
    if (isReported) questionProfessionOnNextEvent({ primaryButtonTitle, answer: chosen });
    // Clears the query and the results but not the choices, so the calls below still pass on the
    // full answer.
    picker.clear();
    save();
    getNextQuestion?.(PROFESSION, chosen);
    picker.tellCount(chosen);
  };
  const goBack = () => {
    save();
    getPreviousQuestion?.();
    picker.tellCount(chosen);
    // True tells the back handling that the press has been dealt with, so nothing else should act
    // on it.
    return true;
  };
  useBackHandler(goBack);

  const focus = () => {
    setIsKeyboardActive(true);
    moved.value = withTiming(1, MOVE);
  };
  const blur = () => {
    setIsKeyboardActive(false);
    // While results are on view the content stays raised after the keyboard has gone, so the list
    // keeps its room. Only a blur without results lets it slide back.
    if (picker.rows.length === 0) moved.value = withTiming(0, MOVE);
  };

  // The caller's velmorScreenProps are spread last and so win over the settings above them,
  // including the button handlers. Without a choice the primary button is disabled.
  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      buttonCase={isKeyboardActive ? BUTTON_GROUP.NO_BUTTONS : BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={primaryButtonTitle}
      primaryButtonOnPress={goNext}
      primaryButtonDisabled={chosen.length === 0}
      {...props.velmorScreenProps}
    >
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <Animated.View style={raised}>
          <Animated.View style={[styles.band, { height: height * 0.2 }, faded]} aria-hidden>
            <Image source={assetIndex.w2Work} style={styles.picture} />
          </Animated.View>
          <Text fontSize={20} fontWeight="Bold" accessibilityRole="header" style={styles.heading}>
            What do you do for work?
          </Text>
          <Text color={themeColor.silver} style={styles.subHeading}>
            Search and choose all that apply.
          </Text>
          <PickerBody picker={picker} onFocus={focus} onBlur={blur} />
        </Animated.View>
      </ScrollView>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 100, height: 100 },
  heading: { lineHeight: 28 },
  subHeading: { lineHeight: 22, marginTop: 4, marginBottom: 24 },
});
