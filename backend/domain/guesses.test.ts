/*
 * Checks how answers about a running year age, by moving a clock between requests to a started
 * backend. Both tests save answers on one day, look at the profile and the tax estimate on later
 * days, and save again. What counts is the day of the last save: it fixes the period that an
 * answer covers, and a deadline passing after it marks the answer as an estimate to be renewed.
 */
import type { QtcResult } from '../../src/contract/records/quarterlyTax';
import type { TaxProfileQuestionAnswer } from '../../src/contract/records/taxProfile';
import { KNOWN_USER } from '../scenarios';
import { startBackend } from '../testing';

const [INCOME, MILES] = [13, 28];
const ESTIMATE =
  '/tax_engine/calc_income_tax_v3/?year=2026&qtc_flow_type=MANUAL_DEDUCTION&est_annual_biz_deductions=0';

test('miles count from the day on which they were told, and are asked for after each deadline', async () => {
  // The backend's clock reads this variable at each call, so assigning a new day moves time on
  // without a restart.
  let day = '2026-04-08';
  const { signIn } = startBackend({ now: () => Date.parse(`${day}T12:00:00Z`) });
  const { get, send } = await signIn(KNOWN_USER);
  const tell = () =>
    send('POST', '/tax_engine/save_tax_profile_question_bulk/', {
      questions_data: [
        { question_id: MILES, answer: { total_miles: 8000, business_miles: 5500 } },
        { question_id: INCOME, answer: 95_000 },
      ],
      years: [2026],
    });
  const look = async (on: string) => {
    day = on;
    const path = '/tax_engine/get_tax_profile_v2/?years=2026';
    const profile = (await get<Record<string, TaxProfileQuestionAnswer[]>>(path))[2026]!;
    const guesses = profile.filter(({ is_estimate }) => is_estimate);
    const [income] = (await get<QtcResult>(ESTIMATE)).tax_breakdown!;
    return {
      asked: guesses.map(({ question_id }) => question_id),
      // At 72.5 cents each.
      miles: income!.table_data.rows.find(({ detail }) => detail === 'Business miles')!.amount,
    };
  };
  // Saved on April 8, so 5,500 miles become 5,500 / 4 * 12 = 16,500, and at 72.5 cents that is
  // $11,962.50, rounded up.
  await tell();
  // 5,500 in four months.
  expect(await look('2026-04-15')).toEqual({ asked: [], miles: 11_963 });
  // The deadline day itself still passes; the day after it asks again. The amount stays, since it
  // follows the day of saving and not today.
  expect(await look('2026-04-16')).toEqual({ asked: [INCOME, MILES], miles: 11_963 });
  await tell();
  expect(await look('2026-06-15')).toEqual({ asked: [], miles: 11_963 });
  expect(await look('2026-10-02')).toEqual({ asked: [INCOME, MILES], miles: 11_963 });
  // Saved on October 2: 5,500 / 10 * 12 = 6,600 miles, or $4,785.
  await tell();
  // 5,500 in ten months.
  expect(await look('2026-12-31')).toEqual({ asked: [], miles: 4785 });
  expect(await look('2027-01-04')).toEqual({ asked: [INCOME, MILES], miles: 4785 });
  // Saved after the year has ended, the miles count as they are: 5,500 at 72.5 cents is $3,987.50.
  // No later deadline asks for them again.
  await tell();
  expect(await look('2027-02-20')).toEqual({ asked: [], miles: 3988 });
});

test('what was paid is known of the time until it was told, and asked for once more after that', async () => {
  let day = '2026-04-08';
  const { signIn } = startBackend({ now: () => Date.parse(`${day}T12:00:00Z`) });
  const { get, send } = await signIn(KNOWN_USER);
  const tell = (answers: Record<number, unknown>) =>
    send('POST', '/tax_engine/save_tax_profile_question_bulk/', {
      questions_data: Object.entries(answers).map(([id, answer]) => ({
        question_id: Number(id),
        answer,
      })),
      years: [2026],
    });
  const look = async (on: string) => {
    day = on;
    const { federal_quarterly_tax, tax_breakdown } = await get<QtcResult>(ESTIMATE);
    const notes = tax_breakdown!.at(-1)!.calculations_steps!;
    const path = '/tax_engine/get_tax_profile_v2/?years=2026';
    const profile = (await get<Record<string, TaxProfileQuestionAnswer[]>>(path))[2026]!;
    // Leaves out income and miles, whose numbers are below 30, so that only the answers about
    // payments remain.
    const outdated = profile.filter(
      ({ question_id, is_estimate }) => is_estimate && question_id > 30,
    );
    return {
      asked: federal_quarterly_tax!,
      overdue: notes.filter((text) => /overdue/i.test(text)),
      outdated: outdated.map(({ question_id }) => question_id),
    };
  };
  await tell({ [INCOME]: 95_000, 10: ['Texas'] });
  const { asked: quarter } = await look('2026-04-08');
  // A box that was left empty is no answer, whenever it was saved.
  await tell({ 66: false, 31: { first_quarter_tax: '' } });
  expect(await look('2026-04-15')).toEqual({ asked: quarter, overdue: [], outdated: [] });
  // The "no" dates from before the April deadline, so it cannot tell whether that quarter was paid
  // since. The estimate asks for one quarter and words the rest as a condition.
  expect(await look('2026-06-10')).toEqual({
    asked: quarter,
    overdue: [expect.stringMatching(/^If you have paid nothing for 2026 yet, /)],
    outdated: [66],
  });
  // Repeated on June 10, the same "no" covers the April deadline, so the missed quarter is added
  // to the current one.
  await tell({ 66: false });
  expect(await look('2026-06-10')).toMatchObject({
    asked: quarter * 2,
    overdue: [expect.stringMatching(/^Overdue: /)],
    outdated: [],
  });
  await tell({ 66: true, 31: { first_quarter_tax: quarter, second_quarter_tax: quarter } });
  expect(await look('2026-09-10')).toEqual({ asked: quarter, overdue: [], outdated: [31, 66] });
  // The September deadline has passed since the last save, so the note is conditional again. A
  // precision of -1 allows a difference of less than $5.
  expect(await look('2027-01-10')).toMatchObject({
    asked: expect.closeTo(quarter, -1),
    overdue: [expect.stringMatching(/^If you have paid no more for 2026 than you entered, /)],
  });
  // Renews only the yes-or-no answer; the amounts keep their day in June and stay outdated. After
  // the January deadline both are asked for again.
  await tell({ 66: true });
  expect((await look('2027-01-15')).outdated).toEqual([31]);
  expect((await look('2027-01-16')).outdated).toEqual([31, 66]);
});
