/*
 * Works out on each render whether the category of the top card still needs its explanation. There
 * is no open flag of its own: hiding the intro saves the category name in the persisted data, and
 * the selector on that list then closes it. Medical cards take another way and lead to the medical
 * flow.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { BUCKET, CARD_SCREENS } from '@/constants/classification';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { ReviewModeState } from './useReviewMode';
import type { ReviewPile } from './useReviewPile';

const { Medical } = EXPENSE_CATEGORIES_V3;

/** Whether a kind of expense has to be explained before its first card is decided. */
export const useLearningIntro = (
  { bucket, cardCategory, learningCardCategory: name }: ReviewPile,
  { screen }: ReviewModeState,
  isCovered: boolean,
  closeSnackbar: () => void,
) => {
  const navigation = useAppNavigation();
  const shown = useSelector((state) => state.persistedUserData.learningCardCategoriesShown);
  // The medical flow explains these expenses too, and notes them by their own name.
  const isKnown =
    (name && shown.includes(name)) || (cardCategory === Medical && shown.includes(Medical));
  // In the list views the intro stays closed, even for a category not yet explained.
  const isOfCards =
    screen === CARD_SCREENS.GroupedCardList || screen === CARD_SCREENS.SingleCardList;
  const actions = useStable({
    handleLearningCardHide: () => {
      // This path returns before the save below, so hiding the intro of a medical card does not
      // mark it as shown here.
      if (cardCategory === Medical) {
        closeSnackbar();
        navigation.navigate('MedicalFlow', {
          screen: 'MedicalExpenses',
          fromPossibleCard: bucket === BUCKET.NORMAL,
        });
        return;
      }
      // The save replaces the whole list, so the names are read from the store at the moment of
      // the call. With `['A']` stored and `B` hidden, `['A', 'B']` is saved.
      const { learningCardCategoriesShown } = getState().persistedUserData;
      if (name)
        dispatch(
          savePersistedData(PERSIST_REDUX_PATHS.learningCard, [
            ...learningCardCategoriesShown,
            name,
          ]),
        );
    },
  });
  return {
    isOpen: Boolean(name) && !isKnown && bucket === BUCKET.NORMAL && isOfCards && !isCovered,
    actions,
  };
};
