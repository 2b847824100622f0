import { createId } from '@/constants/helpers/ids';
import { createTurns } from '@/constants/helpers/turns';
import { withinTime } from '@/constants/helpers/withinTime';
import { isAnswerLost } from '@/services/api/lostConnection';
import { notify } from '@/services/notices';

export type Entry = { id: number };
type Ids = Iterable<number> | undefined;

/** How something is added to the backend, and found there again. */
export type Kind<Content, Found extends Entry, Reply = Found> = {
  send: (content: Content, formId: string) => Promise<Reply>;
  /** The entries among which a new one stands. */
  list: (content: Content) => Promise<readonly Found[]>;
  /** The ids of those that were there before; undefined when nobody can tell. */
  known: (content: Content) => Ids | Promise<Ids>;
  isSame: (entry: Found, content: Content) => boolean;
  /** Brings what the app shows up to date. */
  refresh?: () => void;
};

/** By then the person has been waiting for the lost answer already. */
const PATIENCE_MS = 10_000;

const isOther = (one: unknown, other: unknown) => JSON.stringify(one) !== JSON.stringify(other);

export const tellOfFirstTry = () =>
  notify({
    message: 'Your first try had arrived after all, as you entered it then.',
    isLasting: true,
  });

/**
 * What a person has filled in: added once, however often it is sent. The backend knows a repetition
 * by the form's id. One that does not is asked for the entry before anything is sent again, as long
 * as it is known what was there before.
 */
export const createFilledForm = <Content, Found extends Entry, Reply = Found>(
  kind: Kind<Content, Found, Reply>,
) => {
  const id = createId();
  const { inTurn } = createTurns();
  let known: ReadonlySet<number> | undefined;
  /** What was sent and never answered. */
  const unanswered: Content[] = [];
  let isUnclear = false;
  let sending: readonly Content[] = [];
  let added: { content: Content; result: Reply | Found } | undefined;

  const list = (content: Content) => withinTime(kind.list(content), PATIENCE_MS);

  const look = async () => {
    if (added) return added;
    isUnclear = unanswered.length > 0;
    const before = known;
    if (!before) return undefined;
    const seen = new Set(before);
    for (const content of unanswered) {
      const entries = await list(content);
      const result = entries.find((one) => !before.has(one.id) && kind.isSame(one, content));
      if (result) {
        added = { content, result };
        return added;
      }
      for (const { id } of entries) seen.add(id);
    }
    // These are others: what is sent from now on must not be taken for one of them.
    known = seen;
    isUnclear = false;
    return undefined;
  };

  /** A backend that knows the form answers a corrected one with what it got first. */
  const hasTaken = async (content: Content) => {
    if (!unanswered.some((one) => isOther(one, content))) return true;
    const entries = await list(content).catch(() => undefined);
    return !entries || entries.some((one) => kind.isSame(one, content));
  };

  const post = async (content: Content) => {
    if (unanswered.length === 0) {
      const ids = await kind.known(content);
      known = ids && new Set(ids);
    }
    try {
      const result = await kind.send(content, id);
      if (!(await hasTaken(content))) tellOfFirstTry();
      added = { content, result };
      return added;
    } catch (error) {
      if (!isAnswerLost(error)) throw error;
      unanswered.push(content);
      const arrived = await look();
      if (!arrived) throw error;
      return arrived;
    }
  };

  return {
    isSending: () => sending.length > 0,
    /** Whether something was sent of which nobody knows what has become of it. */
    isOpen: () => !added && (sending.length > 0 || unanswered.length > 0),
    isUnclear: () => isUnclear,
    /** Whether this was sent and not refused. */
    mayHold: (content: Content) =>
      [...unanswered, ...sending].some((one) => !isOther(one, content)),
    /** Whether it turns out now that it has arrived; rejects when the backend cannot be asked. */
    hasArrived: () => inTurn(async () => !added && Boolean(await look())),
    /** Resolves with what the backend has; rejects when it has nothing, or cannot be asked. */
    send: (content: Content) =>
      inTurn(async () => {
        sending = [content];
        try {
          const { content: first, result } = (await look()) ?? (await post(content));
          if (isOther(first, content)) tellOfFirstTry();
          return result;
        } finally {
          sending = [];
        }
      }),
  };
};
export type FilledForm<Content, Found extends Entry, Reply = Found> = ReturnType<
  typeof createFilledForm<Content, Found, Reply>
>;
