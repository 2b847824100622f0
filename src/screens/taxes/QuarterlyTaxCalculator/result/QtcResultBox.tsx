/*
 * Draws the box with the outcome of a step, federal and state amounts side by side with a line
 * between them. Amounts and titles come in through props, while the quarter above them is taken
 * from the estimate in the flow's context, so the box has to be drawn inside that flow.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import type { QtcResultBoxData, QtcResultColumn } from '@/contract/records/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { QuarterBadge } from './QuarterBadge';

/**
 * An approximate amount gets an asterisk directly after it, before the smaller secondary text.
 */
const Column = ({ title, amount, secondary_text, is_approximate_amount }: QtcResultColumn) => (
  <View style={boxStyles.column}>
    <Text type="S" color={themeColor.silver} center style={boxStyles.title}>
      {title.toUpperCase()}
    </Text>
    <Text type="L" fontWeight="SemiBold" center>
      {`${wholeDollars(amount)}${is_approximate_amount ? '*' : ''}`}
      {secondary_text ? <Text type="S">{` ${secondary_text}`}</Text> : null}
    </Text>
  </View>
);

export const QtcResultBox = ({ boxData }: { boxData: QtcResultBoxData }) => {
  // The estimate can be null, as it is right after Recalculate; the badge is then left out even if
  // `show_quarter_info` asks for it.
  const { qtcResult } = useQtcFlowContext();
  return (
    <View style={boxStyles.box}>
      {boxData.show_quarter_info && qtcResult ? (
        <QuarterBadge quarter={qtcResult.quarter_info} />
      ) : null}
      <View style={boxStyles.columns}>
        <Column {...boxData.federal_data} />
        <View style={boxStyles.line} />
        <Column {...boxData.state_data} />
      </View>
    </View>
  );
};

const boxStyles = StyleSheet.create({
  box: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.offBlack,
  },
  columns: { flexDirection: 'row' },
  column: { flex: 1, gap: 4, paddingHorizontal: 8 },
  title: { letterSpacing: 1.5 },
  line: { width: 1, backgroundColor: themeColor.black70 },
});
