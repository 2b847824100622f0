import type { User } from './types';
import { userState } from './userState';

export interface Mail {
  to: string[];
  subject: string;
  /** Milliseconds since the epoch. */
  sentAt: number;
  /** The attached table, its heading first. */
  rows: string[][];
}

const mailsOf = userState((): { outbox: Mail[] } => ({ outbox: [] }));

const KEPT = 20;

/** Nothing leaves the machine: mails lie in an outbox that a page shows. */
export const sendMail = (user: User, mail: Mail) => {
  const state = mailsOf(user);
  state.outbox = [mail, ...state.outbox].slice(0, KEPT);
};

export const outboxOf = (users: User[]): Mail[] =>
  users.flatMap((user) => mailsOf(user).outbox).sort((one, other) => other.sentAt - one.sentAt);
