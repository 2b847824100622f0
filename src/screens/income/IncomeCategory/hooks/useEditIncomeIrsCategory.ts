/*
 * Drives the picker of IRS categories for income. List, search and selection come from
 * `useCategoryChoice`; this hook adds the tax tip, the events and the way a confirmed choice is
 * saved.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { ScreenProps } from '@/kit/navigation/types';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import type { FormattedCategory } from '@/services/transactions/categories';
import { getState } from '@/store/storeRef';
import { categoriesOf } from '../data/incomeCategories';
import { useCategoryChoice } from './useCategoryChoice';
import { useDepositCategoryWrite } from './useDepositCategoryWrite';

const SCREEN = 'Incomecategorylist';

/**
 * Reads the store at each call, so a taxonomy that arrives later is found when the list is
 * computed again. The order is that of the stored records.
 */
const getCategories = () =>
  categoriesOf(Object.values(getState().categoryTaxonomy.income_irs_categories));

export const useEditIncomeIrsCategory = (props: ScreenProps<'EditIncomeIrsCategory'>) => {
  const { navigation, route } = props;
  // Kept from the first render; later changes of the route's params have no effect here.
  const [{ isTaxonomy = false, shouldShowSnackbar }] = useState(route.params);
  const [tip, setTip] = useState<FormattedCategory>();
  const write = useDepositCategoryWrite('irs_category', shouldShowSnackbar);
  // `setSearchText` and `saveWith` are held back from the result, so the screen gets just the
  // versions below that also log.
  const { setSearchText, saveWith, ...choice } = useCategoryChoice({
    field: 'irs_category',
    params: route.params,
    navigation,
    getCategories,
    // Runs on each way out through `goBack`, so a confirmed choice logs this event too.
    onClosing: () =>
      logClickEvent({
        short_desc: 'back_income_category_list',
        text: '',
        type: CLICK_EVENT_TYPE.BACK,
        screen: SCREEN,
      }),
  });

  return {
    ...choice,
    isTaxonomy,
    tip,
    onSearchTextChange: (text: string) => {
      logInfoEvent({
        short_desc: 'search_income_category',
        screen: SCREEN,
        extraParams: { text },
      });
      setSearchText(text);
    },
    openTaxTip: (category: FormattedCategory) => {
      logClickEvent({
        short_desc: 'EditCategoryTip',
        text: '',
        type: CLICK_EVENT_TYPE.IMAGE,
        extraParams: { categoryName: category },
      });
      Keyboard.dismiss();
      setTip(category);
    },
    closeTaxTip: () => setTip(undefined),
    onSave: () => {
      logClickEvent({
        short_desc: 'confirm_income_category',
        text: 'Confirm',
        type: CLICK_EVENT_TYPE.PRIMARY,
        screen: SCREEN,
      });
      // For a taxonomy nothing is written here: `onGoBack` receives the category with `saved`
      // false. Otherwise `saveWith` starts the write and reports `saved` as true.
      if (isTaxonomy) choice.goBack(choice.selectedCategory ?? null);
      else saveWith(write);
    },
  };
};
