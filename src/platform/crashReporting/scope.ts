/*
 * Holds tags, extras, level, user and the bound transaction in plain memory. Setters change the
 * scope in place, and reporters read the public fields when a report is made.
 */
import type { CrashUser, Data, SeverityLevel, Transaction } from './types';

/** What accompanies a report: the app's current scope, or one made for a single report. */
export class Scope {
  tags: Record<string, string> = {};
  extras: Data = {};
  level?: SeverityLevel;
  user?: CrashUser;
  private transaction?: Transaction;

  setTag(name: string, value: string) {
    this.tags[name] = value;
  }
  setExtra(name: string, value: unknown) {
    this.extras[name] = value;
  }
  setExtras(extras: Data) {
    // Given names win over those already set. A new object replaces the old one, whereas setExtra
    // writes into the existing one.
    this.extras = { ...this.extras, ...extras };
  }
  setLevel(level: SeverityLevel) {
    this.level = level;
  }
  setUser(user: CrashUser | undefined) {
    this.user = user;
  }
  setTransaction(transaction: Transaction | undefined) {
    this.transaction = transaction;
  }
  getTransaction() {
    return this.transaction;
  }
}
