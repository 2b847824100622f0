/*
 * Draws a pressable row for one account action, with a chevron when it can be used and a loader
 * when it cannot.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * `isBusy` does three things at once: it disables the press, greys the title and swaps the chevron
 * for the loader. Left out, the row is usable.
 */
type Props = { title: string; isBusy?: boolean; onPress: () => void };

export const ActionRow = ({ title, isBusy = false, onPress }: Props) => (
  <Touchable disabled={isBusy} onPress={onPress} style={styles.row}>
    <Text color={isBusy ? themeColor.silver : themeColor.white} style={styles.title}>
      {title}
    </Text>
    {isBusy ? (
      <Image source={assetIndex.yellowLoader} style={styles.loader} alt="" />
    ) : (
      <Icon type="CHEVRON_RIGHT" color={themeColor.white} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  title: { flex: 1 },
  loader: { width: 24, height: 24 },
});
