/*
 * Renders one row with a link, in one of two forms. With a parent expense at hand it explains that
 * this expense is a part and opens the split details; otherwise it offers to split the expense. In
 * both forms the press handler logs the action first and then navigates, using the values that the
 * detail hook has gathered.
 */
import { StyleSheet } from 'react-native';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logExpenseActionEvent } from '@/services/analytics/events';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { DetailRow } from './DetailRow';

const { SEInitiated, SEMoreDetails } = EXPENSE_LOG_ACTIONS;

type LinkProps = Pick<React.ComponentProps<typeof Touchable>, 'onPress' | 'logEvent'>;

/**
 * The title is both the label of the touchable and the visible text. The remaining props are
 * forwarded as they are, so a link without logEvent passes none on.
 */
const Link = ({ title, ...press }: LinkProps & { title: string }) => (
  <Touchable {...press} title={title} style={entryStyles.link}>
    <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
      {title}
    </Text>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} size={Icon.SIZES.XXS} color={themeColor.velmorGreen} />
  </Touchable>
);

/**
 * The const assertion keeps 'S' a literal type; as a plain string it would not fit a prop that
 * accepts only certain sizes.
 */
const small = { type: 'S', color: themeColor.silver } as const;

/** Leads to dividing the expense or, from a part, to the expense that was divided. */
export const SplitEntry = ({ detail }: { detail: ExpenseDetailValue }) => {
  const { navigation, params, expense, expenseIds, parentExpense } = detail;
  // Shared by both log calls. They report the ids the screen was opened with, while navigation
  // uses the id of the one expense shown.
  const log = { screen: SCREENS.expenseDetail, expenseIds };
  // This tests the parent's record, not just its id, because the link below needs a parent that
  // was found in the store.
  if (parentExpense) {
    const openParent = () => {
      logExpenseActionEvent({ action: SEMoreDetails, ...log });
      navigation.navigate('SplitExpenseDetail', {
        transactionId: expense.id,
        parentTransactionId: parentExpense.id,
      });
    };
    return (
      <DetailRow title={<Link title="More details" onPress={openParent} />}>
        <Text {...small}>This expense was created by splitting an expense into multiple parts</Text>
      </DetailRow>
    );
  }
  const openSplit = () => {
    logExpenseActionEvent({ action: SEInitiated, ...log, platformsInfo: { uxcam: true } });
    // The postAction of this screen is handed on unchanged and is not called here.
    navigation.navigate('SplitExpense', {
      transactionId: expense.id,
      postAction: params.postAction,
    });
  };
  return (
    <DetailRow
      title={
        <Link
          title="Split expense"
          logEvent={{ shortDesc: SEInitiated, extraParams: { expense_id: expense.id } }}
          onPress={openSplit}
        />
      }
    >
      <Text {...small}>
        Split this expense between deduction (business expense) and non-deduction (personal
        expense), or into multiple categories.
      </Text>
    </DetailRow>
  );
};

const entryStyles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
