/*
 * Stacks an optional picture, the title block and the answers, passed as children, so that the
 * kinds of question share one layout and one set of heading props.
 */
import type { ReactNode } from 'react';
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

export type QuestionFrameProps = QuestionTitleProps & {
  imageSource?: ImageSourcePropType;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A picture, if there is one, and the heading of a question above its answers. */
export const QuestionFrame = (props: QuestionFrameProps & { children?: ReactNode }) => {
  // What is not named here goes on to `QuestionTitle`. `ObjectiveQuestion` spreads all its props
  // into this frame, so its option props travel along too, and the title leaves them unread.
  const { imageSource, imageContainerStyle, imageStyle, containerStyle, children, ...heading } =
    props;
  return (
    <View style={[inputQuestionStyles.container, containerStyle]}>
      {imageSource ? (
        <View style={[inputQuestionStyles.imageContainer, imageContainerStyle]}>
          <Image accessible={false} source={imageSource} style={imageStyle} />
        </View>
      ) : null}
      <QuestionTitle {...heading} />
      {children}
    </View>
  );
};
