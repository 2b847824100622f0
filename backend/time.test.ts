/*
 * Checks what happens by itself after a delay, such as an accountant's answer. A speed of 1
 * replaces the faster default, so the delays last as long as on an ordinary day, and `pass` jumps
 * over them without real waiting.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { CpaMessage } from '../src/contract/records/cpa';
import type { CpaQuestion } from './domain/types';
import { type Session, startBackend } from './testing';

const ask = (user: Session, query: string) =>
  user.send<number>('POST', '/cpa_question/', { query, app_year: 2026, type: 'GENERAL' });
const questions = (user: Session) => user.get<CpaQuestion[]>('/cpa_question/list_questions/');

it('lets accountants answer after some seconds, and ask for a document after two answers', async () => {
  const { signIn, pass } = startBackend({ speed: 1 });
  const user = await signIn('ann@velmor.test');
  const { data: id } = await ask(user, 'Is my desk deductible?');
  // The answer must still be missing after 5 seconds and be there after 10, so its delay lies
  // between the two.
  pass(5_000);
  expect(await questions(user)).toMatchObject([{ id, status: 'AWAITING_RESPONSE' }]);
  pass(5_000);
  expect(await questions(user)).toMatchObject([{ id, status: 'UNREAD' }]);
  const thread = await user.get<CpaMessage[]>(
    `/cpa_question/get_conversation_v2/?cpa_question_id=${id}`,
  );
  expect(thread.map(({ author_type }) => author_type)).toEqual(['END_USER', 'CPA']);

  // The second answer brings about the request for a document. One step of 60 seconds covers both,
  // because due work is looked for again after each thing that happens.
  await ask(user, 'And my chair?');
  // What follows from something that happened meanwhile happens too.
  pass(60_000);
  // The request comes first in the list, before the two questions that the user asked.
  const [request, ...others] = await questions(user);
  expect(request).toMatchObject({ type: 'TAX_FILING', sub_type: 'ADDITIONAL_DOC' });
  expect(others).toHaveLength(2);
});

it('answers no question that was taken back', async () => {
  const { signIn, pass } = startBackend({ speed: 1 });
  const user = await signIn('ann@velmor.test');
  const { data: id } = await ask(user, 'Can I take this one?');
  // Taken back before the clock moves, so the answer is still to come when the question is
  // ignored.
  await user.send('PATCH', `/cpa_question/${id}/update_v2/`, { state: 'IGNORE' });
  pass(60_000);
  expect(await questions(user)).toMatchObject([{ id, status: 'IGNORE' }]);
});

// The second case starts the new backend 30 days before the question was asked. Its due time is
// then far ahead, but a stored start that lies in the future counts as due, so the answer arrives
// all the same.
it.each([
  ['later', 10_000],
  ['on an earlier day', -30 * 86_400_000],
])('remembers over a restart what is to come, when that is %s', async (_, passed) => {
  const folder = mkdtempSync(join(tmpdir(), 'velmor-'));
  const options = { state: join(folder, 'state.json'), speed: 1 };
  const first = startBackend(options);
  const user = await first.signIn('ann@velmor.test');
  await ask(user, 'Is my desk deductible?');
  first.app.flush();

  const second = startBackend(options);
  // The new backend's clock begins at the same fixed time as the first one did, so `passed` counts
  // from the moment of the question.
  second.pass(passed);
  const path = '/cpa_question/list_questions/';
  const { data } = await second.call('GET', path, undefined, user.headers);
  expect(data).toMatchObject([{ status: 'UNREAD' }]);
  rmSync(folder, { recursive: true });
});
