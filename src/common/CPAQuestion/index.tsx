/*
 * Shows a sheet with a prepared question about one or more expenses and posts what the user makes
 * of it. The merchant's name comes from the store and fills the first text. After a successful
 * post the parent receives the ids and the query's id, and only when its step is done does the
 * sheet close. A failure is reported and leaves the sheet open with its text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { captureSentryException } from '@/services/analytics/sinks';
import { postUserCPAQuery } from '@/services/api/cpa';
import { notify } from '@/services/notices';
import { increaseMerchantForCPAPopUpOverlay } from '@/services/transactions/additions';
import { dispatch, getState } from '@/store/storeRef';
import { BottomSheetTextInput, DynamicBottomSheet } from '../BottomSheet';
import { PrimaryButton } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';

export type AskedQuestion = {
  ids: TransactionId[];
  action: typeof SWIPE_ACTIONS.cpa;
  showCpaQuestion: false;
  ActionType: typeof EXPENSE_ACTION_TYPES.button;
  queryId: number;
};

export type CPAQuestionProps = {
  /**
   * The first id alone decides which merchant the question names; all ids are sent with it.
   */
  expenseIds: TransactionId[];
  /** Told with true when the user leaves without asking. */
  close: (isDismissed?: boolean) => void;
  continueCPAAction: (question: AskedQuestion) => unknown;
  screen?: string;
  /** The question that stands in the field at first. */
  getDefaultQueryText?: (merchantName: string) => string;
};

const askIfDeductible = (merchantName: string) => `Can I take ${merchantName} as a deduction?`;

/** Asks a CPA about expenses, and goes on only when the question has arrived. */
export const CPAQuestion = ({ expenseIds, close, ...props }: CPAQuestionProps) => {
  // Read once on mount, so later store changes don't alter the name. For ids [7, 9] it is the
  // merchant of 7, looked up among the expenses of the selected year; an expense that isn't there
  // gives ''.
  const [merchant] = useState(() => {
    const { transactionsData, appYear } = getState();
    const expenses = transactionsData.allYearsExpenses[appYear] ?? [];
    return expenses.find(({ id }) => id === expenseIds[0])?.merchant_name ?? '';
  });
  // Only the first render's text counts, so typing isn't overwritten when the parent passes a new
  // getDefaultQueryText.
  const [text, setText] = useState((props.getDefaultQueryText ?? askIfDeductible)(merchant));
  // Submit is disabled while this is empty, so a field of spaces alone can't be sent. The request
  // carries this trimmed text, while the field keeps the spaces.
  const query = text.trim();

  const submit = async () => {
    // Dispatched before the request, so it doesn't depend on the outcome.
    dispatch(increaseMerchantForCPAPopUpOverlay(merchant));
    try {
      const { data } = await postUserCPAQuery({
        query,
        txn_ids: expenseIds,
        app_year: getState().appYear,
        type: 'TXN_RELATED',
      });
      // The reply may be a bare number or an object: both 42 and { id: 42 } give queryId 42. The
      // await holds back the closing until the parent has finished.
      await props.continueCPAAction({
        ids: expenseIds,
        action: SWIPE_ACTIONS.cpa,
        showCpaQuestion: false,
        ActionType: EXPENSE_ACTION_TYPES.button,
        queryId: typeof data === 'number' ? data : data.id,
      });
      // No argument here, unlike the sheet's own onClose, which passes true to mark leaving
      // without asking.
      close();
    } catch (error) {
      captureSentryException(error, 'postUserCPAQuery');
      notify({
        message: 'Your question could not be sent. Please try again.',
        icon: 'ERROR_FILLED',
        iconColor: themeColor.errorRed,
      });
    }
  };

  return (
    <DynamicBottomSheet
      isVisible
      title="Ask CPA"
      portalName="CPA_QUESTION"
      logEvent={{ shortDesc: 'CPAQuestion', screen: props.screen }}
      onClose={() => close(true)}
    >
      <View style={questionStyles.form}>
        <Text type="BASE" color={themeColor.silver}>
          Our CPA team will respond to your question within 24 hours.
        </Text>
        <BottomSheetTextInput
          value={text}
          onChangeText={(typed) => setText(String(typed))}
          placeholder="Type your question in a detailed way..."
          accessibilityLabel="Your question"
          multiline
          numberOfLines={4}
        />
        <PrimaryButton
          title="Submit"
          disabled={query === ''}
          onPress={submit}
          logEvent={{ shortDesc: 'ask_cpa_bottom_sheet_action', screen: props.screen }}
        />
      </View>
    </DynamicBottomSheet>
  );
};

export default CPAQuestion;

const questionStyles = StyleSheet.create({
  form: { gap: 20, paddingBottom: 8 },
});
