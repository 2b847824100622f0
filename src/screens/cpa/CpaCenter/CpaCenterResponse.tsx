import type { CenterProps } from './flow';
import { Conversation } from './response/Conversation';

/** The conversation about one question of the accountants, or about quarterly taxes. */
export const CpaCenterResponse = ({ navigation, route }: CenterProps<'CpaCenterResponse'>) => {
  const { id, question_id, queryType } = route.params;
  const questionId = id ?? question_id ?? 0;
  // A link to another question may arrive while one is open.
  return <Conversation key={questionId} id={questionId} {...{ queryType, navigation }} />;
};
