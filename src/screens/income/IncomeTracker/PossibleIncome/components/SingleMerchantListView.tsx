/*
 * Lists the deposits of one merchant for deciding several at once, and returns to the cards when
 * none is left. The ids are fixed when the view opens, while the rows come from the current queue,
 * so decided deposits drop out without another merchant's taking their place.
 */
import { format, parseISO } from 'date-fns';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_SCREENS } from '@/constants/classification';
import { NavBar } from '@/kit/NavBar';
import { Text } from '@/kit/Text';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { ROOM_FOR_SNACKBAR } from '@/shared/ListViewHeaderSnackbar';
import {
  getRightTitle,
  type RowText,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { usePossibleIncomeCardsContext } from '../context';
import { INCOME_ACTIONS } from '../data/incomeActions';
import { Snackbar } from './Snackbar';

/**
 * Kept outside the component so that the list gets the same object on every render.
 */
const ACTIONS = { actionButtons: INCOME_ACTIONS };

/**
 * '2024-03-10' reads 'Mar 10, 2024'. parseISO takes a date without a time as local midnight, so
 * the day does not shift with the time zone.
 */
const getDate: RowText = ({ txn_date }) => format(parseISO(txn_date), 'MMM dd, yyyy');

/** The deposits of the card that was on top, one by one. */
export const SingleMerchantListView = () => {
  const review = usePossibleIncomeCardsContext();
  const { groupedPossibleDeposits, sortedPossibleDeposits, openGroupCardView } = review;
  // Runs on the first render only. Read again later, the first group could be the next merchant's,
  // and the list would jump to it. Without any group the set is empty and the view closes.
  const [ids] = useState(() => new Set(groupedPossibleDeposits[0]?.map(({ id }) => id)));
  const shown = useMemo(
    () => sortedPossibleDeposits.filter(({ id }) => ids.has(id)),
    [sortedPossibleDeposits, ids],
  );
  const isEmpty = shown.length === 0;
  // Changing the view sets state in the component that provides the context, which React does not
  // allow during render, so it waits for the effect.
  useEffect(() => {
    if (isEmpty) openGroupCardView();
  }, [isEmpty, openGroupCardView]);
  // Covers the render before that effect has run, as the subtitle reads `shown[0]`.
  if (isEmpty) return null;
  return (
    <View style={listStyles.view}>
      <View style={listStyles.navBar}>
        <NavBar withBack withoutLogo middleTitle="Deposits" onBackPress={openGroupCardView} />
      </View>
      <Snackbar />
      <Text fontWeight="SemiBold" style={listStyles.subtitle}>
        {`${shown.length} deposit(s) from ${shown[0].merchant_name}`}
      </Text>
      <View style={listStyles.list}>
        <TransactionListWithContext
          items={shown}
          isIncome
          selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
          selectAllLabel="Select All"
          currentScreen={CARD_SCREENS.SingleMerchantListView}
          getLeftTitle={getDate}
          getRightTitle={getRightTitle}
          actionIcons={ACTIONS}
          isIconNeeded={false}
          postActionFromListView={review.postActionFromListView}
          showSnackbarOnAction={false}
        />
      </View>
    </View>
  );
};

const listStyles = StyleSheet.create({
  view: { flex: 1, alignSelf: 'stretch' },
  navBar: { zIndex: 3 },
  subtitle: { marginHorizontal: '5%', marginTop: ROOM_FOR_SNACKBAR, marginBottom: 16 },
  list: { flex: 1, marginHorizontal: MARGIN_SIDE },
});
