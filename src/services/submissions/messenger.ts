/*
 * Sends the messages of conversations so that a repeated one is added once. Each distinct content
 * gets a submission of its own, kept as long as the messenger, and the conversation as loaded so
 * far tells which messages were there before.
 */
import type { Body } from '@/contract/endpoints';
import type { CpaMessage } from '@/contract/records/cpa';
import { getCpaConversation, postCpaMessage } from '@/services/api/cpa';
import type { Entry, Kind } from './filledForm';
import { holds } from './sameContent';
import { submissionsOf } from './submission';

type Message = Body<'POST /cpa_question/save_message/'>;
type Shown = (questionId: number) => readonly CpaMessage[] | undefined;

/** Messages have no ids, but their places in the conversation stay. */
const ownMessages = (messages: readonly CpaMessage[]) =>
  messages
    .filter(({ author_type }) => author_type === 'END_USER')
    .map(({ message }, id) => ({ id, message }));

const submitMessage = submissionsOf(
  (getShown: Shown): Kind<Message, Pick<Message, 'message'> & Entry, void> => ({
    known: ({ cpa_question_id }) => {
      // A conversation that is not loaded has to stay undefined: an empty list would say that it
      // has no messages.
      const shown = getShown(cpa_question_id);
      return shown && ownMessages(shown).map(({ id }) => id);
    },
    // Places are counted among the person's own messages, so replies in between do not shift them:
    // after the known ones 0 and 1, the next is 2.
    list: async ({ cpa_question_id }) =>
      ownMessages((await getCpaConversation({ cpa_question_id })).data),
    isSame: ({ message }, content) => holds({ message }, { message: content.message }),
    send: async (content, formId) => {
      await postCpaMessage(content, formId);
    },
  }),
);

/**
 * For conversations, in which another text is another message and no correction. `getShown` gives
 * what has been loaded of one.
 */
export const createMessenger = (getShown: Shown) => {
  const submissions = new Map<string, ReturnType<typeof submitMessage>>();
  return {
    submissionOf: (content: Message) => {
      // The same content again has to meet the submission that remembers its lost answer.
      const key = JSON.stringify(content);
      const submission = submissions.get(key) ?? submitMessage(getShown);
      submissions.set(key, submission);
      return submission;
    },
    leave: () => {
      for (const { leave } of submissions.values()) leave();
    },
  };
};
export type Messenger = ReturnType<typeof createMessenger>;
