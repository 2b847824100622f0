/*
 * Lists the expenses of one question so that several can be selected and decided together. The
 * route brings only ids; the records come from the shared context, so a changed expense is shown
 * as it is now. After an action, or when none of the ids is known, the screen goes back by itself.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { countOf } from '@/constants/helpers/texts';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { indexById } from '@/services/transactions/selectors';
import {
  type ActionIcons,
  getLeftSubtitle,
  getRightTitle,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { useCpaQueries } from './CpaQueriesListContext';
import type { CpaQueriesScreens } from './flow';

const ACTIONS: ActionIcons = { actionButtons: [SWIPE_ACTIONS.reject, SWIPE_ACTIONS.accept] };
/**
 * Leaves both subtitles of a row blank. The text that getLeftSubtitle gives already serves as the
 * left title.
 */
const noText = () => '';

/** The expenses of a question, to be decided one by one or together. */
export const ListView = ({ route }: { route: RouteProp<CpaQueriesScreens, 'CPAListView'> }) => {
  const { allExpenseIds } = route.params;
  const { allExpenses } = useCpaQueries();
  const navigation = useAppNavigation();
  // Keeps the order of the ids and drops those without a record: for the ids 7 and 9 with only 9
  // known, the list holds just the record of 9. The index is built once, so the expenses are not
  // searched again for each id.
  const expenses = useMemo(() => {
    const index = indexById(allExpenses ?? []);
    return allExpenseIds.flatMap((id) => index.get(id) ?? []);
  }, [allExpenses, allExpenseIds]);
  const isEmpty = expenses.length === 0;
  // Navigating is a side effect and must wait until after rendering. It also runs if the expenses
  // disappear while the screen is open, such as when another year is selected.
  useEffect(() => {
    if (isEmpty) navigation.goBack();
  }, [isEmpty, navigation]);
  // Renders nothing until the way back is complete. The title below reads the first expense and
  // would throw on an empty list.
  if (isEmpty) return null;
  return (
    <VelmorScreen
      middleTitle="List view"
      runsToLowerEdge
      withBack
      withoutLogo
      onBackPress={() => navigation.goBack()}
    >
      <Text
        type="H6"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.title}
      >
        {`${countOf(allExpenseIds.length, 'expense')} under ${expenses[0].merchant_name}`}
      </Text>
      <TransactionListWithContext
        items={expenses}
        currentScreen="ListView"
        selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
        selectAllLabel="Select All"
        actionIcons={ACTIONS}
        isIconNeeded
        getLeftTitle={getLeftSubtitle}
        getRightTitle={getRightTitle}
        getLeftSubtitle={noText}
        getRightSubtitle={noText}
        showSnackbarOnAction={false}
        postActionFromListView={() => navigation.goBack()}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ title: { marginTop: 12 } });
