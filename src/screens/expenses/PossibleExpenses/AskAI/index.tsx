/*
 * Ties the help sheet and the chat to the card on top of the stack. The owner opens the sheet;
 * choosing the A.I. there stores the expense ids, and their presence starts the conversation. The
 * chat's header leads the other way: it closes the chat, swipes the card up and has the next sheet
 * open on the question. When another card comes to the top, ids and open state are cleared, which
 * ends the conversation.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TransactionId } from '@/contract/records/transactions';
import type { CardStackHandle } from '@/kit/CardStack';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { useIsAskAIFeatureEnabled } from '@/shared/hooks/experimentFlags';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import type { CardActionRequest } from '../components/CardScreen/cardScreenState';
import type { ReviewGroup } from '../data/reviewQueue';
import { ChatGPT } from './ChatGPT';
import { CPAQuestionBottomSheet } from './CPAQuestionBottomSheet';

type Props = {
  isEnabled: boolean;
  cpaQuestionDetails: { open: boolean; ids: TransactionId[] };
  closeCPAQuestion: (returnCard: boolean) => void;
  handleActionFromCard: (request: CardActionRequest) => void;
  groupedPossibleExpenses: readonly ReviewGroup[];
  swiperRef: RefObject<CardStackHandle | null>;
  /** The merchant of the card on top. */
  currentMerchantName: string;
};

/**
 * One shared array, so that clearing ids that are already cleared sets the same reference and
 * causes no new state.
 */
const NO_IDS: TransactionId[] = [];

/**
 * The first effect logs at mount and whenever the flag turns on, the second at each opening of the
 * sheet while the flag is on.
 */
const useLogs = (isSheetOpen: boolean) => {
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  useEffect(() => {
    if (isAskAIEnabled)
      logInfoEvent({ short_desc: 'ask_AI_modal_enable', extraParams: { text: 'ASK CPA' } });
  }, [isAskAIEnabled]);
  useEffect(() => {
    if (isAskAIEnabled && isSheetOpen)
      logInfoEvent({ short_desc: 'ask_AI_bottom_sheet_open', extraParams: { text: 'ASK CPA' } });
  }, [isAskAIEnabled, isSheetOpen]);
};

/** The help that a card offers: a question to the CPA team, or a chat with the A.I. */
export const AskAI = (props: Props) => {
  const { isEnabled, cpaQuestionDetails, closeCPAQuestion, swiperRef, currentMerchantName } = props;
  const [txn_ids, setTxnIds] = useState(NO_IDS);
  const [isChatOpen, setIsChatOpen] = useState(false);
  // Keeps the wish from askCPA until the sheet mounts, which happens in a later render. The sheet
  // reads it once, so changing it needs no render of its own.
  const jumpToAskCPA = useRef(false);
  useLogs(cpaQuestionDetails.open);

  // A conversation is about one card.
  const topId = props.groupedPossibleExpenses[0]?.[0].id;
  // Remembers for which card the state below holds. With no groups left the id is undefined, which
  // also counts as a change and ends the conversation.
  const [topIdOfChat, setTopIdOfChat] = useState(topId);
  // Setting state during render makes React render again before anything is shown, so the old chat
  // never appears over the new card. The comparison stops this from looping: after the first pass
  // both ids are equal.
  if (topId !== topIdOfChat) {
    setTopIdOfChat(topId);
    setTxnIds(NO_IDS);
    setIsChatOpen(false);
  }

  const isSheetOpen = isEnabled && cpaQuestionDetails.open;
  // Stores that the tip has been shown at the first opening; later openings find the flag set and
  // dispatch nothing.
  useEffect(() => {
    if (isSheetOpen && !getState().persistedUserData.isAskHelpTipShown)
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.isAskHelpTipShown, true));
  }, [isSheetOpen]);

  const askCPA = () => {
    Keyboard.dismiss();
    setIsChatOpen(false);
    // Must precede the swipe, so that a sheet opened by it starts on the question.
    jumpToAskCPA.current = true;
    swiperRef.current?.swipe('top');
  };

  return (
    <>
      {isSheetOpen ? (
        <CPAQuestionBottomSheet
          expenseIds={cpaQuestionDetails.ids}
          continueCPAAction={props.handleActionFromCard}
          jumpToAskCPA={jumpToAskCPA.current}
          openChatGPT={({ expenseIds }) => {
            // Ids already present win, so asking the A.I. again about the same card reopens the
            // running thread instead of changing what it is about.
            setTxnIds((running) => (running.length > 0 ? running : expenseIds));
            setIsChatOpen(true);
          }}
          onClose={(returnCard) => {
            // Cleared on closing, or the next sheet would skip the choices too.
            jumpToAskCPA.current = false;
            closeCPAQuestion(returnCard);
          }}
        />
      ) : null}
      <ChatGPT
        isVisible={isEnabled}
        isChatInitiated={txn_ids.length > 0}
        queryData={{ txn_ids }}
        queryType={ChatGPT.QUERY_TYPE.TXN_RELATED}
        isOpened={isChatOpen}
        onChange={setIsChatOpen}
        headerAction={{
          icon: { type: 'ASK_CPA', color: themeColor.velmorYellow },
          title: 'Ask CPA',
          onPress: askCPA,
        }}
        defaultMessage={
          currentMerchantName ? `Can i take ${currentMerchantName} as deduction?` : ''
        }
      />
    </>
  );
};
