import { createId } from '@/constants/helpers/ids';
import { withinTime } from '@/constants/helpers/withinTime';
import type { ApiError } from '@/services/api/http';
import { isAnswerLost } from '@/services/api/lostConnection';
import { notify } from '@/services/notices';

type Entry = { id: number };

/** How something is added to the backend, and found there again. */
export type Kind<Content, Found extends Entry, Reply = Found> = {
  send: (content: Content, formId: string) => Promise<Reply>;
  /** The entries among which a new one stands. */
  list: (content: Content) => Promise<readonly Found[]>;
  /** The ids of those that were there before. */
  known: () => Iterable<number>;
  isSame: (entry: Found, content: Content) => boolean;
};

/** By then the person has been waiting for the lost answer already. */
const PATIENCE_MS = 10_000;

const UNCLEAR = 'The connection broke off. Please try again: it will count only once.';
const EARLIER = 'Your first try had arrived after all, as you entered it then.';

/**
 * A filled-in form, which is added once however often it is sent. The backend knows a repetition by
 * the form's id. One that does not is asked for the entry before anything is sent again.
 */
export const createSubmission = <Content, Found extends Entry, Reply = Found>(
  kind: Kind<Content, Found, Reply>,
) => {
  let formId = createId();
  let known: ReadonlySet<number> = new Set();
  /** What was sent and never answered. */
  let unanswered: Content[] = [];
  let isUnclear = false;

  const finish = <T>(result: T): T => {
    formId = createId();
    unanswered = [];
    return result;
  };

  const findUnanswered = async () => {
    isUnclear = true;
    for (const content of unanswered) {
      const entries = await withinTime(kind.list(content), PATIENCE_MS);
      const entry = entries.find((one) => !known.has(one.id) && kind.isSame(one, content));
      if (entry) return { entry, content };
    }
    isUnclear = false;
    return undefined;
  };

  const send = async (content: Content): Promise<Reply | Found> => {
    const earlier = await findUnanswered();
    if (earlier) {
      if (JSON.stringify(earlier.content) !== JSON.stringify(content))
        notify({ message: EARLIER, isLasting: true });
      return finish(earlier.entry);
    }
    if (unanswered.length === 0) known = new Set(kind.known());
    try {
      return finish(await kind.send(content, formId));
    } catch (error) {
      if (!isAnswerLost(error as ApiError)) throw error;
      unanswered.push(content);
      const arrived = await findUnanswered();
      if (!arrived) throw error;
      return finish(arrived.entry);
    }
  };

  return {
    /** Resolves with what the backend has; rejects when it has nothing, or cannot be asked. */
    send,
    /** What to tell the person after a failure: the given text, unless it may be wrong. */
    explain: (failure: string) => (isUnclear ? UNCLEAR : failure),
  };
};
