import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { getSuggestedCategoryList } from '@/services/transactions/categories';
import { updateExpense } from '@/services/transactions/changes';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { getCurrentAppYearTaxProfileQuestionDetailsTemporary } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useInterventions } from './interventions/useInterventions';
import type { AskedFromPicker, IrsCategoryPickerResult } from './pickerRoute';
import {
  getCategoryCase,
  getKnownSuggestions,
  getOfferedL2List,
  getRecommendationHeading,
} from './suggestionRules';
import { OVERLAY_IMPRESSION, useCardOverlayLogs } from './useCardOverlayLogs';
import { useIRSCategoryUpdated } from './useIRSCategoryUpdated';

export type CardOverlayProps = {
  isSingleExpense: boolean;
  expenseIds: TransactionId[];
  /** The calling screen's name, for the events. */
  appScreen: string;
  onBackPress: () => void;
  close: () => void;
  handleDoneAndClose: () => void;
  defaultUserSelectedCategory?: string | null;
  /** By merchant. */
  allRemainingExpenses?: readonly (readonly TransactionRecord[])[];
  setSingleCardListTaxnomoyApplicableForAll?: (applies: boolean) => void;
  continueCPAAction?: (question: AskedFromPicker) => unknown;
  /** Takes the choice instead of the expenses. */
  onDoneAddExpenseFlow?: (choice: { irsCategory: string; l2: string }) => void;
  ignoreSuggestedCategories?: boolean;
};

const SHOWN = 0;
const HIDDEN = -1;

const SHAKE = { distance: 20, duration: 200 };
const { Medical } = EXPENSE_CATEGORIES_V3;

const wasQuestionAsked = (result: IrsCategoryPickerResult): result is AskedFromPicker =>
  result.action === SWIPE_ACTIONS.cpa;

