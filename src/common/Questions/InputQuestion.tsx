/*
 * Stacks an optional picture, the question's title and its input fields in one container, top to
 * bottom.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import inputQuestionStyles from './inputQuestionStyles';
import { QuestionTitle, type QuestionTitleProps } from './QuestionTitle';
import type { UserInputField } from './types';
import { UserInput } from './UserInput';

export type InputQuestionProps = QuestionTitleProps & {
  /**
   * Rendered in the given order, with each id as the React key, so ids must be unique within a
   * question. Left out, it counts as an empty list.
   */
  inputFieldProps?: readonly UserInputField[];
  /**
   * Without a source the picture's container isn't rendered either, so it takes no room.
   */
  imageSource?: ImageSourcePropType;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export const InputQuestion = (props: InputQuestionProps) => {
  const { inputFieldProps = [], imageSource, imageContainerStyle, imageStyle } = props;
  // Only containerStyle is held back, for the outer View; the rest, picture and field props
  // included, is spread onto QuestionTitle.
  const { containerStyle, ...heading } = props;
  return (
    <View style={[inputQuestionStyles.container, containerStyle]}>
      {imageSource ? (
        <View style={[inputQuestionStyles.imageContainer, imageContainerStyle]}>
          <Image accessible={false} source={imageSource} style={imageStyle} />
        </View>
      ) : null}
      <QuestionTitle {...heading} />
      {inputFieldProps.map((field) => (
        <UserInput key={field.id} {...field} />
      ))}
    </View>
  );
};

export default InputQuestion;
