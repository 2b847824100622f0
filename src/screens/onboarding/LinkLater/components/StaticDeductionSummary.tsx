/*
 * Shows a fixed sample of a deduction summary: the sample pie, three legend rows that each read
 * "$-", and a button that leads to linking. It reads neither expenses nor the store; pie and
 * legend are joined only by the colours of PIE_COLORS. A press logs the click and then runs the
 * function that useConnectStatements handed over at render, which sends an event to the levels
 * flow.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { useConnectStatements } from '../hooks/useConnectStatements';
import { PIE_COLORS, SamplePie } from './SamplePie';

/**
 * The pie has five colours and the legend names three of them, so orange and green have no row.
 * The name is also the React key and has to stay unique.
 */
const LEGEND = [
  { name: 'Deductions', color: PIE_COLORS.yellow },
  { name: 'Possible', color: PIE_COLORS.blue },
  { name: 'Non-Deductions', color: PIE_COLORS.pink },
];

/** Keeps the place of the figures that linking will bring. */
export const StaticDeductionSummary = () => {
  // Being a hook, it has to run at render and not inside the press.
  const connect = useConnectStatements();
  const press = () => {
    logClickEvent({
      short_desc: 'expense_summary',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Connect your statements',
    });
    connect();
  };
  return (
    <View style={styles.panel}>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2} style={styles.title}>
        Deduction summary
      </Text>
      <View style={styles.pie}>
        <SamplePie />
      </View>
      {LEGEND.map(({ name, color }, index) => (
        <View key={name} style={[styles.row, index > 0 && styles.line]}>
          <View style={[styles.mark, { backgroundColor: color }]} />
          <Text style={styles.name}>{name}</Text>
          <Text fontWeight="SemiBold">$-</Text>
        </View>
      ))}
      <Text type="S" center color={themeColor.silver} style={styles.hint}>
        {'You need to link your statements to find\ndeductions & save taxes'}
      </Text>
      <PrimaryButton title="Connect your Statements" onPress={press} />
    </View>
  );
};

/**
 * `line` goes to the second and third row only, which puts two hairlines between three rows.
 * `flex: 1` on the name pushes the amount to the right edge.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: 24,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  title: {
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.black70,
  },
  pie: { alignItems: 'center', marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: themeColor.black60 },
  mark: { width: 16, height: 16, borderRadius: 4 },
  name: { flex: 1 },
  hint: { marginVertical: 16 },
});
