/*
 * Holds the state of the add-expense form and what its buttons do. The route params give the
 * presets and the first expense; edits are merged into it, and each render derives the request
 * from the result. Saving dispatches that request, and then either explains the failure and stays,
 * or shows a toast, logs and leaves. Where leaving and going back lead depends on the source that
 * opened the form.
 */
import { useState } from 'react';
import {
  CLASSIFICATION_STATUS,
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE,
} from '@/constants/classification';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { APP_CURR_YEAR } from '@/constants/years';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { submitTransaction } from '@/services/submissions/kinds';
import { requestPostManualRent } from '@/services/transactions/additions';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { dispatch, getState } from '@/store/storeRef';
import type { DeductionChoice } from '../data/deductionChoices';
import { getRequest, isDeduction, type ManualExpense } from '../data/manualExpense';
import { logSavedExpense } from '../data/savedExpenseLogs';
import { getPresets, type ManualExpenseParams } from '../data/sources';
import { useCategoryPicking } from './useCategoryPicking';

const { EXPENSE_TAB, MEDICAL_FLOW, RECOMMENDATION_FLOW, CATEGORY_DEDUCTIONS } =
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE;
/**
 * Typed with undefined so that includes accepts a source that may be absent.
 */
const OPENED_BY_SCREENS: (string | undefined)[] = [
  MEDICAL_FLOW,
  RECOMMENDATION_FLOW,
  CATEGORY_DEDUCTIONS,
];

const bottomOffset = 66;

/** The list of medical expenses looks again whenever it gets another number. */
let medicalExpenses = 0;

/**
 * Today in the current year, otherwise January 1: 2022 gives "2022-01-01", so the first date fits
 * the year that the date picker allows.
 */
const getFirstDate = (appYear: number) =>
  appYear === APP_CURR_YEAR
    ? getFormattedDateTimeValue(new Date(), 'yyyy-MM-dd')
    : `${appYear}-01-01`;

const startExpense = (params: ManualExpenseParams, appYear: number): ManualExpense => {
  const { merchantName, selectedCategory } = getPresets(params);
  const value = params.defaultClassificationStatus;
  return {
    merchantName,
    note: '',
    start_date: getFirstDate(appYear),
    deductionValue: value && { value },
    selectedCategory,
    selectedL2: params.defaultL2 ?? '',
  };
};

type Props = ScreenProps<'velmor.ManualExpense.AddManualExpense'>;

export const useAddManualExpense = ({ navigation, route }: Props) => {
  // Params, year and presets are read once on mount; later changes of the route or the store do
  // not disturb a form that is being filled in.
  const [params] = useState<ManualExpenseParams>(route.params ?? {});
  const { source } = params;
  const whenInFront = useWhenInFront();
  const [appYear] = useState(() => getState().appYear);
  const [presets] = useState(() => getPresets(params));
  const [expense, setExpense] = useState(() => startExpense(params, appYear));
  const submission = useSubmission(submitTransaction);
  const [isSaving, setIsSaving] = useState(false);
  const { showToast } = useToast();
  // Merges into the latest state rather than that of this render, so two patches in a row do not
  // undo each other.
  const change = (patch: Partial<ManualExpense>) =>
    setExpense((before) => ({ ...before, ...patch }));

  const categoryPicking = useCategoryPicking({
    navigation,
    selectedCategory: expense.selectedCategory,
    onPicked: ({ irsCategory, l2 }) => change({ selectedCategory: irsCategory, selectedL2: l2 }),
  });

  // The check for news still sees the expense from before the change, so choosing yes again does
  // not reopen the picker.
  const choose = (deductionValue: DeductionChoice) => {
    change({ deductionValue });
    const isNews =
      deductionValue.value === CLASSIFICATION_STATUS.DEDUCTION && !isDeduction(expense);
    // A locked category that is still empty is not settled. Without a source the form begins that
    // way, and the picker opened here can fill it.
    const isSettled = presets.isCategoryLocked && expense.selectedCategory !== '';
    // The sheet's page calls close right after onChoose; waiting a frame lets that happen before
    // the picker's screen is opened.
    if (isNews && !isSettled && !params.disableIRSCategoryModification)
      requestAnimationFrame(categoryPicking.pick);
  };

  // The expense tab is rebuilt by a reset instead of a step back. The home screen is the last
  // resort, for a form with nothing beneath it.
  const onPressback = () => {
    if (source === EXPENSE_TAB)
      navigation.reset({
        index: 0,
        routes: [
          { name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.expenses }] } },
        ],
      });
    else if (OPENED_BY_SCREENS.includes(source) || navigation.canGoBack()) navigation.goBack();
    else goBackToHome(navigation);
  };
  useBackHandler(onPressback);

  const leave = () => {
    if (source === MEDICAL_FLOW) {
      // The counter lives outside the hook, so it keeps rising over several forms: two medical
      // expenses in a row send 1 and then 2.
      medicalExpenses += 1;
      goTo(navigation, 'MedicalFlow', {
        screen: 'MedicalDeductionList',
        params: { addMedicalExpense: medicalExpenses },
      });
    } else navigation.goBack();
  };

  // Both canSave and the submit handler use this value, so the button is enabled for the very
  // request that would be sent.
  const request = getRequest(expense, source);
  const onPressSubmit = async () => {
    if (!request) return;
    setIsSaving(true);
    const isSaved = await dispatch(requestPostManualRent(request, submission));
    if (!isSaved) {
      // Reset on failure alone. After a success the flag stays set, which keeps Save disabled
      // until the form is gone.
      setIsSaving(false);
      showToast({
        message: submission.explain('The expense could not be added. Please try again.'),
        icon: 'ERROR_FILLED',
        iconColor: themeColor.errorRed,
        bottomOffset,
      });
      return;
    }
    showToast({
      message: 'Expense added',
      icon: 'TICK_FILLED',
      iconColor: themeColor.velmorGreen,
      bottomOffset,
    });
    logSavedExpense(params);
    whenInFront(leave);
  };

  return {
    appYear,
    presets,
    expense,
    change,
    choose,
    categoryPicking,
    isSaving,
    canSave: request !== undefined && !isSaving,
    onPressSubmit,
    onPressback,
  };
};

export type ManualExpenseForm = ReturnType<typeof useAddManualExpense>;
