/*
 * Shows a fixed placeholder where the expenses will be listed: a heading, a picture and a line of
 * text, centred in the safe area. It takes no props, keeps no state and reads nothing from the
 * store, so it looks the same for each user.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';

/** Leaves the back button to the tabs, which lead home. */
export const ExpenseTab = () => (
  <SafeArea style={styles.screen}>
    <Text type="H5" fontWeight="SemiBold" center accessibilityRole="header">
      Coming Soon!
    </Text>
    <Image source={assetIndex.comingSoon} style={styles.picture} resizeMode="contain" />
    <Text center color={themeColor.silver}>
      All your expenses will be listed here.
    </Text>
  </SafeArea>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: themeColor.defaultBGColor,
  },
  picture: { width: 200, height: 200 },
});
