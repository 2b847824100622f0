import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  /** Read out; both cards begin with the same words. */
  name: string;
  isCurrent: boolean;
  onPress: () => void;
  /** The second day of a routine that comes twice a month. */
  secondDay?: string;
  children: ReactNode;
};

/** One of two ways to name a day of the month. Only the current one can be changed. */
export const ModeCard = ({ name, isCurrent, onPress, secondDay, children }: Props) => (
  <View style={[styles.card, isCurrent ? styles.current : styles.other]}>
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={isCurrent}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, !isCurrent && styles.above]}
    />
    <View style={styles.title}>
      <Icon
        type={isCurrent ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
        color={isCurrent ? themeColor.velmorGreen : themeColor.offWhite}
      />
      <Text fontWeight="SemiBold">Monthly on</Text>
    </View>
    <View style={styles.choosers}>{children}</View>
    {secondDay ? <Text>{secondDay}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  current: { borderColor: themeColor.velmorGreen },
  other: { borderColor: themeColor.black90, opacity: 0.3 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  choosers: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Only a current card lets its choosers be touched.
  above: { zIndex: 1 },
});
