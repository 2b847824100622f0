/*
 * Draws a pressable row with a picture, one or two lines of text and a chevron. It holds no state,
 * and the whole row is the press target. The caller's styles and text props are applied after the
 * defaults, so they override single values and leave the rest as they are.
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
import { Icon } from '@/kit/Icon';
import { Text, type TextProps } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  /**
   * Missing or empty, the second line is left out and the title stands alone.
   */
  subTitle?: string;
  onPress: () => void;
  iconSource: ImageSourcePropType;
  /**
   * Comes after the default size of 60 by 60: a width of 40 here gives a picture 40 wide and still
   * 60 high.
   */
  iconStyles?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleTextProps?: TextProps;
  subTitleTextProps?: TextProps;
  disabled?: boolean;
};

/** Invites to complete something: a picture, what it is about, and the way there. */
export const CompletePossibleCard = (props: Props) => (
  <Touchable
    activeOpacity={0.8}
    disabled={props.disabled}
    onPress={props.onPress}
    style={[styles.card, props.containerStyle]}
  >
    <Image
      source={props.iconSource}
      resizeMode="contain"
      style={[styles.picture, props.iconStyles]}
    />
    <View style={styles.texts}>
      <Text fontWeight="SemiBold" {...props.titleTextProps}>
        {props.title}
      </Text>
      {props.subTitle ? (
        <Text type="S" {...props.subTitleTextProps}>
          {props.subTitle}
        </Text>
      ) : null}
    </View>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} color={themeColor.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.darkGreenBg,
  },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 4 },
});
