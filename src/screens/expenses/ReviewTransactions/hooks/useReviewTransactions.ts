/*
 * Gathers everything the review screen and its tabs share: the bucket, the open tab, the search,
 * the selection mode and both lists. The route decides the bucket, the caller supplies the
 * expenses, and the store supplies the year and the setup flag. Both lists are derived on each
 * render, so a change to the expenses or the search shows up without any syncing.
 */
import { useState } from 'react';
import { TXN_STATE } from '@/constants/classification';
import { BUCKET_ID } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useBackHandler } from '@/kit/hooks';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { getExpensesInReviewState } from '@/services/transactions/selectors';
import { setSetupDeductionShown, setSetupNonDeductionShown } from '@/store/slices/totalActions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { narrow, type SearchBy } from '../data/reviewLists';

type Route = { name: string; params?: { classificationStatus?: string } };

/**
 * One shared array, so expenses that are still null give the same reference on each render.
 */
const NONE: TransactionRecord[] = [];

export const useReviewTransactions = (route: Route, expenses: TransactionRecord[] | null) => {
  const classificationStatus = route.params?.classificationStatus ?? BUCKET_ID.DE;
  const isDeduction = classificationStatus === BUCKET_ID.DE;
  const navigation = useAppNavigation();
  const [activeTabIndex, setActiveTabIndex] = useState(0);
  const [reviewedTabSelectMode, setReviewedTabSelectMode] = useState(false);
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const [searchTerm, setSearchTerm] = useState('');
  const [searchBy, setSearchBy] = useState<SearchBy>('merchant');
  const appYear = useSelector((state) => state.appYear);
  const showSetupScreen = useSelector(({ total }) =>
    isDeduction ? total.showDeductionSetup : total.showNonDeductionSetup,
  );

  // One function serves both the back handler registered here and the screen, which receives it in
  // the result.
  const onBackPress = () => goBack(navigation, route.name);
  useBackHandler(onBackPress);

  // First picks the bucket's expenses in the given state, then applies the search. An empty term
  // leaves them all in.
  const listIn = (state: (typeof TXN_STATE)[keyof typeof TXN_STATE]) =>
    narrow(getExpensesInReviewState(expenses ?? NONE, state, classificationStatus), {
      searchTerm,
      searchBy,
    });

  return {
    classificationStatus,
    isDeduction,
    activeTabIndex,
    setActiveTabIndex,
    reviewedTabSelectMode,
    setReviewedTabSelectMode,
    isSearchOpen,
    setIsSearchOpen,
    searchTerm,
    setSearchTerm,
    searchBy,
    setSearchBy,
    pendingTransactions: listIn(TXN_STATE.READY),
    reviewedAcceptedTransactions: listIn(TXN_STATE.USER_ACCEPTED),
    showSetupScreen,
    // Each kind of bucket has its own flag, so finishing the setup page for deductions does not
    // dismiss the one for non-deductions.
    hideSetupScreen: () =>
      dispatch(isDeduction ? setSetupDeductionShown() : setSetupNonDeductionShown()),
    /** Another list begins anew, while decided rows only slide out of the one that stays. */
    listKey: [appYear, ...(searchTerm ? [searchBy, searchTerm] : [])].join(' '),
    // Only turns selection on; turning it off is left to whoever calls setReviewedTabSelectMode.
    onLongPressAction: () => setReviewedTabSelectMode(true),
    onBackPress,
  };
};

export type ReviewState = ReturnType<typeof useReviewTransactions>;
