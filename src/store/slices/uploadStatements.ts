/*
 * Keeps the uploaded statements and, apart from them, the files still on their way or refused.
 * Every action except the status update goes through both list reducers, because a fresh list of
 * statements also clears pending rows. Each reducer returns its own list untouched for actions it
 * does not handle, and the state object is renewed only if one of the lists was.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { StatementErrorCode, StatementStatus } from '@/constants/taxProfileVocabulary';
import type { PendingStatementRow, UploadedStatement } from '@/contract/records/statements';
import * as types from '../actionTypes';
import { removeWhere, replaceWhere } from '../changes';

export type UploadStatementsState = {
  statements: UploadedStatement[];
  /** Files that are still uploading or were refused. */
  pendingStatements: PendingStatementRow[];
  /**
   * Set only by its own action; changes to the lists do not move it.
   */
  status: ReduxStatus;
};

/**
 * A function, so each caller gets arrays of its own.
 */
export const createInitialState = (): UploadStatementsState => ({
  statements: [],
  pendingStatements: [],
  status: REDUX_STATUS.IDLE,
});

type PendingAction =
  | { type: typeof types.SET_PENDING_STATEMENTS; payload: PendingStatementRow[] }
  | { type: typeof types.ADD_PENDING_STATEMENT; payload: PendingStatementRow }
  | {
      type: typeof types.EDIT_PENDING_STATEMENT;
      payload: { id: PendingStatementRow['id']; pendingStatement: Partial<PendingStatementRow> };
    }
  | { type: typeof types.DELETE_PENDING_STATEMENT; payload: PendingStatementRow['id'] };

type StatementAction =
  | { type: typeof types.SET_STATEMENTS; payload: UploadedStatement[] }
  | { type: typeof types.ADD_STATEMENT; payload: UploadedStatement }
  | {
      type: typeof types.EDIT_STATEMENT;
      payload: { id: UploadedStatement['id']; statement: Partial<UploadedStatement> };
    }
  | { type: typeof types.DELETE_STATEMENT; payload: UploadedStatement['id'] }
  | { type: typeof types.SUBMIT_STATEMENTS; payload: UploadedStatement['id'][] }
  | { type: typeof types.ONBOARD_STATEMENTS; payload: UploadedStatement['id'][] };

export type UploadStatementsAction =
  | PendingAction
  | StatementAction
  | { type: typeof types.UPDATE_UPLOAD_STATEMENTS_REDUX_STATUS; payload: ReduxStatus };

/**
 * Merges the same fields into each item named by ids. Ids that are not in the list have no effect.
 */
const withFields = <T extends { id: unknown }>(list: T[], ids: T['id'][], fields: Partial<T>) =>
  replaceWhere(
    list,
    (item) => ids.includes(item.id),
    (item) => ({ ...item, ...fields }),
  );

const without = <T extends { id: unknown }>(list: T[], id: T['id']) =>
  removeWhere(list, (item) => item.id === id);

/**
 * Tells rows that a statement of the same name settles from rows refused for another reason, which
 * must stay visible.
 */
const isUpload = ({ status, error_code }: PendingStatementRow) =>
  status === StatementStatus.UPLOADING || error_code === StatementErrorCode.UPLOAD_FAILURE;

const reducePending = (rows: PendingStatementRow[], action: UploadStatementsAction) => {
  switch (action.type) {
    case types.SET_PENDING_STATEMENTS:
      return action.payload;
    case types.ADD_PENDING_STATEMENT:
      return [...rows, action.payload];
    case types.EDIT_PENDING_STATEMENT:
      return withFields(rows, [action.payload.id], action.payload.pendingStatement);
    case types.DELETE_PENDING_STATEMENT:
      return without(rows, action.payload);
    // With a.pdf in the new list, a row a.pdf that is UPLOADING or has UPLOAD_FAILURE goes, while
    // one with a different error code stays.
    case types.SET_STATEMENTS:
      // It has arrived, though the answer may have been lost. No two of them share a name.
      return removeWhere(
        rows,
        (row) => isUpload(row) && action.payload.some(({ name }) => name === row.name),
      );
    default:
      return rows;
  }
};

const reduceStatements = (statements: UploadedStatement[], action: UploadStatementsAction) => {
  switch (action.type) {
    case types.SET_STATEMENTS:
      return action.payload;
    // Any copy with the same id is removed first, so the new one replaces it and moves to the end.
    // The pending row is not touched here; it takes DELETE_PENDING_STATEMENT.
    case types.ADD_STATEMENT:
      // A refresh may have brought it already.
      return [...without(statements, action.payload.id), action.payload];
    case types.EDIT_STATEMENT:
      return withFields(statements, [action.payload.id], action.payload.statement);
    case types.DELETE_STATEMENT:
      return without(statements, action.payload);
    case types.SUBMIT_STATEMENTS:
      return withFields(statements, action.payload, { status: StatementStatus.SUBMITTED });
    case types.ONBOARD_STATEMENTS:
      return withFields(statements, action.payload, { is_user_onboarding_complete: true });
    default:
      return statements;
  }
};

export const uploadStatements = (
  state: UploadStatementsState = createInitialState(),
  action: UploadStatementsAction,
): UploadStatementsState => {
  // Handled before the lists, since neither list reducer knows this action.
  if (action.type === types.UPDATE_UPLOAD_STATEMENTS_REDUX_STATUS)
    return { ...state, status: action.payload };
  const statements = reduceStatements(state.statements, action);
  const pendingStatements = reducePending(state.pendingStatements, action);
  // Holds only as long as the list reducers return the same array when nothing changes; a needless
  // copy there would notify subscribers for nothing.
  return statements === state.statements && pendingStatements === state.pendingStatements
    ? state
    : { ...state, statements, pendingStatements };
};
