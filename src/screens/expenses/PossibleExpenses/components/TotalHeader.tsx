/*
 * Shows the deductible total of the selected year, leaving out the personal categories. The sum is
 * worked out inside the selector, so it follows changes to the expenses, the year and the
 * taxonomy.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RollingAmount } from '@/kit/RollingAmount';
import { Text } from '@/kit/Text';
import { useSelector } from '@/store/useSelector';
import { isDeduction } from '../data/merchants';

/** These belong to the person, not to the business. */
const PERSONAL = ['Medical', 'Charitable contributions', 'Mortgage'];

export const TotalHeader = () => {
  // A window 690 high gives a block of 103.5, one 700 high a block of 140.
  const { height } = useWindowDimensions();
  const total = useSelector(({ transactionsData, appYear, categoryTaxonomy }) => {
    const categories = categoryTaxonomy.expense_txn_categories;
    // PERSONAL holds taxonomy keys while expenses carry the category's name, so keys are turned
    // into names first; a key that the taxonomy lacks is skipped.
    const left = new Set(
      PERSONAL.flatMap((key) => (Object.hasOwn(categories, key) ? [categories[key].name] : [])),
    );
    return (transactionsData.allYearsExpenses[appYear] ?? [])
      .filter((expense) => isDeduction(expense) && !left.has(expense.irs_category ?? ''))
      .reduce((sum, { tax_deductible_amount }) => sum + tax_deductible_amount, 0);
  });
  return (
    <View style={[totalStyles.block, { height: height * (height < 700 ? 0.15 : 0.2) }]}>
      <Text center>Total</Text>
      <RollingAmount amount={total} />
    </View>
  );
};

const totalStyles = StyleSheet.create({ block: { justifyContent: 'center' } });
