import { randomBytes } from 'node:crypto';
import type { Store } from './store';
import type { User } from './types';
import { userState } from './userState';

export const normalizeAddress = (address: string) => {
  const text = address.trim().toLowerCase();
  // People type their number without the country, which is always the same.
  return text.includes('@') ? text : text.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
};

/** The number a person signs in with, once the profile shows another one. */
const signInOf = userState((): { signInPhone: string | null } => ({ signInPhone: null }));

/** For calls only: nobody has verified that the number is theirs. */
export const setContactNumber = (user: User, phone: string | null) => {
  const signIn = signInOf(user);
  signIn.signInPhone ??= user.record.phone_number ?? '';
  user.record.phone_number = phone && normalizeAddress(phone);
};

export const findUserByAddress = (store: Store, address: string): User | undefined => {
  const wanted = normalizeAddress(address);
  if (!wanted) return undefined;
  return store.db.users.find((user) =>
    wanted.includes('@')
      ? user.record.email === wanted
      : normalizeAddress(signInOf(user).signInPhone ?? user.record.phone_number ?? '') === wanted,
  );
};

const initialUser = () => ({
  channel_id: null,
  experiment_buckets: {},
  taxAnswers: {},
  accounts: [],
  statements: [],
  transactions: [],
  transactionsUpdatedAt: 0,
  lastUserChange: null,
  cpaQuestions: [],
  upcoming: [],
});

/** Gives users of an earlier backend what has been added since. */
export const completeUser = userState(initialUser);

export const createUser = (store: Store, address: string): User => {
  const normalized = normalizeAddress(address);
  const isEmail = normalized.includes('@');
  const user: User = {
    record: {
      id: store.newId(),
      first_name: null,
      last_name: null,
      email: isEmail ? normalized : null,
      secondary_email: null,
      is_secondary_email_verified: false,
      phone_number: isEmail ? null : normalized,
      timezone_name: null,
    },
    ...initialUser(),
  };
  store.db.users.push(user);
  return user;
};

export const startSession = (store: Store, user: User): string => {
  const token = randomBytes(20).toString('hex');
  store.db.sessions[token] = user.record.id;
  return `Token ${token}`;
};

export const findUserByToken = (store: Store, header: string | undefined): User | undefined => {
  const token = header?.trim().split(/\s+/).pop();
  if (!token || !Object.hasOwn(store.db.sessions, token)) return undefined;
  return store.db.users.find(({ record }) => record.id === store.db.sessions[token]);
};
