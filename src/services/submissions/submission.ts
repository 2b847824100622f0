import { sleep } from '@/constants/helpers/timing';
import { currentLogoutCount } from '@/services/api/logoutCount';
import {
  createFilledForm,
  type Entry,
  type FilledForm,
  type Kind,
  tellOfFirstTry,
} from './filledForm';

const UNCLEAR = 'The connection broke off. Please try again: it will count only once.';

/** A connection that has just broken off is often back soon. */
const PAUSES_MS = [0, 5_000, 15_000, 45_000];

/** Who has left a form is told if it has arrived after all, and sees it. */
const lookLater = async (
  form: Pick<FilledForm<unknown, Entry>, 'isOpen' | 'hasArrived'>,
  refresh?: () => void,
) => {
  const session = currentLogoutCount();
  for (const pause of PAUSES_MS) {
    await sleep(pause);
    if (!form.isOpen() || session !== currentLogoutCount()) return;
    try {
      if (await form.hasArrived()) tellOfFirstTry();
      refresh?.();
      return;
    } catch {
      // There is still no connection.
    }
  }
};

/**
 * Gives what opens a form of one kind. Who leaves it before anybody knows what has become of it, and
 * fills it in anew with the same, sends no other one.
 */
export const submissionsOf = <Args extends unknown[], Content, Found extends Entry, Reply = Found>(
  kindOf: (...args: Args) => Kind<Content, Found, Reply>,
) => {
  const left = new Map<string, FilledForm<Content, Found, Reply>>();

  const open = (...args: Args) => {
    const kind = kindOf(...args);
    return { form: createFilledForm(kind), refresh: kind.refresh, keys: new Set<string>() };
  };

  return (...args: Args) => {
    let current = open(...args);
    let isDone = false;
    let isLeft = false;

    const giveUp = () => {
      const { form, refresh, keys } = current;
      for (const key of keys) left.set(key, form);
      if (form.isOpen() && !form.isSending()) void lookLater(form, refresh);
    };

    return {
      /** Resolves with what the backend has; rejects when it has nothing, or cannot be asked. */
      send: async (content: Content) => {
        // Once it is there, the same again is another one.
        if (isDone) current = open(...args);
        isDone = false;
        const key = `${currentLogoutCount()} ${JSON.stringify(content)}`;
        const earlier = left.get(key);
        if (earlier?.isOpen() && !current.form.isOpen()) current.form = earlier;
        current.keys.add(key);
        try {
          const result = await current.form.send(content);
          isDone = true;
          return result;
        } catch (error) {
          if (isLeft) giveUp();
          throw error;
        }
      },
      /** What to tell the person after a failure: the given text, unless it may be wrong. */
      explain: (failure: string) => (current.form.isUnclear() ? UNCLEAR : failure),
      /** The person has closed the form. */
      leave: () => {
        isLeft = true;
        giveUp();
      },
    };
  };
};
