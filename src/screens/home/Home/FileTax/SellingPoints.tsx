/*
 * Lists the fixed arguments for filing here, each with a tick in a round badge.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The texts double as keys of the rows, so no two may be the same.
 */
const POINTS = [
  'Expert CPAs will file your taxes',
  'Includes audit insurance',
  'Accounts for federal and state taxes',
];

export const SellingPoints = () => (
  <View style={styles.list}>
    {POINTS.map((point) => (
      <View key={point} style={styles.row}>
        <View style={styles.badge}>
          <Image source={assetIndex.tickMark} tintColor={themeColor.velmorGreen} />
        </View>
        <Text type="BASE" color={themeColor.offWhite} style={styles.text}>
          {point}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The suffix 1A adds an alpha of 26/255, about a tenth, to the green; this works as long as that
 * colour is written as six hex digits.
 */
const styles = StyleSheet.create({
  list: { gap: 16, marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${themeColor.velmorGreen}1A`,
  },
  text: { flexShrink: 1 },
});
