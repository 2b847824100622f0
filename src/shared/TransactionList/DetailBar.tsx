/*
 * Lets the person add one detail to all selected deductions at once. The details come from the
 * taxonomy, the chosen one is local state, and saveL2 of the list's context receives it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useSelector } from '@/store/useSelector';
import { DetailChips } from '../DetailChips';
import { useTransactionListContext } from './context';

/**
 * One shared array, because a new one from the selector would look like a change each time it ran.
 */
const NONE: string[] = [];

/** Asks for the missing detail of the selected deductions, which all have the same IRS category. */
export const DetailBar = () => {
  const { expenses, selectedTransactionsIds, saveL2 } = useTransactionListContext();
  // The first expense speaks for the whole list, so a list of mixed categories would offer the
  // wrong details.
  const category = expenses[0]?.irs_category ?? '';
  const details = useSelector(
    (state) => state.categoryTaxonomy.deduction_categories[category]?.l2 ?? NONE,
  );
  const [chosen, setChosen] = useState('');
  const isEmpty = selectedTransactionsIds.size === 0;
  // Setting state while rendering makes React render again straight away; the test of chosen keeps
  // that from looping. An emptied selection thus drops its detail, and the next one starts without
  // it.
  if (isEmpty && chosen) setChosen('');
  return (
    <View style={[detailStyles.bar, isEmpty && detailStyles.waiting]}>
      <Text type="S" color={themeColor.silver} style={detailStyles.caption}>
        Add additional details
      </Text>
      <DetailChips details={details} chosen={chosen} onChoose={setChosen} disabled={isEmpty} />
      <View style={detailStyles.button}>
        <PrimaryButton title="Confirm" disabled={!chosen} onPress={() => saveL2(chosen)} />
      </View>
    </View>
  );
};

const detailStyles = StyleSheet.create({
  bar: { paddingVertical: 16, backgroundColor: themeColor.blackSecondary },
  waiting: { opacity: 0.5 },
  caption: { marginHorizontal: 16, marginBottom: 12 },
  button: { marginTop: 16, marginHorizontal: 16 },
});
