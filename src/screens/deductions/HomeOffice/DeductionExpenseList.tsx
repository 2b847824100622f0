/*
 * Lists expenses to select, hands the selection to the callback from the route parameters and goes
 * back. The rows are either the deductions that can be added or the group of one merchant, and
 * they are read from the current lists instead of being passed in. An empty list closes the
 * screen, and one ref shared by all ways of leaving keeps that to a single step back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { SCREENS } from '@/constants/events';
import type { ScreenProps } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/shared/TransactionList';
import { useHomeOfficeLists } from './hooks/useHomeOfficeLists';

/** Selects among deductions, for whoever opened it. */
export const DeductionExpenseList = ({
  navigation,
  route,
}: ScreenProps<'DeductionExpenseList'>) => {
  // Without `isDeList`, `backText` must be the merchant's exact name, as it is also the key into
  // the map.
  const { isDeList, backText, handleButtonAction, ...list } = route.params;
  const { deExpenses, merchantWiseList } = useHomeOfficeLists();
  const items = isDeList ? deExpenses : (merchantWiseList.get(backText) ?? []);

  const hasLeft = useRef(false);
  const leave = useCallback(() => {
    // Adding the last rows also leaves the list empty, which must not go back once more.
    if (!hasLeft.current) navigation.goBack();
    hasLeft.current = true;
  }, [navigation]);
  // The effect depends on this boolean, not on `items`, so a list that changes without becoming
  // empty does not run it again.
  const isEmpty = items.length === 0;
  useFocusEffect(
    useCallback(() => {
      if (isEmpty) leave();
    }, [isEmpty, leave]),
  );

  return (
    <VelmorScreen
      screen="DeductionExpenseList"
      withBack
      withoutLogo
      backText={backText}
      onBackPress={leave}
    >
      {isEmpty ? null : (
        <TransactionListWithContext
          {...list}
          items={items}
          selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
          selectAllLabel="Select All"
          currentScreen={SCREENS.deductionsReviewed}
          isIconNeeded
          disableRowSwipe
          actionIcons={{
            isSingleBtn: true,
            buttonLabel: 'Add selected expenses',
            buttonAction: (selected) => {
              handleButtonAction(selected);
              leave();
            },
          }}
        />
      )}
    </VelmorScreen>
  );
};
