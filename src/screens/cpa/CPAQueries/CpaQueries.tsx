/*
 * Shows the questions held in the shared context, narrowed by the type from the route, the chosen
 * filter and the known expenses. A new type is stored and fetched again, and the outcome of that
 * fetch tells an empty list from a failed one. Once the screen has the focus, the fetch succeeded
 * and the review is done, the caller's onDoneReview runs.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CPAQuestionStatus } from '@/constants/cpa';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { VirtualList } from '@/kit/VirtualList';
import { setCpaQueryType } from '@/services/actions/cpaQuestions';
import { logInfoEvent } from '@/services/analytics/events';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { dispatch } from '@/store/storeRef';
import { useCpaQueries } from './CpaQueriesListContext';
import { CpaQueryCard } from './components/CpaQueryCard';
import { FilterBar } from './components/FilterBar';
import { NoQuery } from './components/NoQuery';
import { countByStatus, getShownQuestions, isReviewDone, isTxnRelated } from './data/questions';
import type { CpaQueriesScreens } from './flow';

type Props = { route: RouteProp<CpaQueriesScreens, 'CPAQueries'> };

/** The questions to the CPA team, of one type or all. */
export const CpaQueries = ({ route }: Props) => {
  const { type = null, onDoneReview } = route.params ?? {};
  const { queryList, allExpenses, filterState, fullLoader, fetchQuestions } = useCpaQueries();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  // Holds what fetchQuestions resolved to. It starts as false, so a list that was not fetched yet
  // does not count as reviewed.
  const [isLoaded, setIsLoaded] = useState(false);

  const updatedList = useMemo(
    () => getShownQuestions(queryList, { type, filter: filterState, expenses: allExpenses }),
    [queryList, type, filterState, allExpenses],
  );
  const isUnfiltered = filterState === CPAQuestionStatus.ALL;
  const isEmpty = updatedList.length === 0;
  // A missing allExpenses means that the transactions are not there yet, while an empty array
  // counts as loaded. Only questions about expenses make the screen wait for them.
  const isWaiting = !allExpenses && queryList.some(isTxnRelated);

  useEffect(() => {
    dispatch(setCpaQueryType(type));
    void fetchQuestions(type).then(setIsLoaded);
  }, [type, fetchQuestions]);

  // Logs the counts on gaining focus and again whenever the shown list changes, such as by another
  // filter. Behind another screen it stays silent.
  useEffect(() => {
    if (!isFocused) return;
    const extraParams = countByStatus(updatedList);
    logInfoEvent({ short_desc: 'CPAQueries', screen: 'CPAQueries', extraParams });
  }, [isFocused, updatedList]);

  // Only from here: in its conversation a question may still be asking for a category.
  const isDone = isFocused && isLoaded && isReviewDone(queryList, allExpenses);
  // The dependency is a boolean, so new lists do not repeat the call while the review stays done.
  // Leaving and coming back does, and so does a new onDoneReview function.
  useEffect(() => {
    if (isDone) onDoneReview?.();
  }, [isDone, onDoneReview]);

  // The error covers the screen only if there is nothing to show. If a fetch fails while three
  // older questions are listed, those stay visible; an empty result under a filter is no failure
  // either.
  const hasFailed = !fullLoader && !isLoaded && isEmpty && isUnfiltered;

  return (
    <VelmorScreen
      screen="CPAQueries"
      middleTitle="CPA questions"
      runsToLowerEdge
      withBack
      withoutLogo
      onBackPress={goBack}
      overlayProps={{
        overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: isFocused && (fullLoader || hasFailed),
        buttonTitle: 'Go Back',
        onButtonPress: goBack,
      }}
    >
      {isEmpty && isUnfiltered ? null : <FilterBar />}
      {isEmpty ? (
        <NoQuery />
      ) : (
        <View style={styles.list}>
          <VirtualList
            data={updatedList}
            keyExtractor={({ id }) => String(id)}
            showsVerticalScrollIndicator={false}
            renderItem={({ item }) => <CpaQueryCard id={item.id} />}
          />
        </View>
      )}
      {isWaiting ? <WaitForTransactions isFocused={isFocused} screen="CPAQueries" /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
