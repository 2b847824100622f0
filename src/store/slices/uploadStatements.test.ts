/*
 * Runs the real reducer over sequences of actions and checks the resulting lists: first the ways a
 * pending file can end, then the changes to statements by id.
 */
import {
  createInitialState,
  type UploadStatementsAction,
  type UploadStatementsState,
  uploadStatements,
} from './uploadStatements';

/**
 * Each run starts from statements 1, 2 and 3, all UPLOADED, so the tests share no state.
 */
const run = (...actions: UploadStatementsAction[]) =>
  actions.reduce<UploadStatementsState>(uploadStatements, {
    ...createInitialState(),
    statements: [1, 2, 3].map((id) => ({ id, name: `${id}.pdf`, status: 'UPLOADED' as const })),
  });

test('an uploading file ends as an error or as a statement', () => {
  const add = (id: string): UploadStatementsAction => ({
    type: 'ADD_PENDING_STATEMENT',
    payload: { id, name: `${id}.pdf`, status: 'UPLOADING' },
  });
  // The first file fails and keeps its row with the error. The second becomes statement 4, and its
  // pending row needs a delete of its own.
  const state = run(
    add('client-id-1'),
    add('client-id-2'),
    {
      type: 'EDIT_PENDING_STATEMENT',
      payload: {
        id: 'client-id-1',
        pendingStatement: { status: 'ERROR', error_code: 'UPLOAD_FAILURE' },
      },
    },
    { type: 'ADD_STATEMENT', payload: { id: 4, name: 'client-id-2.pdf', status: 'UPLOADED' } },
    { type: 'DELETE_PENDING_STATEMENT', payload: 'client-id-2' },
  );
  expect(state.pendingStatements).toEqual([
    {
      id: 'client-id-1',
      name: 'client-id-1.pdf',
      status: 'ERROR',
      error_code: 'UPLOAD_FAILURE',
    },
  ]);
  expect(state.statements.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

test('only the named statements are submitted, onboarded and deleted', () => {
  // The unknown id 404 is ignored. Statement 1 is submitted and then deleted, 2 is only onboarded,
  // and 3 is both submitted and onboarded.
  const state = run(
    { type: 'SUBMIT_STATEMENTS', payload: [1, 3, 404] },
    { type: 'ONBOARD_STATEMENTS', payload: [2, 3] },
    { type: 'DELETE_STATEMENTS', payload: 1 },
  );
  expect(state.statements).toEqual([
    { id: 2, name: '2.pdf', status: 'UPLOADED', is_user_onboarding_complete: true },
    { id: 3, name: '3.pdf', status: 'SUBMITTED', is_user_onboarding_complete: true },
  ]);
});
