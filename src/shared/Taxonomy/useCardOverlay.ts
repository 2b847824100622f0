/*
 * Runs the card on which a person confirms or changes the category of one or more expenses. The
 * category and its detail come from useCategoryChoice, the writing from useCategorySaving, and
 * this hook decides which step comes next: sheet, picker, medical sheet, intervention or save.
 * Without a suggestion or a pick it goes straight to the picker, whose result comes back through
 * onPickerLeft. Several steps wait for the person, so what runs after a wait goes through the
 * stable wrappers in newest instead of the values of the render that began it.
 */
import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { CardOverlayProps } from './cardOverlayProps';
import { useInterventions } from './interventions/useInterventions';
import type { AskedFromPicker, IrsCategoryPickerResult } from './pickerRoute';
import { OVERLAY_IMPRESSION, useCardOverlayLogs } from './useCardOverlayLogs';
import { useCategoryChoice } from './useCategoryChoice';
import { useCategorySaving } from './useCategorySaving';
import { useIRSCategoryUpdated } from './useIRSCategoryUpdated';

const SHOWN = 0;
const HIDDEN = -1;

const SHAKE = { distance: 20, duration: 200 };
const { Medical } = EXPENSE_CATEGORIES_V3;

const wasQuestionAsked = (result: IrsCategoryPickerResult): result is AskedFromPicker =>
  result.action === SWIPE_ACTIONS.cpa;

export const useCardOverlay = (props: CardOverlayProps) => {
  const { expenseIds, appScreen } = props;
  const navigation = useAppNavigation();
  const notice = useIRSCategoryUpdated();
  // Takes the first match in the order of the year's list, which need not be the first of
  // expenseIds. It is undefined when the year has no list or none of the ids is in it.
  const firstExpense = useSelector(({ transactionsData, appYear }) => {
    const wanted = new Set(expenseIds);
    return transactionsData.allYearsExpenses[appYear]?.find(({ id }) => wanted.has(id));
  });
  const wasMedicalSheetShown = useSelector(
    (state) => state.persistedUserData.taxonomyMedicalBottomSheet,
  );

  const choosing = useCategoryChoice({ ...props, expense: firstExpense });
  const saving = useCategorySaving(props);
  const { categoryCase, choice } = choosing;
  // The case counts only at mount here; later changes of the sheet go through setSheetIndex.
  const [sheetIndex, setSheetIndex] = useState(categoryCase ? SHOWN : HIDDEN);
  const [isMedicalSheetShown, setIsMedicalSheetShown] = useState(false);
  const [isMedicalFromPicker, setIsMedicalFromPicker] = useState(false);
  const l2AnimatedValue = useSharedValue(0);
  // A ref, because onSheetChange must see the change at once, before any new render.
  const isDone = useRef(false);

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

  // Two or more expenses log the bulk action, so the two names must be passed in the order single,
  // bulk.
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

  // There are four outcomes. A new category is taken over and the sheet returns; a question to the
  // CPA is handed on and the overlay closes; no result leaves the overlay if there was no category
  // to go back to, and otherwise shows the sheet with its former choice.
  const onPickerLeft = (result: IrsCategoryPickerResult) => {
    const { newCategory } = result;
    if (newCategory) {
      logExpenseAction(
        EXPENSE_LOG_ACTIONS.IrsCategorySelected,
        EXPENSE_LOG_ACTIONS.BulkIrsCategorySelected,
        { irs_category: newCategory },
      );
      // The new category is tested directly because choice still holds the old one until the next
      // render.
      const isMedical = newCategory === Medical;
      // Picking another category later sets this back to false, so the medical rule for picked
      // categories ends with the pick.
      setIsMedicalFromPicker(isMedical);
      // The slide has no place for the details, so they are asked for first.
      setIsMedicalSheetShown(isMedical && choosing.detailsOf(newCategory).length <= 1);
      choosing.pick(newCategory);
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

  // A false result means that a form still open has taken the choice itself, so the overlay is not
  // finished from here.
  const save = async (confirmed: typeof choice) => {
    if (!(await saving.save(confirmed, interventions.wasShareAnswered()))) return;
    // Must come before the closing call; otherwise the sheet going down would be taken for a step
    // back, which logs and leaves.
    isDone.current = true;
    props.handleDoneAndClose();
  };

  // Called after a wait, in which the cards below may have changed.
  const newest = useStable({ idsToUpdate: saving.idsToUpdate, onPickerLeft, save });

  const handleAnotherCategory = async () => {
    setSheetIndex(HIDDEN);
    interventions.showCategoryPage();
    // Resolves at once if the notice was shown before, and otherwise only when it is closed, so
    // the picker never opens on top of it.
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
      defaultSelectedCategory: choice.irsCategory,
      onGoBack: newest.onPickerLeft,
    });
  };

  // Runs once, at mount. With no category to confirm, the sheet starts hidden and the person goes
  // directly to the picker.
  const begin = useEffectEvent(() => {
    if (!categoryCase) void handleAnotherCategory();
  });
  useEffect(() => begin(), []);

  // Moves 0 → 20 → 0 → 20 → 0 in four steps of 200 ms, 800 ms in all, and ends at rest so that it
  // can be played again.
  const shakeL2 = () => {
    const { distance, duration } = SHAKE;
    const step = (to: number) => withTiming(to, { duration });
    l2AnimatedValue.value = withSequence(step(distance), step(0), step(distance), step(0));
  };

  // A Medical category from the picker brings up the sheet even if it was seen before; a suggested
  // one does so only until the persisted flag is set. Once the sheet is up the answer is false,
  // which lets the next confirmation through.
  const isMedicalToConfirm = () =>
    choice.irsCategory === Medical &&
    !isMedicalSheetShown &&
    (isMedicalFromPicker || !wasMedicalSheetShown);

  // The checks run from cheapest to final: a category, its detail, the medical sheet, an
  // intervention, then the save. Each one that fails ends this tap, and the person confirms again
  // to go on.
  const handleConfirm = async () => {
    if (!choice.irsCategory) return;
    if (choosing.isDetailMissing) {
      shakeL2();
      return;
    }
    if (isMedicalToConfirm()) {
      setIsMedicalSheetShown(true);
      // The flag is kept only for a suggested category, so meeting the sheet by way of the picker
      // does not use up its one showing for suggestions.
      if (!isMedicalFromPicker)
        dispatch(savePersistedData(PERSIST_REDUX_PATHS.taxonomyMedicalBottomSheet, true));
      return;
    }
    // The save is reached through newest because the interventions may have taken a while, and the
    // ids to update may be different by then.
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
      // Reaching the hidden index before a save is done counts as going back, with the same
      // logging as the button.
      if (index === HIDDEN && !isDone.current) onBack();
    },
    isMedicalSheetShown,
    interventions,
    onBack,
    notice,
    sheet: {
      ...choosing.shown,
      ...saving.shown,
      categoryCase,
      l2AnimatedValue,
      merchantName,
      handleConfirm,
      handleAnotherCategory,
    },
  };
};
