/*
 * Shows a bank's logo from base64 data, or a coloured box with the first letter of its name. The
 * colour is computed from the name alone, so nothing has to be stored. Both forms are hidden from
 * screen readers.
 */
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
  style?: StyleProp<ViewStyle & ImageStyle>;
};

/** A bank has the same one everywhere, whichever place it takes in a list. */
const colorOf = (bankName: string) => {
  // 'AB' gives 65 + 66 = 131; with ten colours that would pick index 1. An empty name gives 0, the
  // first colour.
  const sum = [...bankName].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return CUSTOM_BANK_LOGO_COLORS[sum % CUSTOM_BANK_LOGO_COLORS.length];
};

/** The bank's picture, or its initial on a colour. Its name stands beside it. */
export const BankLogo = (props: BankLogoProps) => {
  const { base64Uri, bankName, customFontSize, style } = props;
  // An empty text falls through to the letter, just like null.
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
  const backgroundColor = colorOf(bankName);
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
