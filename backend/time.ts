import type { Backend } from './backend';
import type { Upcoming, User } from './domain/types';

type Happen<Data> = (backend: Backend, user: User, data: Data) => void;

const known = new Map<string, Happen<unknown>>();

/**
 * Something that banks, accountants or others do after a while. What is still to come is stored with
 * the user, so that a restart loses nothing. `happen` sees the time at which it was due, and may let
 * further things follow.
 */
export const happening = <Data = null>(name: string, happen: Happen<Data>) => {
  if (known.has(name)) throw new Error(`Two things that happen are called ${name}`);
  // What is stored under a name was put there by `later` below.
  known.set(name, (backend, user, data) => happen(backend, user, data as Data));
  return {
    /** The delay is that of an ordinary day; the backend's speed shortens it. */
    later: ({ now, wait }: Backend, user: User, delay: number, data: Data) => {
      user.upcoming.push({ name, data, since: now(), dueAt: now() + wait(delay) });
    },
    isUpcoming: (user: User) => user.upcoming.some((one) => one.name === name),
  };
};

/** Lets everything happen that has become due for a user. */
export const catchUp = (backend: Backend, user: User) => {
  const now = backend.now();
  // A clock that was set back must not let anybody wait until it gets there again.
  const isDue = ({ since, dueAt }: Upcoming) => dueAt <= now || since > now;
  for (;;) {
    const [next] = user.upcoming.filter(isDue).sort((a, b) => a.dueAt - b.dueAt);
    if (!next) return;
    user.upcoming.splice(user.upcoming.indexOf(next), 1);
    backend.store.save();
    const happen = known.get(next.name);
    if (!happen) backend.log(`Nobody knows how to do this any more: ${next.name}`);
    happen?.({ ...backend, now: () => Math.min(next.dueAt, now) }, user, next.data);
  }
};
