/*
 * Offers the possible details of one IRS category as chips, of which one can be chosen, and saves
 * the choice for the selected deductions. The list context supplies the expenses, the selected ids
 * and saveL2; the store supplies the details. The choice lives here until Confirm hands it over.
 * Without a selection the bar is dimmed, its chips are disabled and the choice is dropped.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from '@/store/useSelector';
import { PrimaryButton, Touchable } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { useTransactionListContext } from './context';

/**
 * A shared empty list gives the selector the same reference each time; a new [] would look like a
 * change to useSelector and cause needless renders.
 */
const NONE: string[] = [];

/** Asks for the missing detail of the selected deductions, which all have the same IRS category. */
export const DetailBar = () => {
  const { expenses, selectedTransactionsIds, saveL2 } = useTransactionListContext();
  // The first expense speaks for all, which holds as long as the list has a single category.
  const category = expenses[0]?.irs_category ?? '';
  const details = useSelector(
    (state) => state.categoryTaxonomy.deduction_categories[category]?.l2 ?? NONE,
  );
  const [chosen, setChosen] = useState('');
  const isEmpty = selectedTransactionsIds.size === 0;
  // Setting state during render makes React render again at once, before the old choice is shown.
  // The check on `chosen` ends this after one round. Deselecting everything therefore forgets the
  // detail, and the next selection starts with Confirm disabled.
  if (isEmpty && chosen) setChosen('');
  return (
    <View style={[detailStyles.bar, isEmpty && detailStyles.waiting]}>
      <Text type="S" color={themeColor.silver} style={detailStyles.caption}>
        Add additional details
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={detailStyles.chips}
      >
        {details.map((detail) => {
          const isChosen = detail === chosen;
          return (
            <Touchable
              key={detail}
              accessibilityRole="radio"
              aria-checked={isChosen}
              disabled={isEmpty}
              onPress={() => setChosen(detail)}
              style={[detailStyles.chip, isChosen && detailStyles.chosen]}
            >
              <Text
                type="S"
                fontWeight={isChosen ? 'SemiBold' : 'Regular'}
                color={isChosen ? themeColor.velmorGreen : themeColor.white}
              >
                {detail}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={detailStyles.button}>
        <PrimaryButton title="Confirm" disabled={!chosen} onPress={() => saveL2(chosen)} />
      </View>
    </View>
  );
};

/**
 * `waiting` merely dims the bar; presses are stopped by the disabled props on the chips and the
 * button.
 */
const detailStyles = StyleSheet.create({
  bar: { paddingVertical: 16, backgroundColor: themeColor.blackSecondary },
  waiting: { opacity: 0.5 },
  caption: { marginHorizontal: 16, marginBottom: 12 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: themeColor.black60,
    borderRadius: 20,
  },
  chosen: { borderColor: themeColor.velmorGreen },
  button: { marginTop: 16, marginHorizontal: 16 },
});
