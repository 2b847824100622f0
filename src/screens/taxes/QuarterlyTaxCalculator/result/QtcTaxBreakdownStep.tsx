/*
 * Lays out one step of the tax summary: its number and title, the table of amounts, then the
 * result box and the notes, both left out when the step has none.
 */
import { StyleSheet, View } from 'react-native';
import type { QtcBreakdownStep } from '@/contract/records/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { QtcResultBox } from './QtcResultBox';
import { QtcTaxTable } from './QtcTaxTable';

type Props = { breakDownStepData: QtcBreakdownStep; stepNumber: number };

/**
 * Each note is its own key, so the notes of a step must differ from one another.
 */
export const QtcTaxBreakdownStep = ({ breakDownStepData: step, stepNumber }: Props) => (
  <View style={stepStyles.step}>
    <View>
      <Text type="S" fontWeight="SemiBold">
        {`STEP ${stepNumber}`}
      </Text>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {step.table_title}
      </Text>
    </View>
    <QtcTaxTable tableData={step.table_data} />
    {step.result_box ? <QtcResultBox boxData={step.result_box} /> : null}
    {step.calculations_steps?.map((text) => (
      <Text key={text} type="S" color={themeColor.silver}>
        {`• ${text}`}
      </Text>
    ))}
  </View>
);

const stepStyles = StyleSheet.create({ step: { gap: 12 } });
