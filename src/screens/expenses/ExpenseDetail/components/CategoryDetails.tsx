/*
 * Shows a deduction's IRS category with a way to change it, and below it a second row where the
 * taxonomy offers further details for that category. Both presses go through the shared detail
 * object: one starts the category choice, the other opens the sheet that EditL2 fills.
 */
import { View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getExpenseIrsDisplayCategory } from '@/services/transactions/categories';
import { useSelector } from '@/store/useSelector';
import { isConditionalIRSCategory } from '../data/conditionalCategories';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { ChangeLine } from './ChangeLine';
import { DetailRow } from './DetailRow';

/** The IRS category of a deduction, and what it was for where the category leaves that open. */
export const CategoryDetails = ({ detail }: { detail: ExpenseDetailValue }) => {
  const { expense, onPressEditCategory, setL2BottomSheetOpen } = detail;
  const category = expense.irs_category ?? '';
  // A category that the taxonomy doesn't know, one without a list and one with an empty list all
  // give false, and the second row is left out. A list of three entries gives true.
  const hasAdditionalDetails = useSelector(
    ({ categoryTaxonomy }) => !!categoryTaxonomy.deduction_categories[category]?.l2?.length,
  );
  return (
    <View>
      <DetailRow title="IRS category">
        <ChangeLine value={getExpenseIrsDisplayCategory(category)} onPress={onPressEditCategory} />
        {isConditionalIRSCategory(category) ? (
          <Text type="S" color={themeColor.silver}>
            * Final deduction amount may end up being smaller than expense amount. For more
            information, read the tax tip or reach out to our CPA team.
          </Text>
        ) : null}
      </DetailRow>
      {hasAdditionalDetails ? (
        <DetailRow title="Additional details (IRS category)">
          <ChangeLine value={expense.l2 || 'Unknown'} onPress={() => setL2BottomSheetOpen(true)} />
        </DetailRow>
      ) : null}
    </View>
  );
};
