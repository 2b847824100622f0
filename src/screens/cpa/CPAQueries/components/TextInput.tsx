/*
 * Lets the user add a message to the conversation and then passes the turn to the CPA. Focus and
 * text together decide whether the field is open, which enlarges it, shows the button and is told
 * to the parent through onTyping. Submitting posts the message first and changes the status only
 * after that has succeeded.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { CPAQuestionStatus } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaMessage } from '@/contract/records/cpa';
import type { TransactionRecord } from '@/contract/records/transactions';
import { PrimaryButton } from '@/kit/Buttons';
import { TextInput as FormTextInput } from '@/kit/FormKit/TextInput';
import { useHeldLowerEdge } from '@/kit/Layers';
import { logClickEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { AuthorLine } from '@/shared/CpaConversation';
import { useSelector } from '@/store/useSelector';
import { useCpaQueries } from '../CpaQueriesListContext';
import { getPendingExpenses, type StoredQuestion } from '../data/questions';

type Props = {
  question: StoredQuestion;
  group: readonly TransactionRecord[];
  lastMessage?: CpaMessage;
  /** Told whether the rest of the screen should make room. */
  onTyping: (isTyping: boolean) => void;
};

/** Asks the CPA something more. */
export const TextInput = ({ question, group, lastMessage, onTyping }: Props) => {
  const { postUserMessage, changeQuestionState } = useCpaQueries();
  const { firstName } = useSelector(getName);
  const [message, setMessage] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // The submit function goes on after a wait with the message of the render in which it was
  // pressed. This ref is rewritten at each render, so it holds what is in the field by then.
  const typed = useRef(message);
  typed.current = message;
  const isOpen = isFocused || message !== '';
  useHeldLowerEdge(isOpen);

  // With a text in it the field stays large: "Submit" must not move away under the finger.
  const change = (text: string, hasFocus = isFocused) => {
    setMessage(text);
    setIsFocused(hasFocus);
    onTyping(hasFocus || text !== '');
  };

  const submit = async () => {
    const { id, type, status, is_reopened } = question;
    // Leading spaces are already cut while typing, so this only removes trailing ones. Text made
    // of spaces alone never reaches the state, which is why the button can simply compare with an
    // empty string.
    const text = message.trim();
    logClickEvent({
      short_desc: 'ask_follow_up',
      screen: `CPAResponse_${id}`,
      text: 'Submit',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { query: text, type, state: status },
    });
    // After a failure the text stays in the field for another try, and the status is left alone.
    if (!(await postUserMessage(id, text, 'CHAT'))) return;
    // What was written on in the meantime stays.
    const rest = typed.current.replace(message, '').trimStart();
    // If "Hello" was sent and the field now holds "Hello and thanks", "and thanks" stays and the
    // field remains open. If the sent part was itself edited meanwhile, it is not found and the
    // whole text stays. The focus is passed explicitly, as isFocused here is still that of the
    // older render.
    change(rest, rest !== '');
    if (!rest) Keyboard.dismiss();
    // With nothing left to decide it would close itself before anybody could answer.
    const reopens = group.length > 0 && getPendingExpenses(group) === 0 && !is_reopened;
    // The last argument marks the question as reopened along with the new status, so that
    // isReadyToResolve no longer holds for it.
    await changeQuestionState(id, CPAQuestionStatus.AWAITING_RESPONSE, reopens);
  };

  return (
    <View style={styles.block}>
      <AuthorLine
        sender="END_USER"
        name={firstName}
        time="Now"
        showIcon
        showSender={lastMessage !== undefined && lastMessage.type !== 'INFO'}
      />
      <FormTextInput
        multiline
        value={message}
        placeholder="Write an additional question..."
        size={isOpen ? 'L' : 'M'}
        variant={isOpen ? 'PRIMARY' : 'SECONDARY'}
        onChange={(text) => change(text.trimStart())}
        onFocus={() => change(message, true)}
        onBlur={() => change(message, false)}
      />
      {isOpen ? <PrimaryButton title="Submit" disabled={message === ''} onPress={submit} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ block: { gap: 8 } });
