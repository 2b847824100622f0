/*
 * Follows one user over the turn of a year through the HTTP routes. The clock is a variable that
 * the test moves forward, which turns the income and miles of 2026 into estimates and lets 2027
 * take over lasting answers.
 */
import type { TaxProfileQuestionAnswer } from '../../../src/contract/records/taxProfile';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

const [SSN, INCOME, PHONE_SHARE, MILES, STATES] = [2, 13, 25, 28, 10];

test('a new year begins with the lasting answers of the last, and follows them until it has its own', async () => {
  let now = Date.parse('2026-10-15T12:00:00Z');
  const { signIn } = startBackend({ now: () => now });
  const { get, send } = await signIn(KNOWN_USER);
  const save = (year: number, question_id: number, answer: unknown) =>
    send('POST', '/tax_engine/save_tax_profile_question_v2/', {
      question_id,
      answer,
      years: [year],
    });
  const answersOf = async (year: number) => {
    const path = `/tax_engine/get_tax_profile_v2/?years=${year}`;
    const list = (await get<Record<string, TaxProfileQuestionAnswer[]>>(path))[year]!;
    return (id: number) => list.find(({ question_id }) => question_id === id);
  };
  await save(2026, INCOME, 71_000);
  await save(2026, MILES, { total_miles: 900, business_miles: 300 });
  // Within its own year the income is not marked, and toEqual would fail on an added is_estimate:
  // true.
  expect((await answersOf(2026))(INCOME)).toEqual({ question_id: INCOME, answer: 71_000 });

  now = Date.parse('2027-02-10T12:00:00Z');
  const guessed = await answersOf(2026);
  expect([guessed(INCOME)?.is_estimate, guessed(MILES)?.is_estimate]).toEqual([true, true]);
  // The phone share is a lasting answer, not an amount that grows during the year.
  expect(guessed(PHONE_SHARE)?.is_estimate).toBeUndefined();
  const begun = await answersOf(2027);
  expect([begun(STATES)?.answer, begun(PHONE_SHARE)?.answer]).toEqual([['Oregon'], 60]);
  // Income and miles belong to one year; the SSN would be taken over, but 2026 has none yet.
  expect([begun(INCOME), begun(MILES), begun(SSN)]).toEqual([undefined, undefined, undefined]);

  // An empty box over an empty answer keeps the question inherited, so the number saved for 2026
  // below still arrives.
  await save(2027, SSN, '');
  // The return of last year brings more answers, some of which this year has given itself.
  await save(2027, PHONE_SHARE, 80);
  // By now 2027 has its own 80, which ends the following, and this 50 stays in 2026.
  await save(2026, PHONE_SHARE, 50);
  await save(2026, SSN, '123-45-6789');
  await save(2026, INCOME, 73_500);
  const following = await answersOf(2027);
  expect([following(SSN)?.answer, following(PHONE_SHARE)?.answer]).toEqual(['123-45-6789', 80]);
  // Answered after the year has ended, the income is no estimate any more.
  expect((await answersOf(2026))(INCOME)).toEqual({ question_id: INCOME, answer: 73_500 });
});
