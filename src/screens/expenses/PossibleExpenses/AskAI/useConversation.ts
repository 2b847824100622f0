/*
 * Keeps the thread of a chat and exchanges messages with the A.I. service. Turning isChatInitiated
 * on resets the thread and fixes the query parameters; turning it off raises a counter. Each
 * request remembers the counter it started with, so a late answer cannot enter a newer
 * conversation.
 */
import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postAskAI } from '@/services/api/users';
import { notifyError } from '@/services/notices';
import { type AskAiMessage, GREETING, ROLE_TYPES } from './thread';

type Options = { isChatInitiated: boolean; queryType: string; queryData: object };

/** The thread of the running conversation. Each start begins a new one. */
export const useConversation = ({ isChatInitiated, queryType, queryData }: Options) => {
  const [thread, setThread] = useState([GREETING]);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Fixed when the flag changes, so a new queryData object on a later render does not alter a
  // running conversation.
  const staticQueryParams = useRef({ query_data: queryData, query_type: queryType });
  const conversation = useRef(0);

  // Returns a cleanup just for a started conversation. It runs when the flag turns off or the
  // component unmounts, and outdates any request still pending.
  const begin = useEffectEvent(() => {
    staticQueryParams.current = { query_data: queryData, query_type: queryType };
    if (!isChatInitiated) return;
    logInfoEvent({ short_desc: 'ask_ai_chat_initiated' });
    setIsSubmitting(false);
    setThread([GREETING]);
    return () => {
      conversation.current += 1;
    };
  });
  useEffect(() => begin(), [isChatInitiated]);

  const send = async (content: string) => {
    const own = conversation.current;
    // A failed message stays in the thread, so the next request carries it along.
    const sent: AskAiMessage[] = [...thread, { content, role: ROLE_TYPES.USER }];
    setIsSubmitting(true);
    setThread(sent);
    try {
      // Drops the greeting: with [greeting, first] shown, sending a second message posts [first,
      // second].
      const { data } = await postAskAI({
        data: { conversation_thread: sent.slice(1), ...staticQueryParams.current },
      });
      // The answer to an earlier conversation belongs to no thread.
      if (own === conversation.current)
        setThread([...sent, { content: data.new_ai_message, role: ROLE_TYPES.ASSISTANT }]);
    } catch (error) {
      captureSentryException(error, 'AskAIApiFailed');
      if (own === conversation.current)
        notifyError('No answer came. Your next message asks this one again.');
    }
    // An outdated request must not end the waiting state of a newer one.
    if (own === conversation.current) setIsSubmitting(false);
  };

  return { thread, isSubmitting, send };
};
