/*
 * Holds the two lower halves of the category screen: the expenses grouped by merchant, and the
 * text that replaces them when there are none. Both draw what `useCategory` has prepared and
 * change nothing themselves. Selection mode is owned by the parent, so a long press only asks for
 * it, and finished actions are passed up through `onAction`.
 */
import { StyleSheet, View } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { CurrencyNumberFormatNoDec, wholeDollars } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import { type DeductionSource, noExpensesText } from '@/shared/PersonalDeduction';
import {
  type ListAction,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import type { CategoryState } from './useCategory';

const { reject, cpa, editCategory } = SWIPE_ACTIONS;
/**
 * Defined outside the component, so the list gets the same object on each render.
 */
const actionIcons = { isSingleBtn: false, actionButtons: [reject, cpa, editCategory] };
const { MULTIPLE, NONE } = TRANSACTION_SELECT_MODES;

type Props = {
  category: CategoryState;
  /**
   * Switches the list to multiple selection and hides the bar with count and total.
   */
  isSelecting: boolean;
  onLongPress: () => void;
  /**
   * Called with the action taken in the list; the parent uses it for logging.
   */
  onAction: (done: ListAction) => void;
};

/** The expenses behind the deduction, by merchant. */
export const CategoryExpenses = ({ category, isSelecting, onLongPress, onAction }: Props) => {
  // The list below is keyed by the chosen detail, so switching from one to another mounts a new
  // list and drops what the old one kept, such as ticked rows.
  const { expenses, expensesTotal } = category;
  return (
    <View style={styles.list}>
      {isSelecting ? null : (
        <View style={styles.bar}>
          <Text
            type="S"
            fontWeight="SemiBold"
          >{`${countOf(expenses.length, 'expense')} classified`}</Text>
          <Text type="S" fontWeight="SemiBold">
            {wholeDollars(expensesTotal)}
          </Text>
        </View>
      )}
      <TransactionListWithContext
        key={category.chosenL2}
        items={expenses}
        isGrouped
        selectMode={isSelecting ? MULTIPLE : NONE}
        selectAllLabel="Select All"
        onLongPressAction={onLongPress}
        currentScreen="CategoryDeduction"
        actionIcons={actionIcons}
        postActionFromListView={onAction}
        disableRowSwipe
        showSnackbarOnAction={false}
      />
    </View>
  );
};

/**
 * `source` names where an amount comes from when no expenses back it; left out, the text is about
 * expenses alone.
 */
type NoExpensesProps = Pick<CategoryState, 'name' | 'pending'> & { source?: DeductionSource };

/** What there is to say, and to do, without any. */
export const NoCategoryExpenses = ({ name, pending, source }: NoExpensesProps) => (
  <>
    <View style={styles.empty}>
      <Text center color={themeColor.offWhite}>
        {noExpensesText(name, source)}
      </Text>
    </View>
    {pending.count > 0 ? (
      <Text center type="S" color={themeColor.silver} style={styles.pending}>
        {`${CurrencyNumberFormatNoDec(pending.amount)} worth of expenses are yet to be reviewed`}
      </Text>
    ) : null}
  </>
);

/**
 * `empty` takes all free height and centres its text, which pushes the line about pending expenses
 * to the bottom, just above the button.
 */
const styles = StyleSheet.create({
  list: { ...scrollsToEdges, flex: 1 },
  bar: {
    ...scrollsToEdges,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: themeColor.black80,
  },
  pending: { marginBottom: 12 },
  empty: { flex: 1, justifyContent: 'center' },
});
