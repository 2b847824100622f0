/*
 * Draws the conversation in the order given: a CHAT message as an author line with a bubble,
 * anything else as a note. Each author line depends on the message before it, so messages in
 * another order would name the wrong senders. Nothing is sorted here.
 */
import { View } from 'react-native';
import { CPAQuestionStatus } from '@/constants/cpa';
import { dateToFromNowDailyTodayTime } from '@/constants/helpers/relativeDays';
import type { CpaMessage, CpaQuery } from '@/contract/records/cpa';
import { AuthorLine, MessageBubble } from '@/shared/CpaConversation';
import { InfoMessage } from './InfoMessage';

type Props = { question: CpaQuery; messages: readonly CpaMessage[] };

/**
 * Decides what stands above a chat message. The first one, and one after a note from index 2 on,
 * get the icon without the sender. Otherwise the sender appears only when the author type changes:
 * if messages 0 and 1 share a type and 2 has another, showSender is false, false, true.
 */
const getAuthorLook = (messages: readonly CpaMessage[], index: number) => {
  if (index === 0) return { showSender: false, showIcon: true };
  const before = messages[index - 1];
  if (index > 1 && before.type === 'INFO') return { showSender: false, showIcon: true };
  return { showSender: before.author_type !== messages[index].author_type, showIcon: false };
};

/** The messages about a question, oldest first. */
export const ChatBox = ({ question, messages }: Props) => {
  const isClosed = question.status === CPAQuestionStatus.RESOLVED;
  // The note that closes a question says what its status says already.
  const shown = isClosed && messages.at(-1)?.type === 'INFO' ? messages.slice(0, -1) : messages;
  // Only the end of the list is ever cut off, so an index in shown means the same message in
  // messages. That is why getAuthorLook can work on the full list.
  return (
    <View>
      {shown.map((message, index) =>
        message.type === 'CHAT' ? (
          <View key={index}>
            <AuthorLine
              sender={message.author_type}
              name={message.author_name}
              time={dateToFromNowDailyTodayTime(message.created_at)}
              {...getAuthorLook(messages, index)}
            />
            <MessageBubble
              message={message}
              queryType={question.type}
              taxYear={question.app_year}
            />
          </View>
        ) : (
          <InfoMessage key={index} message={message.message} />
        ),
      )}
    </View>
  );
};
