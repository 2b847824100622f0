/*
 * Lays out the card that deductions and the remainder share: an icon, two lines of text, the
 * controls passed as children and an optional strip below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconProps } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  icon: IconProps;
  /**
   * Also read out as the name of the group, so it should differ from row to row.
   */
  title: string;
  subtitle: string;
  /** The amount and what else can be done with the row. */
  children: ReactNode;
  /** Joined to the row. */
  below?: ReactNode;
};

export const SplitRow = ({ icon, title, subtitle, children, below }: Props) => (
  <View role="group" aria-label={title} style={rowStyles.card}>
    <View style={rowStyles.row}>
      <Icon {...icon} />
      <View style={rowStyles.texts}>
        <Text type="BASE" fontWeight="SemiBold">
          {title}
        </Text>
        <Text type="S" color={themeColor.silver}>
          {subtitle}
        </Text>
      </View>
      {children}
    </View>
    {below}
  </View>
);

/**
 * Hidden overflow clips the strip below to the rounded corners. The texts take the free width,
 * which pushes the controls to the right edge.
 */
const rowStyles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: themeColor.black90 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  texts: { flex: 1 },
});
