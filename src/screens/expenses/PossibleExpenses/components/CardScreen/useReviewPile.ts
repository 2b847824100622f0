/*
 * Joins the groups handed in by the parent with what the store knows about the expenses of the
 * current year. The first expense of the first group stands for the top card, and its category
 * leads to the learning card, if there is one. Other hooks of the screen take this result as their
 * input.
 */
import { useSelector } from '@/store/useSelector';
import { groupingOf } from '../../data/reviewQueue';
import { type CardScreenProps, NO_EXPENSES, NONE, undecidedByBucket } from './cardScreenState';

/** The expenses under review, and what is known about the one on top. */
export const useReviewPile = (props: CardScreenProps) => {
  const { groupedPossibleExpenses, bucket, currentScreen } = props;
  const { possibleToShowLcCategory, learningCategoryArr = NONE } = props;
  const allExpenses = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
  );
  // `useShowCardDoneScreen` compares this value by identity, so a new object for unchanged data
  // would make it count again.
  const grouping = useSelector(({ possibleTxnsData, appYear }) =>
    groupingOf(possibleTxnsData.possibleToShow[appYear]),
  );
  const undoCardStack = useSelector((state) => state.transactionsData.undoCardStack);
  const txnCategories = useSelector((state) => state.categoryTaxonomy.expense_txn_categories);

  const topExpense = groupedPossibleExpenses[0]?.[0];
  const cardCategory = topExpense?.txn_category ?? '';
  // The own-property check keeps inherited names out: a category called `toString` gives
  // `undefined` and not a function.
  const cardDetails =
    (Object.hasOwn(txnCategories, cardCategory) && txnCategories[cardCategory].learning_card) ||
    undefined;

  return {
    bucket,
    currentScreen,
    groupedPossibleExpenses,
    possibleExpenses: undecidedByBucket(allExpenses)[bucket],
    allExpenses,
    grouping,
    undoCardStack,
    possibleToShowLcCategory,
    learningCategoryArr,
    cardCategory,
    learningCardCategory: cardDetails?.name,
    cardDetails,
  };
};

export type ReviewPile = ReturnType<typeof useReviewPile>;
