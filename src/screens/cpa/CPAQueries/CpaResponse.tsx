/*
 * Opens one conversation, by the id from the list or the question_id from a link, and chooses what
 * to show. With question and messages present it is the conversation, or a wait if the expenses
 * that it needs are not loaded; otherwise it is a loading or error overlay. The header, the back
 * handler and the overlay share one onBackPress, so they lead to the same place.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useBackHandler } from '@/kit/hooks/useBackHandler';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { getState } from '@/store/storeRef';
import { useCpaQueries } from './CpaQueriesListContext';
import { CpaResponseComp } from './components/CpaResponseComp';
import { isTxnRelated } from './data/questions';
import type { CpaQueriesScreens } from './flow';
import { useThread } from './hooks/useThread';

const SCREEN = 'CPAResponse';

type ThreadProps = { id: number | undefined; isFromLink: boolean; normalBack: boolean };

const Thread = ({ id, isFromLink, normalBack }: ThreadProps) => {
  const { question, messages, isLoading } = useThread(id, isFromLink);
  const { allExpenses } = useCpaQueries();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  // With normalBack set and no call data in the store, back leads to the message center; in the
  // other cases it goes through goBack. The store is read at the press, so call data that arrived
  // after rendering still counts.
  const onBackPress = () => {
    const hasCall = Object.keys(getState().cpaCenter.cpaCallData).length > 0;
    if (normalBack && !hasCall) goTo(navigation, 'CPACenter', { screen: 'CpaMessageCenter' });
    else goBack();
  };
  useBackHandler(onBackPress);

  if (question && messages) {
    // A question that is not about expenses is shown at once, even while the transactions are
    // still loading.
    if (allExpenses || !isTxnRelated(question))
      return <CpaResponseComp {...{ question, messages, onBackPress }} />;
    return (
      <VelmorScreen middleTitle="CPA response" withBack withoutLogo onBackPress={onBackPress}>
        <WaitForTransactions isFocused={isFocused} screen={SCREEN} />
      </VelmorScreen>
    );
  }
  // Reached while the question or its messages are missing. If nothing is loading any more, that
  // is treated as a failure.
  return (
    <CompStatusOverlay2
      isVisible={isFocused}
      overlayType={isLoading ? OVERLAY_TYPE.LOADING : OVERLAY_TYPE.ERROR}
      screen={SCREEN}
      buttonTitle="Go Back"
      onButtonPress={onBackPress}
      onBack={onBackPress}
    />
  );
};

/** One question with its conversation. */
export const CpaResponse = ({ route }: { route: RouteProp<CpaQueriesScreens, 'CPAResponse'> }) => {
  const { id, question_id, normalBack = false } = route.params ?? {};
  // If both are given, id wins, and the question does not count as coming from a link. The value
  // is also the key of Thread, so another id mounts a new one that keeps no state of the question
  // before.
  const questionId = id ?? question_id;
  // A link to another question may arrive while one is open.
  return (
    <Thread
      key={questionId}
      id={questionId}
      isFromLink={id === undefined}
      normalBack={normalBack}
    />
  );
};
