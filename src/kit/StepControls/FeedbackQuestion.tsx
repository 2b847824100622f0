/*
 * Shows a heading over a radio group and reports a press as the question's id with the option's
 * text. It keeps no selection of its own: the mark moves only when the caller passes another
 * selectedOption.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { MARGIN_SIDE } from '../VelmorScreen/margin';
import { OnboardingRevampCheckBox } from './OptionRow';

export type FeedbackQuestionProps<Id = unknown> = {
  questionTitle: string;
  questionId: Id;
  /**
   * Each text is key, title, value and answer in one, so the options of a question must differ.
   */
  options: readonly string[];
  /**
   * Null, undefined or a text that is not among the options leaves every row unchecked.
   */
  selectedOption?: string | null;
  updateAnswer: (questionId: Id, answer: string) => void;
};

/** A question with one answer. */
export const FeedbackQuestion = <Id,>(props: FeedbackQuestionProps<Id>) => (
  <View style={styles.page}>
    <Text fontSize={20} fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
      {props.questionTitle}
    </Text>
    <View role="radiogroup">
      {props.options.map((option) => (
        <OnboardingRevampCheckBox
          key={option}
          isRadio
          title={option}
          value={option}
          isChecked={props.selectedOption === option}
          onPress={(answer) => props.updateAnswer(props.questionId, answer)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingRight: MARGIN_SIDE },
  title: { marginBottom: 24 },
});
