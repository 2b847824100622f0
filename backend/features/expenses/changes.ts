import type { ClassificationPatch } from '../../../src/contract/records/transactions';
import { changeTransaction } from '../../domain/deductedShares';
import { touchTransactions } from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';
import { isDay } from '../../http';

const STATUSES = ['PS', 'DE', 'ND', 'PI', 'NI', 'IN'];
const isText = (value: unknown) => typeof value === 'string';
const isTextOrNull = (value: unknown) => value === null || isText(value);
const isPercentage = (value: unknown) =>
  value === null || (typeof value === 'number' && value >= 0 && value <= 100);

const PATCH_FIELDS: Record<string, (value: unknown) => boolean> = {
  classification_status: (value) => STATUSES.includes(value as string),
  state: (value) => value === 'READY' || value === 'USER_ACCEPTED',
  bucket: (value) => value === 'NORMAL' || value === 'LATER' || value === 'CPA',
  irs_category: isTextOrNull,
  txn_category: isText,
  l2: isTextOrNull,
  biz_usage_pct: isPercentage,
  interest_pct: isPercentage,
  note: isText,
  txn_date: isDay,
  current_amount: (value) => typeof value === 'number' && Number.isFinite(value),
};

/** Gives the name of a field that cannot be stored, or null once all ids are changed. */
export const patchTransactions = (
  user: User,
  ids: number[],
  patch: Record<string, unknown>,
  now: number,
): string | null => {
  const known = Object.entries(patch).filter(([name]) => Object.hasOwn(PATCH_FIELDS, name));
  const wrong = known.find(([name, value]) => !PATCH_FIELDS[name]!(value));
  if (wrong) return wrong[0];
  const checked: ClassificationPatch = Object.fromEntries(known);
  const wanted = new Set(ids);
  const discardsSplit =
    Array.isArray(patch.child_expense_ids) && patch.child_expense_ids.length === 0;
  if (discardsSplit) for (const id of ids) discardSplit(user, id);
  for (const transaction of user.transactions) {
    if (!wanted.has(transaction.id)) continue;
    changeTransaction(user, transaction, checked);
    transaction.last_modified_by = 'EU';
  }
  user.lastUserChange = new Date(now).toISOString();
  touchTransactions(user, now);
  return null;
};

export const discardSplit = (user: User, parentId: number): Transaction | undefined => {
  const parent = user.transactions.find(({ id }) => id === parentId);
  if (!parent) return undefined;
  const parts = new Set(parent.child_expense_ids);
  user.transactions = user.transactions.filter(({ id }) => !parts.has(id));
  parent.child_expense_ids = [];
  return parent;
};
