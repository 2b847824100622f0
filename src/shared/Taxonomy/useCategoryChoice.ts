/*
 * Holds the choice that the sheet edits and works out from it what is shown and what would be
 * saved. A pick, a suggestion and a detail are kept apart; the category in force and its list of
 * details are computed from them at each render, so they cannot drift apart.
 */
import { useState } from 'react';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { getSuggestedCategoryList } from '@/services/transactions/categories';
import { getCurrentAppYearTaxProfileQuestionDetailsTemporary } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import {
  getCategoryCase,
  getKnownSuggestions,
  getOfferedL2List,
  getRecommendationHeading,
} from './suggestionRules';

type Options = {
  expense: TransactionRecord | undefined;
  ignoreSuggestedCategories?: boolean;
  defaultUserSelectedCategory?: string | null;
};

/** The category and its detail: first a suggested one, then what the person has picked. */
export const useCategoryChoice = (options: Options) => {
  const { expense, ignoreSuggestedCategories, defaultUserSelectedCategory } = options;
  const deductionCategories = useSelector((state) => state.categoryTaxonomy.deduction_categories);
  const separateOffice = useSelector(
    (state) =>
      getCurrentAppYearTaxProfileQuestionDetailsTemporary(
        state,
        TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE,
      )?.answer,
  );
  const detailsOf = (category: string) =>
    getOfferedL2List(category, deductionCategories, separateOffice);

  // Computed once at mount, so later store changes do not move the suggestions under the person's
  // finger. An expense that is undefined at that moment leaves the list empty for good.
  const [suggestions] = useState(() =>
    ignoreSuggestedCategories
      ? []
      : getKnownSuggestions(expense?.suggested_categories, deductionCategories),
  );
  const [suggestedCategoriesList] = useState(() => getSuggestedCategoryList(suggestions));
  const [picked, setPicked] = useState(defaultUserSelectedCategory ?? '');
  const [suggested, setSuggested] = useState(suggestions[0] ?? '');
  const [selectedL2, setSelectedL2] = useState('');
  // A pick wins over any suggestion, and only while there is none does the chosen suggestion
  // count.
  const selectedCategory = picked || suggested;
  const selectedCategoryL2List = detailsOf(selectedCategory);
  // Only two or more details need an answer. A list of just 'Home' is saved as 'Home' without
  // asking, and an empty list gives an empty detail.
  const hasSeveralDetails = selectedCategoryL2List.length > 1;

  return {
    categoryCase: getCategoryCase(picked, suggestions),
    detailsOf,
    pick: (category: string) => {
      setPicked(category);
      // A detail belongs to one category, so it must not outlive a change of category.
      setSelectedL2('');
    },
    isDetailMissing: hasSeveralDetails && !selectedL2,
    choice: {
      irsCategory: selectedCategory,
      l2: hasSeveralDetails ? selectedL2 : (selectedCategoryL2List[0] ?? ''),
    },
    /** What the sheet shows. */
    shown: {
      heading: getRecommendationHeading(picked, suggestions),
      deductionCategories,
      suggestedCategoriesList,
      selectedCategory,
      selectedCategoryL2List,
      selectedL2,
      setSelectedL2,
      selectedSuggestedCategory: suggested,
      setSelectedSuggestedCategory: (category: string) => {
        // Tapping the suggestion that is already chosen keeps its detail; another one clears it.
        if (category !== suggested) setSelectedL2('');
        setSuggested(category);
      },
    },
  };
};
