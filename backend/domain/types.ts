import type { CpaMessage, CpaQuery } from '../../src/contract/records/cpa';
import type { LinkedAccount } from '../../src/contract/records/linkedAccount';
import type { UploadedStatement } from '../../src/contract/records/statements';
import type { TransactionRecord } from '../../src/contract/records/transactions';
import type { UserRecord } from '../../src/contract/records/userProfile';

/** Fields that the app can do without, and the backend always fills in. */
type With<T, Field extends keyof T> = T & { [F in Field]-?: NonNullable<T[F]> };

export type Transaction = With<
  TransactionRecord,
  'txn_category' | 'expense_sub_category' | 'suggested_categories' | 'child_expense_ids'
>;

export type CpaQuestion = With<CpaQuery, 'id'> & { messages: CpaMessage[] };

/** What several features read; each keeps its other fields itself (see userState.ts). */
export interface User {
  record: UserRecord;
  channel_id: string | null;
  experiment_buckets: Record<string, unknown>;
  /** Year, then question id, then the answer as the app sent it. */
  taxAnswers: Record<string, Record<string, unknown>>;
  accounts: LinkedAccount[];
  statements: UploadedStatement[];
  transactions: Transaction[];
  transactionsUpdatedAt: number;
  /** The day of the user's last decision. */
  lastUserChange: string | null;
  cpaQuestions: CpaQuestion[];
  upcoming: Upcoming[];
}

/** A call in the calendar of the scheduling service, which does not know our users. */
export interface Booking {
  calendly_event_uuid: string;
  calendly_invitee_uuid: string;
  /** What it was called before it was moved. */
  formerIds: string[];
  invitee_email: string;
  start_time: string;
  end_time: string;
  /** Known once the app has reported the call. */
  userId?: number;
  flow?: string;
}

/** Something that will happen to a user (see time.ts). */
export interface Upcoming {
  name: string;
  data: unknown;
  since: number;
  dueAt: number;
}

export interface Database {
  version: number;
  nextId: number;
  users: User[];
  /** Session token to user id. */
  sessions: Record<string, number>;
  bookings?: Booking[];
}
