/*
 * Lays out the text types, loading placeholders, buttons in several states and the icons for
 * comparison by eye. Texts and icons are read from the kit's own tables, so new entries appear by
 * themselves, whereas a new button component has to be added to the list by hand.
 */
import { StyleSheet, View } from 'react-native';
import { TEXT_TYPES, type TextType } from '@/constants/typography';
import {
  HyperLinkButton,
  PrimaryButton,
  SecondaryButton,
  SecondaryWhiteButton,
  TertiaryButton,
  WhiteButton,
} from '@/kit/Buttons';
import { Icon, TYPE } from '@/kit/Icon';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export const title = 'Text, buttons, icons';

/**
 * Resolves after two seconds, so each press has a handler that stays pending long enough to watch
 * what the button does meanwhile.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 2000));
/**
 * Each of these is drawn normal, disabled and small. The list never changes order, which is why
 * its index can serve as the key.
 */
const buttons = [PrimaryButton, SecondaryButton, SecondaryWhiteButton, TertiaryButton, WhiteButton];

/**
 * `reverse` works in place, but on the fresh array from `Object.keys`, so `TEXT_TYPES` keeps its
 * order.
 */
export default function Basics() {
  return (
    <View style={styles.stack}>
      {(Object.keys(TEXT_TYPES) as TextType[]).reverse().map((type) => (
        <Text key={type} type={type} numberOfLines={1}>
          {type} Deductions
        </Text>
      ))}
      <ShimmerProvider isLoading>
        <Text type="BASE" placeHolderWidth={180}>
          Loading
        </Text>
        <Text type="S" placeHolderWidth={120}>
          Loading
        </Text>
      </ShimmerProvider>
      {buttons.map((Button, index) => (
        <View key={index} style={styles.stack}>
          <Button title="Continue" onPress={wait} />
          <Button title="Disabled" onPress={wait} disabled />
          <Button title="Small" size="S" onPress={wait} />
        </View>
      ))}
      <PrimaryButton title="Something failed" onPress={wait} isError />
      <PrimaryButton title="Loading" onPress={wait} isLoading />
      <HyperLinkButton title="Read the terms" onPress={wait} />
      <View style={styles.icons}>
        {(Object.keys(TYPE) as (keyof typeof TYPE)[]).map((type) => (
          <Icon key={type} type={TYPE[type]} color={themeColor.white} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 12, marginBottom: 12 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
