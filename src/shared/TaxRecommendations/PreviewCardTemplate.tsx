/*
 * Draws one small pressable card with two texts on the left and a picture on the right. It keeps
 * no state: the texts, the picture and the press handler come in as props. The caller's styles
 * stand last in their style arrays, so they win over the defaults here, which is how a card gets
 * its own background colour.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { themeColor } from '@/kit/theme';
import { GenerateBoldTextString } from './GenerateBoldTextString';
import type { TextSegment } from './types';

type Props = {
  title: readonly TextSegment[];
  subTitle: readonly TextSegment[];
  iconSource: ImageSourcePropType;
  containerStyles?: StyleProp<ViewStyle>;
  iconStyles?: StyleProp<ImageStyle>;
  onPress?: () => void;
  disabled?: boolean;
};

/**
 * One shared handler that does nothing, so a card without onPress still passes a function to
 * Touchable.
 */
const ignore = () => {};

/** A recommendation in a few words, with its picture. */
export const PreviewCardTemplate = (props: Props) => (
  <Touchable
    activeOpacity={0.8}
    disabled={props.disabled}
    onPress={props.onPress ?? ignore}
    style={[styles.card, props.containerStyles]}
  >
    <View style={styles.texts}>
      <GenerateBoldTextString
        text={props.title}
        fontSize={16}
        color={themeColor.offWhite}
        numberOfLines={1}
      />
      <GenerateBoldTextString
        text={props.subTitle}
        fontSize={13}
        color={themeColor.offWhite}
        numberOfLines={3}
        style={styles.subTitle}
      />
    </View>
    <Image
      source={props.iconSource}
      resizeMode="contain"
      style={[styles.picture, props.iconStyles]}
    />
  </Touchable>
);

/**
 * The picture's 92 and the padding of 8 above and below make 108, and the border adds 2. The
 * minimum height therefore matters once iconStyles makes the picture smaller. The texts take the
 * width that is left over.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 108,
    paddingLeft: 16,
    paddingRight: 8,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
  },
  texts: { flex: 1 },
  subTitle: { marginTop: 4 },
  picture: { width: 105, height: 92 },
});
