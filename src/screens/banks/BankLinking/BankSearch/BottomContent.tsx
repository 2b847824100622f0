/*
 * Closes the bank list with a button that goes to Plaid without a chosen bank, above a note on
 * Plaid's certificates.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { isSearching: boolean; openPlaidNormally: (title: string) => void };

/** The way on for a bank that is not in the list. */
export const BottomContent = ({ isSearching, openPlaidNormally }: Props) => {
  // The title is both the label and the argument of openPlaidNormally, so the logged click carries
  // the words the user saw. Any text in the search field switches it, even a single space.
  const title = isSearching ? 'See more banks' : 'Find your bank on Plaid';
  return (
    <View style={styles.footer}>
      <TertiaryButton title={title} onPress={() => openPlaidNormally(title)} />
      <View style={styles.certificate}>
        <assetIndex.PlaidCertificate />
        <Text fontSize={12} color={themeColor.silver}>
          Plaid is ISO27001 and ISO27701 certified
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { gap: 8, paddingVertical: 16 },
  certificate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
