import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BASE_64_IMAGE_PREFIX, CUSTOM_BANK_LOGO_COLORS } from '@/constants/categories';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type BankLogoProps = {
  base64Uri?: string | null;
  bankName: string;
  customFontSize?: number;
  /** Tells banks without a picture apart when several stand together. */
  colorIndex?: number;
  style?: StyleProp<ViewStyle & ImageStyle>;
};

/** The bank's picture, or its initial on a colour. Its name stands beside it. */
export const BankLogo = (props: BankLogoProps) => {
  const { base64Uri, bankName, customFontSize, colorIndex = 0, style } = props;
  if (base64Uri) {
    return (
      <Image
        source={{ uri: `${BASE_64_IMAGE_PREFIX}${base64Uri}` }}
        style={style}
        alt=""
        aria-hidden
      />
    );
  }
  const colors = CUSTOM_BANK_LOGO_COLORS;
  const backgroundColor = colors[colorIndex % colors.length] ?? colors[0];
  return (
    <View aria-hidden style={[style, styles.letter, { backgroundColor }]}>
      <Text
        fontWeight="Bold"
        fontSize={customFontSize}
        color={themeColor.black}
        style={styles.initial}
      >
        {[...bankName][0]}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  letter: { alignItems: 'center', justifyContent: 'center' },
  initial: { textTransform: 'capitalize' },
});
