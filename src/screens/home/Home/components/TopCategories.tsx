/*
 * Takes the selected year's itemized summary from the store, adds the deduction types and hands
 * its categories to the shared list, or renders nothing.
 */
import type { AppNavigation } from '@/kit/navigation/types';
import { TopBusinessDeduction, withDeductionTypes } from '@/shared/ExpenseSummary';
import type { RootState } from '@/store/rootState';
import { useSelector } from '@/store/useSelector';

/**
 * Two categories keep the section hidden, three bring it up.
 */
const LEAST_CATEGORIES = 3;

const selectCategories = ({ transactionsData, appYear }: RootState) => {
  const summary = transactionsData.itemizedData[appYear];
  // A year without a summary yields a falsy value, which the component treats like a list that is
  // too short.
  return summary && withDeductionTypes(summary).sch_c_category_wise_data;
};

/** The business categories that save most, once there are a few to compare. */
export const TopCategories = ({ navigation }: { navigation: AppNavigation }) => {
  const categories = useSelector(selectCategories);
  if (!categories || categories.length < LEAST_CATEGORIES) return null;
  return <TopBusinessDeduction navigation={navigation} categoryWiseTxnData={categories} fromHome />;
};
