/*
 * Draws hours, minutes and seconds as three boxes of digits parted by colons, with a tag laid over
 * the upper edge of the panel. It keeps no clock: the numbers arrive as props, and whoever passes
 * them does the counting.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { hours: number; minutes: number; seconds: number };

/**
 * Pads to at least two digits: 7 becomes "07", while 120 stays whole, which is why the digit box
 * has a minimum width and not a fixed one.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

const Colon = () => (
  <Text type="L" fontWeight="ExtraBold">
    :
  </Text>
);

const Digits = ({ value }: { value: number }) => (
  <View style={styles.digits}>
    <Text type="L" fontWeight="ExtraBold" color={themeColor.black}>
      {twoDigits(value)}
    </Text>
  </View>
);

/**
 * Being accessible as a whole, the panel is one element to a screen reader, which reads the label
 * instead of loose digits and colons.
 */
export const Counter = ({ hours, minutes, seconds }: Props) => (
  <View
    accessible
    accessibilityRole="timer"
    accessibilityLabel={`Come back in ${hours} hours, ${minutes} minutes, ${seconds} seconds`}
    style={styles.panel}
  >
    <View style={styles.box}>
      <Digits value={hours} />
      <Colon />
      <Digits value={minutes} />
      <Colon />
      <Digits value={seconds} />
    </View>
    <View style={styles.tag}>
      <Tag
        text="Come back in"
        colors={[themeColor.white, themeColor.white]}
        fontColor={themeColor.black}
        semiCircleColor={themeColor.grey}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { alignSelf: 'center', width: 212, marginTop: 40 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 28,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  digits: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 42,
    height: 42,
    borderRadius: 8,
    backgroundColor: themeColor.velmorYellow,
  },
  tag: { position: 'absolute', top: -9, alignSelf: 'center' },
});
