/*
 * Draws a question's title as an accessibility header with the subtitle below it. Either one is
 * left out when absent or empty, the subtitle together with its wrapper, but the outer container
 * stays.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import inputQuestionStyles from './inputQuestionStyles';

export type QuestionTitleProps = {
  title?: string;
  subTitle?: string;
  questionContainerStyle?: StyleProp<ViewStyle>;
  questionTitleTextStyle?: StyleProp<TextStyle>;
  /**
   * A style for the view around the subtitle, not an element to draw.
   */
  subTitleContainer?: StyleProp<ViewStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
};

/**
 * `styles` gathers all remaining props, including unrelated ones from callers that spread their
 * own.
 */
export const QuestionTitle = ({ title = '', subTitle = '', ...styles }: QuestionTitleProps) => (
  <View style={[inputQuestionStyles.questionContainer, styles.questionContainerStyle]}>
    {title ? (
      <Text
        accessibilityRole="header"
        fontWeight="SemiBold"
        style={[inputQuestionStyles.questionTitle, styles.questionTitleTextStyle]}
      >
        {title}
      </Text>
    ) : null}
    {subTitle ? (
      <View style={[inputQuestionStyles.subTitleContainer, styles.subTitleContainer]}>
        <Text style={[inputQuestionStyles.subTitle, styles.subTitleTextStyle]}>{subTitle}</Text>
      </View>
    ) : null}
  </View>
);
