/*
 * Draws a promotional card with a title, a subtitle and a button on the left and a picture on the
 * right, over a gradient. Texts, colours and picture come in as data, with one ready-made set for
 * linking an account. The press is left to the caller, so the card itself neither logs nor
 * navigates.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { ArrowForward } from './ArrowForward';

type ActionCardData = {
  h1: string;
  h2: string;
  font_color: string;
  /**
   * The type demands at least two colours, as a gradient needs a start and an end.
   */
  bg_color_with_gradient: readonly [string, string, ...string[]];
  imageSource: ImageSourcePropType;
  button: { bg_color: string; font_color: string; text: string };
};

export const LINK_ACCOUNT_CARD: ActionCardData = {
  h1: 'Upgrade your Velmor experience',
  h2: 'Connect bank accounts to unleash the power of A.I.',
  font_color: '#EEF5FF',
  bg_color_with_gradient: ['#54657F', '#213446'],
  // A getter, so the picture is looked up when the card is drawn and not while this module loads.
  get imageSource() {
    return assetIndex.linkAccountCard;
  },
  button: { bg_color: '#EEF5FF', font_color: '#213446', text: 'Link now' },
};

/**
 * Longer button texts are cut without an ellipsis: "Link now" fits, while "Connect statements"
 * with its 18 characters would become "Connect statemen".
 */
const LONGEST_BUTTON = 16;
/**
 * Both points are at half the height, which makes the gradient run straight from the left edge to
 * the right.
 */
const FROM_LEFT = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

type Props = {
  cardData: ActionCardData;
  handleOnButtonPress: () => void;
  /**
   * Applied after the card's own style, so it can override the height or the radius.
   */
  cardStyle?: StyleProp<ViewStyle>;
};

export const LinkLaterActionCard = ({ cardData, handleOnButtonPress, cardStyle }: Props) => {
  // The font colour serves the title and the subtitle; the button brings its own for its text and
  // arrow.
  const { h1, h2, font_color, button } = cardData;
  return (
    <LinearGradient
      colors={cardData.bg_color_with_gradient}
      {...FROM_LEFT}
      style={[styles.card, cardStyle]}
    >
      <View style={styles.texts}>
        <Text fontWeight="ExtraBold" color={font_color} numberOfLines={2} style={styles.title}>
          {h1}
        </Text>
        <Text color={font_color} numberOfLines={2} style={styles.subtitle}>
          {h2}
        </Text>
        <Touchable
          onPress={handleOnButtonPress}
          style={[styles.button, { backgroundColor: button.bg_color }]}
        >
          <Text fontWeight="SemiBold" color={button.font_color}>
            {button.text.slice(0, LONGEST_BUTTON)}
          </Text>
          <ArrowForward stroke={button.font_color} />
        </Touchable>
      </View>
      <Image source={cardData.imageSource} resizeMode="contain" style={styles.image} />
    </LinearGradient>
  );
};

/**
 * Card and picture share the height of 189, so change them together. The texts take the width that
 * the 114 of the picture leaves.
 */
const styles = StyleSheet.create({
  card: { height: 189, flexDirection: 'row', overflow: 'hidden', borderRadius: 20 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: 20 },
  title: { fontSize: 20, lineHeight: 26 },
  subtitle: { marginTop: 4, fontSize: 14, lineHeight: 20 },
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
  },
  image: { width: 114, height: 189 },
});
