/*
 * Loads a question with its messages and sends the user's answers to it. A load runs on each focus
 * and after each sent message, and a running number lets only the newest one write its result.
 * Sending first posts the message, then moves the question to awaiting a response while the
 * conversation is loaded again. The loader tells the screen which of these is under way.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { CPAQuestionStatus } from '@/constants/cpa';
import type { CpaMessage, CpaQuery } from '@/contract/records/cpa';
import { useIfInFront } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { getCpaConversation, getQueryById, updateCpaQueryState } from '@/services/api/cpa';
import { notifyError } from '@/services/notices';
import { createMessenger, type Messenger } from '@/services/submissions/messenger';
import { useSubmission } from '@/shared/hooks/useSubmission';

type Loaded = { question: CpaQuery; messages: CpaMessage[] };

const fetchLoaded = async (id: number): Promise<Loaded> => {
  // Both requests must succeed; if either fails, the whole load counts as failed, so a question
  // never appears without its messages.
  const [question, conversation] = await Promise.all([
    getQueryById(id),
    getCpaConversation({ cpa_question_id: id }),
  ]);
  return { question: question.data, messages: conversation.data };
};

/**
 * Turns a failure into false after reporting it and telling the user, so callers need no catch.
 */
const post = async (messenger: Messenger, id: number, message: string) => {
  const kind = { author_type: 'END_USER', type: 'CHAT' } as const;
  const content = { message, cpa_question_id: id, ...kind };
  const submission = messenger.submissionOf(content);
  try {
    await submission.send(content);
    return true;
  } catch (error) {
    // The report gets the id and the kind of message, but the text is not added to it.
    captureSentryException(error, 'PosCPAMessage', { id, ...kind });
    notifyError(submission.explain('Your message could not be sent. Please try again.'));
    return false;
  }
};

/** A question with its messages, loaded anew at each visit. */
export const useConversation = (id: number) => {
  const ifInFront = useIfInFront();
  const [loaded, setLoaded] = useState<Loaded>();
  const [loader, setLoader] = useState<'none' | 'fullScreen' | 'navbar'>('fullScreen');
  const shown = useRef<CpaMessage[]>(undefined);
  // Updated at each render, so that the messenger's getter finds the messages of the latest
  // render.
  shown.current = loaded?.messages;
  const messenger = useSubmission(() => createMessenger(() => shown.current));
  const newest = useRef(0);
  const hasLoaded = useRef(false);

  const load = useCallback(
    async (shown: 'fullScreen' | 'navbar') => {
      newest.current += 1;
      const own = newest.current;
      setLoader(shown);
      const reply = await fetchLoaded(id).catch(() => undefined);
      // An older load stops here and touches neither data nor loader. If load 1 answers after load
      // 2 has begun, own is 1 and newest.current is 2, so its reply is dropped and load 2 ends the
      // loading.
      if (own !== newest.current) return;
      if (reply) {
        // Separates two kinds of failure: before any success the screen shows its error overlay,
        // afterwards the old messages stay and a notice appears.
        hasLoaded.current = true;
        setLoaded(reply);
      } else if (hasLoaded.current)
        ifInFront(() => notifyError('The conversation could not be updated. Please try again.'));
      setLoader('none');
    },
    [id, ifInFront],
  );
  useFocusEffect(
    useCallback(() => {
      void load('fullScreen');
    }, [load]),
  );

  /** Tells whether the message has arrived; `onAnswering` follows once the question waits for the CPA. */
  const send = async (text: string, onAnswering?: () => void) => {
    setLoader('navbar');
    const isSent = await post(messenger, id, text);
    // Without a sent message the status is not changed and nothing is reloaded.
    if (!isSent) {
      setLoader('none');
      return false;
    }
    const status = CPAQuestionStatus.AWAITING_RESPONSE;
    // A failure leaves the status as it was; the message has arrived all the same.
    const change = updateCpaQueryState({ id }, { status }).then(onAnswering, () => undefined);
    await Promise.all([change, load('navbar')]);
    return true;
  };

  return { ...loaded, loader, setLoader, send, reload: () => load('navbar') };
};
