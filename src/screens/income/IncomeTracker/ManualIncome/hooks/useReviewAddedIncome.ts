/*
 * Gathers the incomes that were added one after another, with their total. Each new `incomeId` in
 * the route params joins a local list of ids, and the deposits are looked up in the store by these
 * ids, so no copy of them is kept here. `addMore` opens the form with `fromReviewIncome`, which
 * makes it lead back to this screen with the next id.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { getDepositsByIds } from '@/services/transactions/selectors';
import { totalOf } from '../../hooks/useDepositPiles';

const logPress = (short_desc: string, type: 'BACK' | 'TERTIARY', text: string) =>
  logClickEvent({ short_desc, type: CLICK_EVENT_TYPE[type], text, screen: 'reviewmanualincome' });

export const useReviewAddedIncome = ({ navigation, route }: ScreenProps<'ReviewAddedIncome'>) => {
  const incomeId = route.params?.incomeId;
  const [addedIds, setAddedIds] = useState<TransactionId[]>([]);
  useEffect(() => {
    // The set drops an id that is already held. With 12 and 40 in the list, 25 gives 12, 25, 40.
    if (incomeId !== undefined) setAddedIds((ids) => [...new Set([...ids, incomeId])].sort(byId));
  }, [incomeId]);
  const deposits = useWhileFocused((state) => getDepositsByIds(state, addedIds), useIsFocused());

  return {
    deposits,
    total: totalOf(deposits),
    openDetail: (id: TransactionId) => navigation.navigate('DepositDetail', { depositIds: [id] }),
    addMore: () => {
      logPress('addmore_manual_income', 'TERTIARY', 'Add more income');
      navigation.navigate('AddManualIncome', { fromReviewIncome: true });
    },
    onBackPress: () => {
      logPress('back_review_manual_income', 'BACK', '');
      goBack(navigation);
    },
  };
};

/**
 * Without it `sort` would compare the ids as text and put 100 before 20.
 */
const byId = (one: TransactionId, other: TransactionId) => one - other;
