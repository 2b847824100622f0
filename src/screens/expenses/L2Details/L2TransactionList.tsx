/*
 * Offers the deductions of one category without a detail for multiple selection, and swaps to the
 * closing message once none is left. No result is passed back to the cards: a saved detail changes
 * the expenses, and the filtered list shrinks with them.
 */
import type { RouteProp } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { getExpenseIRSCategoryName } from '@/services/transactions/categories';
import { filterDeductionExpensesByCategory } from '@/services/transactions/selectors';
import {
  getLeftTitle,
  getRightSubtitle,
  getRightTitle,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { useYearExpenses } from '@/shared/WaitForTransactions';
import { WellDone } from './components/WellDone';
import type { L2Screens } from './flow';

/**
 * One shared object, so the prop keeps its identity across renders.
 */
const NO_ACTIONS = {};

type Props = { route: RouteProp<L2Screens, 'L2TransactionList'> };

/** The deductions of one IRS category that lack their detail, until the last one has it. */
export const L2TransactionList = ({ route }: Props) => {
  const { category } = route.params;
  const expenses = useYearExpenses();
  // Any falsy `l2` counts as lacking. Of three deductions in the category with `l2` null, null and
  // 'Online ads', the first two remain. Expenses that have not arrived are treated as an empty
  // list.
  const items = useMemo(
    () => filterDeductionExpensesByCategory(expenses ?? [], category).filter(({ l2 }) => !l2),
    [expenses, category],
  );
  // Also reached without any action here, when the category has no such deduction at opening.
  if (items.length === 0) return <WellDone category={category} />;
  return (
    <VelmorScreen withBack withoutLogo middleTitle={getExpenseIRSCategoryName(category)}>
      <Text
        type="L"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={listStyles.title}
      >
        Select deductions to add details
      </Text>
      <TransactionListWithContext
        items={items}
        isGrouped
        selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
        selectAllLabel="Select All"
        currentScreen="L2TransactionList"
        getLeftTitle={getLeftTitle}
        getRightTitle={getRightTitle}
        getRightSubtitle={getRightSubtitle}
        actionIcons={NO_ACTIONS}
        disableRowSwipe
        l2PreviousUserFlow
      />
    </VelmorScreen>
  );
};

const listStyles = StyleSheet.create({ title: { marginVertical: 16 } });
