import { addDays, parseISO } from 'date-fns';
import type { Backend } from '../../backend';
import { expenseSource, importHistory } from '../../domain/analysis';
import { toDay } from '../../domain/transactions';
import type { User } from '../../domain/types';

/** Who sends the same statements again only adds the days since. */
const nextDayOf = (user: User, accountName: string) => {
  const days = user.transactions
    .filter(({ account, plaid_account_id }) => !plaid_account_id && account === accountName)
    .map(({ txn_date }) => txn_date);
  const last = days.sort().at(-1);
  return last && toDay(addDays(parseISO(last), 1));
};

const importFile = (backend: Backend, user: User, accountName: string) =>
  importHistory(backend, user, accountName, {
    accountId: null,
    accountName,
    since: nextDayOf(user, accountName),
    months: 14,
    density: 0.4,
  });

/** File names decide what happens to a statement, so that every outcome can be tried. */
const errorOf = (name: string) => {
  const lowered = name.toLowerCase();
  if (lowered.includes('empty')) return 'NO_TXNS_FOUND';
  if (lowered.includes('old')) return 'MORE_THAN_2_YEARS_IN_PDF';
  if (lowered.includes('scan')) return 'EXTRACTION_FAILED';
  return lowered.includes('error') ? 'GENERIC_ERROR' : null;
};

export const statementRead = expenseSource<{ id: number }>(
  'statementRead',
  (backend, user, { id }) => {
    const statement = user.statements.find((one) => one.id === id);
    if (!statement) return;
    const error = errorOf(statement.name);
    if (error) {
      Object.assign(statement, { status: 'ERROR', error_code: error });
      return;
    }
    statement.status = 'PARSED';
    importFile(backend, user, statement.name);
  },
);

export const csvRead = expenseSource('csvRead', (backend, user) =>
  importFile(backend, user, 'Sent by e-mail'),
);
