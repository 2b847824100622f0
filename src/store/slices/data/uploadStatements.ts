/*
 * Keeps the uploaded statements and the pending files as two lists under one loading status. Apart
 * from the status update, an action runs through both list reducers; each knows only its own types
 * and hands its list back untouched for the rest. No action changes both lists, so moving a file
 * from pending to uploaded takes a delete on one and an add on the other.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/classification';
import { StatementStatus } from '@/constants/taxProfileVocabulary';
import * as types from '@/store/actionTypes';
import { removeWhere, replaceWhere } from '@/store/changes';
import type { Action } from '@/store/storeRef';
import type { PendingStatementRow, UploadedStatement } from '@/store/types/statements';

export type UploadStatementsState = {
  statements: UploadedStatement[];
  /** Files that are still uploading or were refused. */
  pendingStatements: PendingStatementRow[];
  status: ReduxStatus;
};

export const createInitialState = (): UploadStatementsState => ({
  statements: [],
  pendingStatements: [],
  status: REDUX_STATUS.IDLE,
});

/**
 * Merges shallowly: the given fields win and the item's other fields stay. Ids are compared
 * strictly, so the number 5 does not match the text '5'.
 */
const withFields = <T extends { id: unknown }>(list: T[], ids: T['id'][], fields: Partial<T>) =>
  replaceWhere(
    list,
    (item) => ids.includes(item.id),
    (item) => ({ ...item, ...fields }),
  );

const without = <T extends { id: unknown }>(list: T[], id: T['id']) =>
  removeWhere(list, (item) => item.id === id);

const reducePending = (rows: PendingStatementRow[], { type, payload }: Action) => {
  switch (type) {
    case types.SET_PENDING_STATEMENTS:
      return payload;
    case types.ADD_PENDING_STATEMENT:
      return [...rows, payload];
    case types.EDIT_PENDING_STATEMENT:
      return withFields(rows, [payload.id], payload.pendingStatement);
    case types.DELETE_PENDING_STATEMENT:
      return without(rows, payload);
    default:
      return rows;
  }
};

const reduceStatements = (statements: UploadedStatement[], { type, payload }: Action) => {
  switch (type) {
    case types.SET_STATEMENTS:
      return payload;
    // Taking out an entry with the same id first keeps the id from being listed twice; the added
    // statement goes last.
    case types.ADD_STATEMENT:
      // A refresh may have brought it already.
      return [...without(statements, payload.id), payload];
    case types.EDIT_STATEMENT:
      return withFields(statements, [payload.id], payload.statement);
    case types.DELETE_STATEMENT:
      return without(statements, payload);
    // The payload is a list of ids here, where DELETE_STATEMENT takes a single one.
    case types.SUBMIT_STATEMENTS:
      return withFields(statements, payload, { status: StatementStatus.SUBMITTED });
    case types.ONBOARD_STATEMENTS:
      return withFields(statements, payload, { is_user_onboarding_complete: true });
    default:
      return statements;
  }
};

export const uploadStatements = (
  state: UploadStatementsState = createInitialState(),
  action: Action,
): UploadStatementsState => {
  // Neither list reducer knows this type. Setting a list does not touch the status, so it has to
  // be sent separately.
  if (action.type === types.UPDATE_UPLOAD_STATEMENTS_REDUX_STATUS)
    return { ...state, status: action.payload };
  const statements = reduceStatements(state.statements, action);
  const pendingStatements = reducePending(state.pendingStatements, action);
  // Handing back the same object when both lists kept their reference tells subscribers that
  // nothing changed.
  return statements === state.statements && pendingStatements === state.pendingStatements
    ? state
    : { ...state, statements, pendingStatements };
};
