import { useMemo, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import { useBackHandler } from '@/kit/hooks';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import type { FormattedCategory } from '@/services/transactions/categories';
import { getTransactionById } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { searchCategories } from '../data/incomeCategories';
import type { CategoryField } from './useDepositCategoryWrite';

export type CategoryChoiceParams = {
  /** The deposits to change; none when the choice is only handed back. */
  depositIds: TransactionId[];
  /** Marked when the picker opens; an empty text marks none, null that of the first deposit. */
  defaultSelectedCategory?: string | null;
  showSaveButton?: boolean;
  /** A tap hands the category back at once. */
  fromAddIncome?: boolean;
  /** Told after the picker has closed; `saved` when it has written the category itself. */
  onGoBack?: (category: string | null, saved: boolean) => void;
};

type Options = {
  field: CategoryField;
  params: CategoryChoiceParams;
  navigation: { goBack: () => void };
  getCategories: () => FormattedCategory[];
  onClosing?: () => void;
};

/** What both pickers of income share: the list, the search, the choice and the ways out. */
export const useCategoryChoice = (options: Options) => {
  const { field, navigation, onClosing } = options;
  const [getCategories] = useState(() => options.getCategories);
  const [params] = useState(options.params);
  const { depositIds, fromAddIncome = false, showSaveButton = true, onGoBack } = params;
  const [searchText, setSearchText] = useState('');
  const [selectedCategory, setSelectedCategory] = useState(
    () => params.defaultSelectedCategory ?? getTransactionById(getState(), depositIds[0])?.[field],
  );
  const hasArrived = useSelector(({ categoryTaxonomy }) => categoryTaxonomy.version !== -1);
  const categories = useMemo(
    () => searchCategories(getCategories(), searchText),
    [getCategories, searchText, hasArrived],
  );

  const goBack = (category: string | null = null, saved = false) => {
    onClosing?.();
    navigation.goBack();
    onGoBack?.(category, saved);
  };
  useBackHandler(() => goBack());

  const logDone = (category: string) =>
    logInfoEvent({ short_desc: 'BulkEditCategoryDone', extraParams: { [field]: category } });

  return {
    depositIds,
    categories,
    selectedCategory,
    showSaveButton,
    setSearchText,
    goBack,
    onBackPress: () => {
      logClickEvent({ short_desc: 'EditCategoryBack', text: '', type: CLICK_EVENT_TYPE.BACK });
      goBack();
    },
    onSelectCategory: ({ id, name }: FormattedCategory) => {
      logClickEvent({
        short_desc: 'EditExpenseIrsCategory',
        text: name,
        type: CLICK_EVENT_TYPE.LIST_ITEM,
        extraParams: { [field]: id },
        platformsInfo: { webengage: false },
      });
      if (fromAddIncome) {
        logDone(id);
        goBack(id);
      }
      setSelectedCategory(id);
    },
    saveWith: (write: (depositIds: TransactionId[], category: string) => Promise<void>) => {
      if (!selectedCategory) return;
      logInfoEvent({ short_desc: 'EditCategorySave' });
      void write(depositIds, selectedCategory);
      logDone(selectedCategory);
      goBack(selectedCategory, true);
    },
  };
};
