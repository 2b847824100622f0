/*
 * Holds the state of the manual income form and sends it off. Edits arrive as patches, and each
 * render turns the form into a request, or into undefined while something is missing; that one
 * result decides both `canAdd` and whether `add` does anything. The category pickers are separate
 * screens that answer through a callback in their params. After a successful save the hook either
 * moves on or only gives a notice.
 */
import { useState } from 'react';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goBack } from '@/kit/NavBar/goBack';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { notify, notifyError } from '@/services/notices';
import { submitTransaction } from '@/services/submissions/kinds';
import { requestPostIncome } from '@/services/transactions/additions';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { dispatch, getState } from '@/store/storeRef';

type Income = {
  transactionType?: string;
  irsCategory?: string;
  payer: string;
  amount?: number;
  date: Date;
};

const getRequest = ({ transactionType, irsCategory, payer, amount, date }: Income) => {
  // A payer of blanks and an amount of 0 count as missing, just like undefined. The date needs no
  // check, as the form starts with one.
  if (!transactionType || !irsCategory || !payer.trim() || !amount) return undefined;
  // Income goes out negative: 2599 in the form becomes -2599 in the request.
  return {
    irs_category: irsCategory,
    txn_category: transactionType,
    merchant_name: payer,
    amount: -amount,
    start_date: getFormattedDateTimeValue(date, 'yyyy-MM-dd'),
    classification_status: CLASSIFICATION_STATUS.INCOME,
  };
};

/** In the year on show: today, or the last day of a year that has ended. */
const firstDate = () => {
  const { appYear } = getState();
  // Months count from 0, so 11 is December: an `appYear` of 2023 seen during 2024 gives 31
  // December 2023.
  return appYear === new Date().getFullYear() ? new Date() : new Date(appYear, 11, 31);
};

export const useAddManualIncome = ({ navigation, route }: ScreenProps<'AddManualIncome'>) => {
  // The initialiser runs on the first render only, so a later change of `appYear` leaves the date
  // alone.
  const [income, setIncome] = useState<Income>(() => ({ payer: '', date: firstDate() }));
  const whenInFront = useWhenInFront();
  const submission = useSubmission(submitTransaction);
  const [isSaving, setIsSaving] = useState(false);
  // Merges into the latest state, not into the `income` of this render, so a picker that answers
  // later does not undo edits made in between.
  const change = (patch: Partial<Income>) => setIncome((before) => ({ ...before, ...patch }));

  const onBackPress = () => {
    logClickEvent({
      short_desc: 'back_add_manual_income',
      type: CLICK_EVENT_TYPE.BACK,
      text: '',
      screen: 'Addmanualincome',
    });
    goBack(navigation);
  };
  useBackHandler(onBackPress);

  const pickerParams = (chosen: string | undefined, choose: (category: string) => void) => ({
    depositIds: [],
    defaultSelectedCategory: chosen ?? '',
    showSaveButton: false,
    fromAddIncome: true,
    // Who leaves the picker without a choice keeps the one from before.
    onGoBack: (category: string | null) => {
      if (category) choose(category);
    },
  });

  const request = getRequest(income);
  const add = async () => {
    if (!request) return;
    setIsSaving(true);
    const added = await dispatch(requestPostIncome(request, submission));
    setIsSaving(false);
    // After a failure the form stays filled and `canAdd` is true again, so the same income can be
    // sent once more.
    if (!added) {
      notifyError(submission.explain('The income could not be added. Please try again.'));
      return;
    }
    // The first callback leaves the form, the second only tells of the success, so nobody is moved
    // from a screen they have since gone to.
    whenInFront(
      () => {
        if (route.params?.fromReviewIncome)
          goTo(navigation, 'ReviewAddedIncome', { incomeId: added.id });
        else goBack(navigation);
        // The income belongs to the year of its date. Dated 2023 while 2024 is on show, it would
        // seem lost without this notice.
        const year = income.date.getFullYear();
        if (year !== getState().appYear) notify({ message: `Your income was added to ${year}.` });
      },
      () => notify({ message: 'Your income was added.' }),
    );
  };

  return {
    income,
    change,
    isSaving,
    canAdd: request !== undefined && !isSaving,
    add,
    onBackPress,
    pickTransactionType: () =>
      navigation.navigate(
        'EditIncomeTransactionCategory',
        pickerParams(income.transactionType, (transactionType) => change({ transactionType })),
      ),
    pickIrsCategory: () =>
      navigation.navigate(
        'EditIncomeIrsCategory',
        pickerParams(income.irsCategory, (irsCategory) => change({ irsCategory })),
      ),
  };
};

export type ManualIncomeForm = ReturnType<typeof useAddManualIncome>;
