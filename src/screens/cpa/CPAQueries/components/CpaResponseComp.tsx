/*
 * Shows one CPA question with its conversation and lets the user write back or close it. The
 * expenses that the question is about are picked out of the year's expenses here, and the same
 * group goes to the card, to the text field and to the hook that closes the question by itself.
 * Status changes go through the shared context, whose running requests also switch on the loader
 * of this screen. The category sheet is drawn only while the category hook holds something to ask.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUCKET, CARD_SCREENS } from '@/constants/classification';
import { CALL_ACTION, CPAQuestionStatus } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaMessage } from '@/contract/records/cpa';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { CpaCallBanner } from '@/shared/CpaConversation';
import { Taxonomy } from '@/shared/Taxonomy';
import { useCpaQueries } from '../CpaQueriesListContext';
import { getGroupExpenses, isTxnRelated, type StoredQuestion } from '../data/questions';
import { useCategoryQuestion } from '../hooks/useCategoryQuestion';
import { useSelfResolving } from '../hooks/useSelfResolving';
import { Card } from './Card';
import { ChatBox } from './ChatBox';
import { TextInput } from './TextInput';

const SCREEN = 'CPAResponse';
const { RESOLVED } = CPAQuestionStatus;

type Props = { question: StoredQuestion; messages: CpaMessage[]; onBackPress: () => void };

export const CpaResponseComp = ({ question, messages, onBackPress }: Props) => {
  const { id, type, status, is_reopened, call_status } = question;
  const { allExpenses, changeQuestionState, progressLoader } = useCpaQueries();
  const navigation = useAppNavigation();
  // Follows the text field: the card gives way while the field has the focus or holds text, and
  // comes back once it is empty and left.
  const [showCard, setShowCard] = useState(true);
  // Empty for a question that is not about expenses, and as long as the year's expenses are null.
  // The hook below and the manual button both read an empty group as nothing to decide.
  const group = useMemo(() => getGroupExpenses(allExpenses, question), [allExpenses, question]);
  const { openTaxonomy, taxonomy } = useCategoryQuestion(id);
  useSelfResolving(question, group);

  // Only the type and the id are dependencies, so a change of status or a new message does not log
  // the screen as seen again.
  useEffect(() => {
    const extraParams = { type, id };
    logInfoEvent({ short_desc: 'CPAResponse_seen', screen: SCREEN, extraParams });
  }, [type, id]);

  // With expenses to decide the question closes itself.
  const isClosedByHand = !isTxnRelated(question) || is_reopened || group.length === 0;
  // Reached through a button that is offered only for an unresolved question that does not close
  // itself. A question with two expenses that was not reopened shows no button; once it is
  // reopened the button appears, because isReadyToResolve then stays false.
  const resolve = () => {
    logClickEvent({
      short_desc: 'resolve_query',
      text: 'Mark as resolved',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { type, state: status, cpa_question_id: id },
    });
    return changeQuestionState(id, RESOLVED);
  };
  const showCall = () =>
    navigation.push('CPACenter', {
      screen: 'CpaCenterCallStatus',
      params: { callStatusType: CALL_ACTION.VIEW_DETAILS },
    });

  return (
    <VelmorScreen
      middleTitle="CPA response"
      withBack
      withoutLogo
      onBackPress={onBackPress}
      showLoader={progressLoader}
      buttonCase={
        isClosedByHand && status !== RESOLVED
          ? BUTTON_GROUP.ONLY_SECONDARY
          : BUTTON_GROUP.NO_BUTTONS
      }
      secondaryButtonTitle="Mark as resolved"
      secondaryButtonOnPress={resolve}
      runsToLowerEdge
    >
      {showCard && isTxnRelated(question) ? (
        <Card question={question} group={group} openTaxonomy={openTaxonomy} />
      ) : null}
      <CpaCallBanner queryId={id} callStatus={call_status} onViewDetails={showCall} />
      <KeyboardAwareView
        dontDismissKeyboard
        staysAtEnd
        extraScrollHeightIOS={-100}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.conversation}>
          <ChatBox question={question} messages={messages} />
          <TextInput
            question={question}
            group={group}
            lastMessage={messages.at(-1)}
            onTyping={(isTyping) => setShowCard(!isTyping)}
          />
        </View>
      </KeyboardAwareView>
      {taxonomy ? (
        <Taxonomy
          {...taxonomy}
          appScreen={SCREEN}
          screen={CARD_SCREENS.SingleCardList}
          bucket={BUCKET.CPA}
          hideSkip
        />
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ conversation: { paddingTop: 12, paddingBottom: 44 } });
