/*
 * Draws a question that fills the screen, with radio buttons or checkboxes, and connects Next and
 * both ways back to the callbacks of the flow. The parent owns the selection: a press goes out
 * through onPress and returns as a new selected prop. On leaving in either direction the selection
 * is saved first and the flow is told to move afterwards. The content starts in a scroll view that
 * measures it, and moves to a plain view aligned to the bottom if it turns out to fit.
 */
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { ONBOARDING_QUESTION_NON_CONTENT_HEIGHT } from '@/constants/environment';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useBackHandler } from '@/kit/hooks';
import { OnboardingScrollView, type OnboardingScrollViewProps } from '@/kit/OnboardingScrollView';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';
import type { QuestionOption } from '../questionTexts';

/** How a flow or an editor drives a question that fills the screen. */
export type ClassicQuestionProps<Answer> = Pick<
  OnboardingScrollViewProps,
  'gradientPosition' | 'arrowPosition'
> & {
  answer?: Answer;
  appFlow?: string;
  primaryButtonTitle?: string;
  /**
   * Called on the way forward and on the way back. Going back passes on the selection even when it
   * is empty, since only Next is disabled then.
   */
  saveAnswer?: (questionId: number, answer: Answer) => void;
  getNextQuestion?: () => void;
  getPreviousQuestion?: () => void;
  /**
   * Asked once, when the question mounts. Null or undefined leaves the picture out.
   */
  getQuestionImage?: (questionId: number) => ImageSourcePropType | null | undefined;
  /**
   * Spread last onto the screen, so a prop given here replaces the one the question sets. A
   * replaced primaryButtonOnPress has to save the answer and move on by itself.
   */
  velmorScreenProps?: VelmorScreenProps;
};

/**
 * The inherited answer is what the question was opened with, while selected is what the parent
 * holds now. Only selected is drawn and saved here.
 */
type Props<Answer> = ClassicQuestionProps<Answer> & {
  questionId: number;
  heading: string;
  subHeading: string;
  /** A line of its own below the others. */
  hint?: string;
  options: readonly QuestionOption[];
  selected: Answer;
  onPress: (option: QuestionOption) => void;
  /**
   * Runs before the answer is saved and the flow moves on. Going back skips it.
   */
  onNext?: () => void;
};

/**
 * Label for an option with a subtitle; an option without one passes its title as plain text and
 * leaves the coloring to the checkbox.
 */
const Option = ({ title, subtitle, isChecked }: QuestionOption & { isChecked: boolean }) => (
  <View style={styles.lines}>
    <Text color={isChecked ? themeColor.white : themeColor.silver}>{title}</Text>
    <Text fontSize={13} color={isChecked ? themeColor.white : themeColor.silver}>
      {subtitle}
    </Text>
  </View>
);

export const ClassicQuestion = <Answer extends string | readonly string[]>(
  props: Props<Answer>,
) => {
  const { questionId, options, selected, saveAnswer, getNextQuestion, getPreviousQuestion } = props;
  // Zero means not measured yet and keeps the scroll view in place for the first layout.
  const [contentHeight, setContentHeight] = useState(0);
  // The initializer runs once per mount, so a new getQuestionImage or questionId on a later render
  // does not swap the picture.
  const [image] = useState(() => props.getQuestionImage?.(questionId));
  const { height } = useWindowDimensions();
  const room = height - ONBOARDING_QUESTION_NON_CONTENT_HEIGHT;
  // A window height of 799 gives a picture of 72, a height of 800 gives 80.
  const imageSize = height < 800 ? 72 : 80;
  // The shape of the answer picks the control: '' or 'Never' gives radio buttons, [] or
  // ['Flights'] gives checkboxes. A question without an answer must therefore start with the empty
  // value of its own type.
  const isRadio = typeof selected === 'string';

  const goBack = () => {
    saveAnswer?.(questionId, selected);
    getPreviousQuestion?.();
  };
  // True reports the press as handled, so the default back action does not run on top of
  // getPreviousQuestion.
  useBackHandler(() => {
    goBack();
    return true;
  });
  // The save comes before the move, so getNextQuestion can count on saveAnswer having been called
  // with the current selection.
  const goOn = () => {
    props.onNext?.();
    saveAnswer?.(questionId, selected);
    getNextQuestion?.();
  };

  const content = (
    <View style={styles.column}>
      {image ? (
        <Image
          source={image}
          aria-hidden
          style={[styles.image, { width: imageSize, height: imageSize }]}
        />
      ) : null}
      <Text fontSize={24} fontWeight="Bold" accessibilityRole="header">
        {props.heading}
      </Text>
      <Text color={themeColor.silver} style={styles.subHeading}>
        {props.hint ? `${props.subHeading}\n${props.hint}` : props.subHeading}
      </Text>
      <View role={isRadio ? 'radiogroup' : undefined}>
        {options.map((option) => {
          // A single answer needs full equality, because includes on a string also matches parts
          // of it: 'Mostly (>5/month)' includes 'Mostly'.
          const isChecked = isRadio ? selected === option.value : selected.includes(option.value);
          const { title, subtitle } = option;
          return (
            <CheckBoxWithTitle
              key={option.value}
              isRadio={isRadio}
              checked={isChecked}
              title={subtitle ? <Option {...option} isChecked={isChecked} /> : title}
              accessibilityLabel={subtitle ? `${title}, ${subtitle}` : title}
              onPress={() => props.onPress(option)}
            />
          );
        })}
      </View>
    </View>
  );
  // With a room of 600, a measured height of 550 switches to the view aligned to the bottom, while
  // 650 stays in the scroll view and turns scrolling on. A change of the window height moves the
  // limit without a new measurement. The check on selected.length disables Next for both '' and
  // [].
  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={props.primaryButtonTitle ?? 'Next'}
      primaryButtonOnPress={goOn}
      primaryButtonDisabled={selected.length === 0}
      {...props.velmorScreenProps}
    >
      {contentHeight > 0 && contentHeight <= room ? (
        <View style={styles.fitting}>{content}</View>
      ) : (
        <OnboardingScrollView
          scrollEnabled={contentHeight > room}
          onContentSizeChange={(_, measured) => setContentHeight(measured)}
          gradientPosition={props.gradientPosition}
          arrowPosition={props.arrowPosition}
        >
          {content}
        </OnboardingScrollView>
      )}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  fitting: { flex: 1, justifyContent: 'flex-end' },
  column: { paddingBottom: 30 },
  image: { alignSelf: 'center', marginBottom: 24 },
  subHeading: { marginTop: 4, marginBottom: 24 },
  lines: { flex: 1, marginLeft: 10 },
});