export const useCardOverlay = (props: CardOverlayProps) => {
  const { expenseIds, appScreen, allRemainingExpenses } = props;
  // Without the merchant's other expenses the choice is for this one alone.
  const canApplyToAll = props.isSingleExpense && allRemainingExpenses !== undefined;
  const navigation = useAppNavigation();
  const notice = useIRSCategoryUpdated();

  const firstExpense = useSelector(({ transactionsData, appYear }) => {
    const wanted = new Set(expenseIds);
    return transactionsData.allYearsExpenses[appYear]?.find(({ id }) => wanted.has(id));
  });
  const deductionCategories = useSelector((state) => state.categoryTaxonomy.deduction_categories);
  const separateOffice = useSelector(
    (state) =>
      getCurrentAppYearTaxProfileQuestionDetailsTemporary(
        state,
        TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE,
      )?.answer,
  );
  const wasMedicalSheetShown = useSelector(
    (state) => state.persistedUserData.taxonomyMedicalBottomSheet,
  );

  const [suggestions] = useState(() =>
    props.ignoreSuggestedCategories
      ? []
      : getKnownSuggestions(firstExpense?.suggested_categories, deductionCategories),
  );
  const [suggestedCategoriesList] = useState(() => getSuggestedCategoryList(suggestions));
  const [userSelectedCategory, setUserSelectedCategory] = useState(
    props.defaultUserSelectedCategory ?? '',
  );
  const [selectedSuggestedCategory, setSelectedSuggestedCategory] = useState(suggestions[0] ?? '');
  const [selectedL2, setSelectedL2] = useState('');
  const [applicableForAll, setApplicableForAll] = useState(true);
  const categoryCase = getCategoryCase(userSelectedCategory, suggestions);
  const [sheetIndex, setSheetIndex] = useState(categoryCase ? SHOWN : HIDDEN);
  const [isMedicalSheetShown, setIsMedicalSheetShown] = useState(false);
  const [isMedicalFromPicker, setIsMedicalFromPicker] = useState(false);
  const l2AnimatedValue = useSharedValue(0);
  const isDone = useRef(false);

  const selectedCategory = userSelectedCategory || selectedSuggestedCategory;
  const selectedCategoryL2List = getOfferedL2List(
    selectedCategory,
    deductionCategories,
    separateOffice,
  );

  const merchantName = firstExpense?.merchant_name ?? '';
  const interventions = useInterventions({
    expenseIds,
    appScreen,
    merchantName,
    txnCategory: firstExpense?.txn_category,
    setCurrentIndex: setSheetIndex,
  });
  const { activeStackIndex } = interventions;
  useCardOverlayLogs({ categoryCase, expenseIds, appScreen, activeStackIndex });

  // The order of the groups can change while the sheet is open, so the merchant's is kept.
  const [idsOfMerchant] = useState(() => {
    const group = allRemainingExpenses?.find((one) =>
      one.some(({ id }) => expenseIds.includes(id)),
    );
    const others = group?.map(({ id }) => id).filter((id) => !expenseIds.includes(id)) ?? [];
    return [...expenseIds, ...others];
  });
  const idsToUpdate = () => {
    if (!canApplyToAll || !applicableForAll) return expenseIds;
    // Some may have been decided elsewhere while an intervention was open.
    const remaining = new Set(allRemainingExpenses?.flat().map(({ id }) => id));
    return idsOfMerchant.filter((id) => expenseIds.includes(id) || remaining.has(id));
  };

  const logExpenseAction = (one: string, many: string, newData?: object) =>
    logExpenseActionEvent({
      action: expenseIds.length > 1 ? many : one,
      screen: appScreen,
      expenseIds,
      ...(newData && { newData }),
    });

  const leave = () => {
    props.onBackPress();
    props.close();
  };

  const onPickerLeft = (result: IrsCategoryPickerResult) => {
    const { newCategory } = result;
    if (newCategory) {
      logExpenseAction(
        EXPENSE_LOG_ACTIONS.IrsCategorySelected,
        EXPENSE_LOG_ACTIONS.BulkIrsCategorySelected,
        { irs_category: newCategory },
      );
      const isMedical = newCategory === Medical;
      const offered = getOfferedL2List(newCategory, deductionCategories, separateOffice);
      setIsMedicalFromPicker(isMedical);
      // The slide has no place for the details, so they are asked for first.
      setIsMedicalSheetShown(isMedical && offered.length <= 1);
      setUserSelectedCategory(newCategory);
      setSelectedL2('');
    } else if (wasQuestionAsked(result) && props.continueCPAAction) {
      props.continueCPAAction(result);
      props.close();
      return;
    } else if (!categoryCase) {
      leave();
      return;
    }
    setSheetIndex(SHOWN);
  };

  const save = async (choice: { irsCategory: string; l2: string }) => {
    if (props.onDoneAddExpenseFlow) {
      props.onDoneAddExpenseFlow(choice);
      return;
    }
    logClickEvent({
      short_desc: 'CardCategoryConfirmationClick',
      text: 'Yes, it is',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: OVERLAY_IMPRESSION,
    });
    const { irsCategory: irs_category, l2 } = choice;
    await dispatch(updateExpense(idsToUpdate(), { irs_category, l2 }));
    if (canApplyToAll && applicableForAll) props.setSingleCardListTaxnomoyApplicableForAll?.(true);
    isDone.current = true;
    props.handleDoneAndClose();
  };

  // Called after a wait, in which the cards below may have changed.
  const newest = useStable({ idsToUpdate, onPickerLeft, save });

  const handleAnotherCategory = async () => {
    setSheetIndex(HIDDEN);
    interventions.showCategoryPage();
    await notice.openIRSCategoryUpdatedBS();
    logExpenseAction(
      EXPENSE_LOG_ACTIONS.IrsCategoryAnotherCategory,
      EXPENSE_LOG_ACTIONS.BulkIrsCategoryAnotherCategory,
    );
    logClickEvent({
      short_desc: 'CardCategoryConfirmationOther',
      text: 'No, it’s another category',
      type: CLICK_EVENT_TYPE.SECONDARY,
      screen: OVERLAY_IMPRESSION,
    });
    navigation.navigate(APP_ROUTE_NAMES.EditExpenseIrsCategory, {
      expenseIds: newest.idsToUpdate(),
      isTaxonomy: true,
      showMarkCPAButton: Boolean(props.continueCPAAction),
      defaultSelectedCategory: selectedCategory,
      onGoBack: newest.onPickerLeft,
    });
  };

  const begin = useEffectEvent(() => {
    if (!categoryCase) void handleAnotherCategory();
  });
  useEffect(() => begin(), []);

  const shakeL2 = () => {
    const { distance, duration } = SHAKE;
    const step = (to: number) => withTiming(to, { duration });
    l2AnimatedValue.value = withSequence(step(distance), step(0), step(distance), step(0));
  };

  const isMedicalToConfirm = () =>
    selectedCategory === Medical &&
    !isMedicalSheetShown &&
    (isMedicalFromPicker || !wasMedicalSheetShown);

  const handleConfirm = async () => {
    if (!selectedCategory) return;
    if (selectedCategoryL2List.length > 1 && !selectedL2) {
      shakeL2();
      return;
    }
    const l2 = selectedCategoryL2List.length === 1 ? selectedCategoryL2List[0] : selectedL2;
    if (isMedicalToConfirm()) {
      setIsMedicalSheetShown(true);
      if (!isMedicalFromPicker)
        dispatch(savePersistedData(PERSIST_REDUX_PATHS.taxonomyMedicalBottomSheet, true));
      return;
    }
    const choice = { irsCategory: selectedCategory, l2 };
    if (!(await interventions.stops(choice))) await newest.save(choice);
  };

  const onBack = () => {
    logClickEvent({
      short_desc: 'CardCategoryConfirmationBack',
      text: 'Back to expense',
      type: CLICK_EVENT_TYPE.TEXT,
      screen: OVERLAY_IMPRESSION,
    });
    interventions.logClose();
    leave();
  };

  return {
    sheetIndex,
    onSheetChange: (index: number) => {
      if (index === HIDDEN && !isDone.current) onBack();
    },
    isMedicalSheetShown,
    interventions,
    onBack,
    notice,
    sheet: {
      categoryCase,
      heading: getRecommendationHeading(userSelectedCategory, suggestions),
      deductionCategories,
      selectedCategory,
      selectedCategoryL2List,
      l2AnimatedValue,
      selectedL2,
      setSelectedL2,
      suggestedCategoriesList,
      selectedSuggestedCategory,
      setSelectedSuggestedCategory: (id: string) => {
        if (id !== selectedSuggestedCategory) setSelectedL2('');
        setSelectedSuggestedCategory(id);
      },
      canApplyToAll,
      applicableForAll,
      handleApplicableForAll: () => setApplicableForAll((applies) => !applies),
      merchantName,
      handleConfirm,
      handleAnotherCategory,
    },
  };
};
