/*
 * Lists the messages in the order given, each as an author line over its bubble, and works out
 * where the author has to be named.
 */
import { View } from 'react-native';
import { CPAQuestionType } from '@/constants/cpa';
import { dateToFromNowDailyTodayTime } from '@/constants/helpers/relativeDays';
import type { CpaMessage } from '@/contract/records/cpa';
import { AuthorLine } from './AuthorLine';
import { MessageBubble } from './MessageBubble';

type Props = { conversation: readonly CpaMessage[]; taxYear?: number };

/** The conversation about a tax return. */
export const CpaCenterChatBox = ({ conversation, taxYear }: Props) => (
  <View>
    {conversation.map((message, index) => {
      // The first two messages are named whoever wrote them, later ones when the author changes:
      // CPA, CPA, CPA, END_USER, END_USER names the first, second and fourth. Testing the index
      // first also keeps message 0 from reading a predecessor that does not exist.
      const isNamed = index < 2 || message.author_type !== conversation[index - 1].author_type;
      return (
        <View key={index}>
          <AuthorLine
            sender={message.author_type}
            name={message.author_name}
            time={dateToFromNowDailyTodayTime(message.created_at)}
            showSender={isNamed}
            showIcon={isNamed}
          />
          <MessageBubble
            message={message}
            queryType={CPAQuestionType.TAX_FILING}
            taxYear={taxYear}
          />
        </View>
      );
    })}
  </View>
);
