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
  { refresh, onArrived }: { refresh?: () => void; onArrived: () => void },
) => {
  const session = currentLogoutCount();
  for (const pause of PAUSES_MS) {
    await sleep(pause);
    if (!form.isOpen() || session !== currentLogoutCount()) return;
    try {
      if (await form.hasArrived()) {
        onArrived();
        tellOfFirstTry();
      }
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
  type Form = FilledForm<Content, Found, Reply>;
  let openedLast = 0;
  /** Which form was open when people heard that the one they had left has arrived after all. */
  const left = new Map<Form, { session: number; toldDuring: number }>();

  const open = (...args: Args) => {
    const kind = kindOf(...args);
    openedLast += 1;
    return { form: createFilledForm(kind), refresh: kind.refresh, number: openedLast };
  };

  return (...args: Args) => {
    let current = open(...args);
    let isDone = false;
    let isLeft = false;

    const giveUp = () => {
      const { form, refresh } = current;
      if (!form.isOpen()) return;
      const note = { session: currentLogoutCount(), toldDuring: 0 };
      left.set(form, note);
      const onArrived = () => {
        note.toldDuring = openedLast;
      };
      if (!form.isSending()) void lookLater(form, { refresh, onArrived });
    };

    /** Who hears only while filling in the same anew that it has arrived does not mean another one. */
    const findEarlier = (content: Content) =>
      [...left].find(
        ([form, { session, toldDuring }]) =>
          session === currentLogoutCount() &&
          form.mayHold(content) &&
          (form.isOpen() || toldDuring >= current.number),
      )?.[0];

    return {
      /** Resolves with what the backend has; rejects when it has nothing, or cannot be asked. */
      send: async (content: Content) => {
        // Once it is there, the same again is another one.
        if (isDone) current = open(...args);
        isDone = false;
        if (!current.form.isOpen()) current.form = findEarlier(content) ?? current.form;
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
