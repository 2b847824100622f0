/*
 * Runs a sheet in which the user chooses a kind of help, writes a question to the CPA team, and
 * then sees a confirmation. The choices and the question are two pages of one stack, and after a
 * successful post a single confirmation page replaces both. Choosing the A.I. merely sets a flag;
 * the chat opens from the close handler, once the sheet has reported its closing to the owner.
 * Whether a question went out decides what that report says about the card.
 */
import { useRef, useState } from 'react';
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import { BottomSheetStack } from '@/kit/BottomSheet';
import { logClickEvent } from '@/services/analytics/events';
import { submitQuestion } from '@/services/submissions/kinds';
import { AskCPA, postAboutExpenses, reportFailedQuestion } from '@/shared/CPAQuestion';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { getState } from '@/store/storeRef';
import type { CardActionRequest } from '../components/CardScreen/cardScreenState';
import { AskCPADone } from './AskCPADone';
import { HelpChoices } from './HelpChoices';

type Props = {
  /** With true the card comes back: nothing has been asked or decided. */
  onClose: (returnCard: boolean) => void;
  expenseIds: TransactionId[];
  continueCPAAction: (request: CardActionRequest) => void;
  /** Opens on the question, not on the choices. */
  jumpToAskCPA: boolean;
  openChatGPT: (about: { expenseIds: TransactionId[] }) => void;
};

const PAGES = { choices: 0, question: 1 };
const HEIGHT = [420];
/** The card is back by then. */
const CHAT_DELAY_MS = 100;

/** What to do about an expense that the user is not sure of. */
export const CPAQuestionBottomSheet = (props: Props) => {
  const { onClose, expenseIds, continueCPAAction, jumpToAskCPA, openChatGPT } = props;
  const isUnsureVariant = useIsPossibleUnsureVariant();
  // The prop is read at mount and ignored afterwards, so the owner has to mount the sheet anew to
  // open it on another page.
  const [activeStackIndex, setActiveStackIndex] = useState(
    jumpToAskCPA ? PAGES.question : PAGES.choices,
  );
  // Swaps the pages of the stack and also tells handleClose that the card need not come back.
  const [isSubmitted, setIsSubmitted] = useState(false);
  const submission = useSubmission(() => submitQuestion(getState().appYear));
  // A ref suffices because nothing on the screen depends on it; handleClose has to see the value
  // at once, even before another render.
  const isChatWanted = useRef(false);

  const submit = async (query: string) => {
    try {
      // Both state changes wait for the post. If it throws, the user stays on the question page
      // and isSubmitted stays false, so closing still brings the card back.
      await postAboutExpenses(submission, query, { expenseIds, continueCPAAction });
      setIsSubmitted(true);
      // The confirmation is the sole page by now, so its index is 0, the same as that of the
      // choices. Staying at 1 would point past the end of the stack.
      setActiveStackIndex(PAGES.choices);
    } catch (error) {
      reportFailedQuestion(submission, error);
    }
  };

  const putOff = () => {
    logClickEvent({
      short_desc: 'ClickedLaterFromBottomDrawer',
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      text: 'Later',
      extraParams: { isUnsureVariant },
    });
    continueCPAAction({
      ids: expenseIds,
      action: SWIPE_ACTIONS.later,
      ActionType: EXPENSE_ACTION_TYPES.button,
    });
  };

  const handleClose = () => {
    onClose(!isSubmitted);
    // The third argument of setTimeout is handed to openChatGPT, which thus gets { expenseIds }
    // after 100 ms.
    if (isChatWanted.current) setTimeout(openChatGPT, CHAT_DELAY_MS, { expenseIds });
  };

  const choices = (
    <BottomSheetStack.Item key="choices" title={isUnsureVariant ? 'Unsure' : 'Help'}>
      <HelpChoices
        onAskCPA={() => setActiveStackIndex(PAGES.question)}
        onAskAI={() => {
          isChatWanted.current = true;
        }}
        onLater={putOff}
      />
    </BottomSheetStack.Item>
  );
  const question = (
    <BottomSheetStack.Item key="question" title="Ask CPA">
      <AskCPA onDone={submit} logEvent={{ shortDesc: 'ask_cpa_bottom_sheet_action' }} />
    </BottomSheetStack.Item>
  );
  const done = (
    <BottomSheetStack.Item key="done">
      <AskCPADone />
    </BottomSheetStack.Item>
  );
  return (
    <BottomSheetStack
      index={0}
      snapPoints={HEIGHT}
      activeStackIndex={activeStackIndex}
      onStackIndexChange={setActiveStackIndex}
      mountOnlyOnVisible
      onClose={handleClose}
    >
      {isSubmitted ? done : [choices, question]}
    </BottomSheetStack>
  );
};
