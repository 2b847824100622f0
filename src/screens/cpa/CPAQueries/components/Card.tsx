/*
 * Shows the expenses of a question and offers the decision that fits their number. A single
 * pending expense gets Reject and Accept, which go to handleAction in the shared context; a larger
 * group gets a button to the list view. Reject ends there, while Accept goes on to openTaxonomy
 * with the records that handleAction returned. The card keeps no state: the strip and the buttons
 * follow from the group at each render.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLASSIFICATION_STATUS, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionRecord } from '@/contract/records/transactions';
import { SecondaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { useCpaQueries } from '../CpaQueriesListContext';
import { getPendingExpenses, getPendingText, type StoredQuestion } from '../data/questions';
import type { CpaQueriesScreens } from '../flow';
import { GroupSummary } from './GroupSummary';

/**
 * Meant for a group with nothing pending and at least one expense, as it reads the first one
 * unchecked. Two or more give the common text; a single one counts as a deduction unless its
 * status is NON_DEDUCTION.
 */
const getDoneText = ([first, second]: readonly TransactionRecord[]) => {
  if (second) return 'ALL EXPENSES CLASSIFIED';
  const isRejected = first.classification_status === CLASSIFICATION_STATUS.NON_DEDUCTION;
  return `EXPENSE CLASSIFIED AS ${isRejected ? 'NON-DEDUCTION' : 'DEDUCTION'}`;
};

type Props = {
  question: StoredQuestion;
  group: readonly TransactionRecord[];
  openTaxonomy: (before: TransactionRecord[]) => void;
};

/** The expenses that a question is about, with what is to be decided. */
export const Card = ({ question, group, openTaxonomy }: Props) => {
  const { id, type } = question;
  const { handleAction } = useCpaQueries();
  const navigation = useAppNavigation<CpaQueriesScreens>();
  const isEmpty = group.length === 0;
  // Reports a group without expenses when it becomes empty, not at each render. The effect stands
  // before the early return because hooks must run in the same order every time.
  useEffect(() => {
    if (isEmpty) captureSentryEvent('NoExpenseWithIdFound', { id });
  }, [isEmpty, id]);
  // The code below reads group[0] and expenseIds[0], so an empty group must not get past this
  // line.
  if (isEmpty) return null;

  // The number of undecided expenses. The strip goes by this number, but the choice of buttons
  // also by the size of the group: with one of two expenses decided, pending is 1 and the button
  // to the list view stays.
  const pending = getPendingExpenses(group);
  const expenseIds = group.map((expense) => expense.id);
  // Passes the ids of the whole group, so expenses that are decided already appear in the list as
  // well.
  const openListView = () => navigation.navigate('CPAListView', { allExpenseIds: expenseIds });
  const openDetail = () => {
    logClickEvent({
      short_desc: 'expense_detail',
      text: 'View details',
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: { top_txn_id: expenseIds[0] },
    });
    // push adds a new detail screen even if one is in the stack already, so back returns to this
    // conversation.
    navigation.push('ExpenseDetail', { expenseIds, disabled: true });
  };
  const handlePrimaryAction = (action: 'Accept' | 'Reject') => {
    logClickEvent({
      short_desc: 'classify_expenses',
      text: action,
      type: CLICK_EVENT_TYPE.SECONDARY,
      screen: `CPAResponse_${id}`,
      extraParams: { action: 'classify_expenses', cpa_question_id: id, type },
    });
    // The action has to run first, as its result is what openTaxonomy needs.
    const before = handleAction({ id, action, canShowSnackbar: false });
    // A rejected expense needs no category, so only Accept opens the taxonomy.
    if (action === SWIPE_ACTIONS.accept) openTaxonomy(before);
  };

  return (
    <View style={styles.card}>
      <GroupSummary group={group} onPressCount={openListView} />
      <View style={styles.row}>
        <Text type="S" color={themeColor.silver} numberOfLines={1} style={styles.category}>
          {group[0].irs_category}
        </Text>
        <Touchable onPress={openDetail} hitSlop={8} style={styles.details}>
          <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
            View details
          </Text>
          <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.velmorGreen} />
        </Touchable>
      </View>
      <Text
        fontWeight="SemiBold"
        color={pending > 0 ? themeColor.white : themeColor.silver}
        style={styles.strip}
      >
        {pending > 0 ? getPendingText(pending) : getDoneText(group)}
      </Text>
      {pending > 0 && group.length === 1 ? (
        <View style={styles.row}>
          <View style={styles.half}>
            <SecondaryButton title="Reject" onPress={() => handlePrimaryAction('Reject')} />
          </View>
          <View style={styles.half}>
            <SecondaryButton title="Accept" onPress={() => handlePrimaryAction('Accept')} />
          </View>
        </View>
      ) : null}
      {pending > 0 && group.length > 1 ? (
        <SecondaryButton title="Classify your expenses" onPress={openListView} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginVertical: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1 },
  category: { flex: 1 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  strip: { fontSize: 10, lineHeight: 16, letterSpacing: 1 },
});
