/*
 * Nests a text for each segment inside one outer text, so that the segments flow on as a single
 * paragraph and the line limit counts for them together.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import type { TextSegment } from './types';

type Props = {
  text: readonly TextSegment[];
  fontSize?: number;
  color?: string;
  numberOfLines?: number;
  center?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One text whose parts differ in weight. */
export const GenerateBoldTextString = (props: Props) => {
  const { text, fontSize = themefonts.font16, color = themeColor.white } = props;
  // Given to the outer text and to each segment, so that segments differ in weight alone.
  const look = { fontSize, color };
  return (
    <View style={props.style}>
      <Text {...look} center={props.center} numberOfLines={props.numberOfLines}>
        {text.map((segment, index) => (
          <Text key={`${index}-${segment.text}`} {...look} fontWeight={segment.fontWeight}>
            {segment.text}
          </Text>
        ))}
      </Text>
    </View>
  );
};
