import { View } from 'react-native';
import { CPAQuestionType } from '@/constants/cpa';
import { dateToFromNowDailyTodayTime } from '@/constants/helpers/relativeDays';
import type { CpaMessage } from '@/contract/records/cpa';
import { AuthorLine } from './AuthorLine';
import { MessageBubble } from './MessageBubble';

/** The conversation about a tax return. */
export const CpaCenterChatBox = ({ conversation }: { conversation: readonly CpaMessage[] }) => (
  <View>
    {conversation.map((message, index) => {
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
          <MessageBubble message={message} queryType={CPAQuestionType.TAX_FILING} />
        </View>
      );
    })}
  </View>
);
