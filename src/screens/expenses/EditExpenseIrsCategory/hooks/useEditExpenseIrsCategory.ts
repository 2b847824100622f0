/*
 * Holds the state and the rules of the category picker. Typed text passes through a delay into the
 * search value, from which the groups are derived. A chosen category leaves by one of several
 * routes, depending on the route params: at once, through the bulk offer, or through the save
 * button. They all end in goBack, which closes the screen and tells the opener the result.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useBackHandler } from '@/kit/hooks';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { type FormattedCategory, getCategoryList } from '@/services/transactions/categories';
import { getTransactionById } from '@/services/transactions/selectors';
import type {
  IrsCategoryPickerParams,
  IrsCategoryPickerResult,
} from '@/shared/Taxonomy/pickerRoute';
import { useSelector } from '@/store/useSelector';
import { getCategoryGroups } from '../data/categoryGroups';
import { useCategoryWrite } from './useCategoryWrite';

export type PickerProps = {
  navigation: { goBack: () => void };
  route: { params?: IrsCategoryPickerParams };
};

const SEARCH_DELAY_MS = 500;
/**
 * The base of each result, so leaving without a choice still reports a complete one, with a null
 * category.
 */
const NOTHING_CHOSEN = { newCategory: null, updateAllLinkedtxns: false };

export const useEditExpenseIrsCategory = ({ navigation, route }: PickerProps) => {
  // Fixed at the first render, so later changes to the route params do not alter the picker's mode
  // while it is open.
  const [params] = useState(route.params ?? {});
  const { expenseIds = [], isTaxonomy = false, showSaveButton = true, onGoBack } = params;
  const { askForBulkUpdate = false, shouldShowSnackbar = true, prevScreen = '' } = params;

  // With several expenses the first one stands for all: it supplies the initial category, the
  // merchant name and the old value in the log.
  const expense = useSelector((state) => getTransactionById(state, expenseIds[0]));
  // Passed as an initializer, so the list is read once and stays the same until the screen
  // unmounts.
  const [categoryList] = useState(getCategoryList);
  // A category given by the opener wins over the stored one; null or undefined falls through to
  // the expense.
  const [selectedCategory, setSelectedCategory] = useState(
    params.defaultSelectedCategory ?? expense?.irs_category,
  );
  const [searchValue, setSearchValue] = useState('');
  const [isBulkOfferVisible, setIsBulkOfferVisible] = useState(false);
  const [isAskCpaVisible, setIsAskCpaVisible] = useState(false);
  const [tip, setTip] = useState<FormattedCategory>();
  const writeCategory = useCategoryWrite({ screen: prevScreen, shouldShowSnackbar });

  const groups = useMemo(
    () => getCategoryGroups(categoryList, searchValue),
    [categoryList, searchValue],
  );

  // Navigates first and then calls the opener back, for a cancel as well as for a choice. Fields
  // missing from the result keep their defaults.
  const goBack = (result: Partial<IrsCategoryPickerResult> = {}) => {
    navigation.goBack();
    onGoBack?.({ ...NOTHING_CHOSEN, ...result });
  };
  useBackHandler(() => goBack());

  const showAskCpa = () => {
    if (params.showMarkCPAButton) setIsAskCpaVisible(true);
  };

  const searchTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending search from logging and setting state after the screen has gone.
  useEffect(() => () => clearTimeout(searchTimer.current), []);
  // Each keystroke restarts the wait: letters typed at 0, 200 and 400 ms lead to one search at 900
  // ms, with the last text.
  const onSearchTextChange = (text: string) => {
    clearTimeout(searchTimer.current);
    searchTimer.current = setTimeout(() => {
      showAskCpa();
      logInfoEvent({ short_desc: 'EditExpenseIrsCategorySearch', extraParams: { text } });
      setSearchValue(text);
    }, SEARCH_DELAY_MS);
  };

  const handBack = (category: string, updateAllLinkedtxns: boolean) => {
    logInfoEvent({ short_desc: 'BulkEditCategoryDone', extraParams: { irs_category: category } });
    goBack({ newCategory: category, updateAllLinkedtxns });
  };

  const onSelectCategory = ({ id, name }: FormattedCategory) => {
    Keyboard.dismiss();
    logClickEvent({
      short_desc: 'EditExpenseIrsCategory',
      text: name,
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      extraParams: { irs_category: id },
      platformsInfo: { webengage: false },
    });
    // Compares with the category selected before this tap, so tapping the current one again brings
    // up no offer. It must also be a picker without a save button.
    if (id !== selectedCategory && !showSaveButton && params.fromEditTransaction)
      setIsBulkOfferVisible(true);
    if (params.fromAddExpense) handBack(id, false);
    setSelectedCategory(id);
  };

  const onSave = () => {
    if (!selectedCategory) return;
    // Here the opener gets the category and nothing is written to the expenses.
    if (isTaxonomy) {
      goBack({ newCategory: selectedCategory });
      return;
    }
    logInfoEvent({ short_desc: 'EditCategorySave' });
    // Limits only the event: saving an unchanged category still writes it and hands it back.
    if (expense?.irs_category !== selectedCategory)
      logClickEvent({
        short_desc: 'dc_category_changed',
        text: 'irs_category_save_press',
        type: CLICK_EVENT_TYPE.PRIMARY,
        extraParams: {
          previous_category: expense?.irs_category,
          new_category: selectedCategory,
        },
      });
    // Not awaited, so the screen closes at once and the toast follows when the write is done.
    void writeCategory(expenseIds, selectedCategory);
    handBack(selectedCategory, true);
  };

  return {
    expense,
    groups,
    searchValue,
    selectedCategory,
    askForBulkUpdate,
    showSaveButton,
    isTaxonomy,
    isBulkOfferVisible,
    isAskCpaVisible,
    canAskCpa: Boolean(params.showMarkCPAButton),
    tip,
    goBack,
    showAskCpa,
    onSearchTextChange,
    onSelectCategory,
    onSave,
    onOpenTip: (category: FormattedCategory) => {
      Keyboard.dismiss();
      setTip(category);
    },
    onCloseTip: () => setTip(undefined),
    // The tap that raised the offer has already stored its category, so this hands back the new
    // one. The write is left to the opener, which learns from the flag how far it should reach.
    onCloseBulkOffer: (updateAllLinkedtxns: boolean) => {
      setIsBulkOfferVisible(false);
      if (selectedCategory) handBack(selectedCategory, updateAllLinkedtxns);
    },
    onBackPress: () => {
      logClickEvent({ short_desc: 'EditCategoryBack', text: '', type: CLICK_EVENT_TYPE.BACK });
      goBack();
    },
  };
};
