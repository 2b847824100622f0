import type { ActionCardRecord } from '../../../src/contract/records/actionCards';
import type { ActionWidgetRecord } from '../../../src/contract/records/actionWidgets';
import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { QtcResult } from '../../../src/contract/records/quarterlyTax';
import type { TaxFilingStatusData } from '../../../src/contract/records/taxFiling';
import type { PossibleToShow } from '../../../src/contract/records/transactions';
import { KNOWN_USER, type Scenario } from '../../scenarios';
import { startBackend } from '../../testing';

const openHome = async (day: string, scenario: Scenario = 'returning') => {
  const start = Date.parse(`${day}T12:00:00Z`);
  let passed = 0;
  const { app, signIn } = startBackend({ scenario, now: () => start + passed });
  const user = await signIn(KNOWN_USER);
  return {
    ...user,
    app,
    pass: (time: number) => {
      passed += time;
      app.catchUp();
    },
    bar: async (year: number) => {
      const path = `/action_center/action_widgets/?years=${year}`;
      const answer = await user.get<Record<string, ActionWidgetRecord | undefined>>(path);
      const { id, header } = answer[year] ?? {};
      return id && `${id} ${header?.link}`;
    },
    cards: async (year: number) => {
      const path = `/action_center/action_cards/?app_year=${year}`;
      const list = await user.get<ActionCardRecord[]>(path);
      return list.flatMap(({ h1, link }) => (h1 ? [`${h1} ${link}`] : []));
    },
    answer: (question_id: number, answer: unknown, year: number) =>
      user.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
        question_id,
        answer,
        years: [year],
      }),
  };
};

test.each([
  ['2026-08-14', 2026, undefined],
  ['2026-09-02', 2026, 'Pay Q3 by Sep 15 /QTC'],
  ['2026-09-16', 2026, undefined],
  ['2026-12-20', 2026, 'Pay Q4 by Jan 15 /QTC'],
  ['2027-01-10', 2026, 'Pay Q4 by Jan 15 /QTC'],
  ['2027-01-10', 2027, 'Pay Q4 by Jan 15 /SWITCH_YEAR_SCREEN/2026/QTC'],
  ['2027-04-15', 2026, 'Pay Q1 by Apr 15 /SWITCH_YEAR_SCREEN/2027/QTC'],
  ['2028-01-17', 2027, 'Pay Q4 by Jan 18 /QTC'],
])('on %s the home of %i asks for a quarterly payment: %s', async (day, year, expected) => {
  const { cards, answer } = await openHome(day);
  const FILED_TAXES = 39;
  await answer(FILED_TAXES, false, year);
  await answer(FILED_TAXES, false, year - 1);
  expect((await cards(year)).find((text) => text.startsWith('Pay'))).toBe(expected);
});

const REVIEW = 'N expenses to review /POSSIBLE/notificationTxnId';
const REVIEW_2027 =
  'N expenses of 2027 to review /SWITCH_YEAR_SCREEN/2027/POSSIBLE|notificationTxnId';
const FIND_MORE = 'FindDeductions /POSSIBLE/notificationTxnId';
const FILE = 'File your 2026 taxes /FILE_TAX_RETURN';
const FILE_FROM_2027 = 'File your 2026 taxes /SWITCH_YEAR_SCREEN/2026/FILE_TAX_RETURN';
const BAR_TO_FILE = 'TaxFilingNotStarted /FILE_TAX_RETURN';

test.each([
  ['2026-09-04', 2026, [REVIEW, 'Pay Q3 by Sep 15 /QTC'], 'PayQuarterlyTaxes /QTC'],
  ['2026-09-05', 2026, ['Pay Q3 by Sep 15 /QTC', REVIEW], FIND_MORE],
  ['2027-01-03', 2026, [REVIEW, 'Pay Q4 by Jan 15 /QTC'], 'PayQuarterlyTaxes /QTC'],
  ['2027-01-10', 2026, ['Pay Q4 by Jan 15 /QTC', REVIEW], BAR_TO_FILE],
  ['2027-02-10', 2026, [REVIEW, 'N deposit to review /INCOME_POSSIBLE_CARDS', FILE], BAR_TO_FILE],
  ['2027-02-10', 2027, [REVIEW, FILE_FROM_2027], FIND_MORE],
  ['2027-04-16', 2026, [REVIEW_2027, FILE], BAR_TO_FILE],
  ['2027-04-16', 2027, [REVIEW, 'N deposits to review /INCOME_POSSIBLE_CARDS'], FIND_MORE],
  ['2027-11-14', 2026, [REVIEW_2027], undefined],
])('on %s the home of %i leads to what comes next', async (day, year, first, expected) => {
  const { cards, bar, answer } = await openHome(day);
  if (day > '2027') await answer(39, false, 2026);
  const texts = (await cards(year)).map((text) => text.replace(/^\d+/, 'N'));
  expect(texts.slice(0, first.length)).toEqual(first);
  expect(await bar(year)).toBe(expected);
});

test('with last year decided or filed, its home leads on to the new year', async () => {
  const { cards, get, send, answer } = await openHome('2027-02-10');
  const hasNewYear = async () => (await cards(2026)).some((text) => text.includes(' of 2027 '));
  expect(await hasNewYear()).toBe(true);
  await answer(39, false, 2026);
  expect(await hasNewYear()).toBe(false);
  const { lc_grouped_txns, income_txns } = await get<Required<PossibleToShow>>(
    '/transaction/possible_to_show/?year=2026',
  );
  const patch_data = { classification_status: 'ND', state: 'USER_ACCEPTED' };
  const ids = [Object.values(lc_grouped_txns), income_txns].flat(3);
  await send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data });
  expect(await hasNewYear()).toBe(true);
});

test('a return comes before the daily work once something was done for it', async () => {
  const { cards, send, answer } = await openHome('2027-02-10');
  await answer(39, false, 2026);
  const firstAfter = async (step: Record<string, number>) => {
    const path = '/tax_engine/tax_filing_status/update_or_create_v2/';
    await send('PATCH', path, { app_year: 2026, ...step });
    return (await cards(2026))[0];
  };
  expect(await firstAfter({})).toMatch(/expenses to review/);
  const isLinked = { completed_return_status: 1, completed_return_sub_status: 1 };
  expect(await firstAfter(isLinked)).toMatch(/^Find your deductions/);
});

test('with an extension the return is due in October', async () => {
  const { cards, get, send, answer, pass } = await openHome('2027-02-10');
  await answer(39, false, 2026);
  const subText = async () => {
    const list = await get<ActionCardRecord[]>('/action_center/action_cards/?app_year=2026');
    return list.find(({ name }) => name === 'file_tax_return')?.h2;
  };
  const request = { tax_extension_status: 'REQUEST', year: 2026 };
  await send('PATCH', '/tax_engine/tax_filing/update_tax_extension_status/', request);
  expect(await subText()).toBe('Our CPAs do it for you');
  pass(3_600_000);
  expect(await subText()).toBe('Your extension lasts until Oct 15');
  const bars = await get<Record<string, ActionWidgetRecord>>(
    '/action_center/action_widgets/?years=2026',
  );
  expect(bars[2026]?.header.title).toBe('File your 2026 taxes by Oct 15');
  // Its expenses are still needed in May.
  pass(80 * 86_400_000);
  expect((await cards(2026))[0]).toMatch(/^\d+ expenses to review/);
});

test('an extension from elsewhere, told at sign-up, counts like our own', async () => {
  const { cards, get, answer, pass } = await openHome('2027-02-10');
  await answer(39, false, 2026);
  pass(80 * 86_400_000);
  const title = async () => {
    const path = '/action_center/action_widgets/?years=2026';
    return (await get<Record<string, ActionWidgetRecord>>(path))[2026]?.header.title;
  };
  await answer(42, 'No', 2026);
  expect((await cards(2026))[0]).toMatch(/^\d+ expenses of 2027 to review/);
  expect(await title()).toBe('File your 2026 taxes with our CPAs');
  await answer(42, 'Yes', 2026);
  expect((await cards(2026))[0]).toMatch(/^\d+ expenses to review/);
  expect(await title()).toBe('File your 2026 taxes by Oct 15');
  // Our accountants have not filed it.
  const filing = await get<TaxFilingStatusData>(
    '/tax_engine/tax_filing_status/get_tax_filing_data_v2/?app_year=2026',
  );
  expect(filing.tax_extension_data.status).toBeNull();
});

test('a return that is begun is called late after its deadline', async () => {
  const { get, send, answer, pass } = await openHome('2027-04-15');
  await answer(39, false, 2026);
  const step = { app_year: 2026, completed_return_status: 1, completed_return_sub_status: 1 };
  await send('PATCH', '/tax_engine/tax_filing_status/update_or_create_v2/', step);
  const subText = async () => {
    const list = await get<ActionCardRecord[]>('/action_center/action_cards/?app_year=2026');
    return list.find(({ name }) => name === 'file_tax_return')?.h2;
  };
  expect(await subText()).toBe('Next for your 2026 tax return');
  pass(86_400_000);
  expect(await subText()).toBe('Your return was due on Apr 15');
});

test('the card of a quarter is gone once its payments are entered, the state’s too', async () => {
  const { cards, answer } = await openHome('2026-09-02');
  const isAsked = async () => (await cards(2026)).some((text) => text.startsWith('Pay Q3'));
  const federal = (third_quarter_tax: string) =>
    answer(31, { first_quarter_tax: '900', third_quarter_tax }, 2026);
  await answer(66, true, 2026);
  await federal('');
  expect(await isAsked()).toBe(true);
  await federal('0');
  expect(await isAsked()).toBe(true);
  await answer(67, { Oregon: true }, 2026);
  await answer(32, { Oregon: { third_quarter_tax: '300' } }, 2026);
  expect(await isAsked()).toBe(false);
  await federal('');
  expect(await isAsked()).toBe(true);
});

test('who enters only the latest payment is not asked for those before', async () => {
  const { cards, answer, get } = await openHome('2026-09-10');
  const path =
    '/tax_engine/calc_income_tax_v3/?year=2026&qtc_flow_type=MANUAL_DEDUCTION&est_annual_biz_deductions=0';
  const { federal_quarterly_tax, state_quarterly_tax } = await get<QtcResult>(path);
  const payment = (amount?: number | null) => ({
    second_quarter_tax: '',
    third_quarter_tax: amount,
  });
  await answer(66, true, 2026);
  await answer(67, { Oregon: true }, 2026);
  await answer(31, payment(federal_quarterly_tax), 2026);
  await answer(32, { Oregon: payment(state_quarterly_tax) }, 2026);
  expect(await get<QtcResult>(path)).toMatchObject({
    federal_quarterly_tax: 0,
    state_quarterly_tax: 0,
    quarter_info: { payment_deadline: '2026-09-15' },
  });
  expect((await cards(2026)).join()).not.toMatch(/Pay Q3|overdue/);
});

test('with several states only the federal payments can be late', async () => {
  const { cards, answer } = await openHome('2026-09-20');
  const isLate = async () => (await cards(2026)).join().includes('overdue');
  const quarters = { first_quarter_tax: 9000, second_quarter_tax: 9000, third_quarter_tax: 9000 };
  await answer(10, ['Oregon', 'California'], 2026);
  await answer(66, true, 2026);
  await answer(31, quarters, 2026);
  await answer(67, { Oregon: true, California: true }, 2026);
  const [first, last] = [{ first_quarter_tax: 900 }, { third_quarter_tax: 900 }];
  await answer(32, { Oregon: first, California: last }, 2026);
  expect(await isLate()).toBe(false);
  await answer(66, false, 2026);
  expect(await isLate()).toBe(true);
});

test('nobody is called to pay a quarter for which nothing is due', async () => {
  const { cards, bar, answer } = await openHome('2026-06-02');
  const calls = async () =>
    [...(await cards(2026)), (await bar(2026)) ?? ''].filter((text) => /^Pay/.test(text));
  const both = ['Pay Q2 by Jun 15 /QTC', 'PayQuarterlyTaxes /QTC'];
  expect(await calls()).toEqual(both);
  // The whole year in April.
  await answer(66, true, 2026);
  await answer(67, { Oregon: true }, 2026);
  await answer(31, { first_quarter_tax: 30_000 }, 2026);
  expect(await calls()).toEqual(both);
  await answer(32, { Oregon: { first_quarter_tax: 9000 } }, 2026);
  expect(await calls()).toEqual([]);
  await answer(66, false, 2026);
  expect(await calls()).toEqual(both);
});

test('who has told that a quarter was left out is called to pay it, also between two quarters', async () => {
  const OVERDUE = 'Quarterly taxes may be overdue';
  const first = async (day: string, year: number, answers: Record<number, unknown> = {}) => {
    const { cards, answer } = await openHome(day);
    await answer(39, false, 2026);
    for (const [id, value] of Object.entries(answers)) await answer(Number(id), value, 2026);
    return (await cards(year))[0];
  };
  const nothing = { 66: false, 67: { Oregon: false } };
  expect(await first('2026-04-15', 2026, nothing)).toBe('Pay Q1 by Apr 15 /QTC');
  expect(await first('2026-04-16', 2026, nothing)).toBe(`${OVERDUE} /QTC`);
  expect(await first('2026-09-10', 2026, nothing)).toBe('Pay Q3 by Sep 15 /QTC');
  expect(await first('2026-09-20', 2026)).toMatch(/expenses to review/);
  expect(await first('2027-02-10', 2027, nothing)).toBe(`${OVERDUE} /SWITCH_YEAR_SCREEN/2026/QTC`);
  // The calculator has turned to the new year, and the rest is paid with the return.
  expect(await first('2027-03-02', 2026, nothing)).toMatch(/expenses to review/);
});

test('a bank that sends nothing is named until it is linked again', async () => {
  const { cards, answer, get, send } = await openHome('2027-02-10', 'expired-bank');
  const RELINK = 'Reconnect Wells Fargo /MY_CARDS';
  expect(await cards(2027)).toContain(RELINK);
  await answer(39, true, 2026);
  expect(await cards(2026)).toContain(RELINK);
  const accounts = await get<LinkedAccount[]>('/plaid_account/');
  const { id, plaid_item_id } = accounts.find((account) => account.auth_refresh_needed)!;
  await send('POST', `/plaid_item/${plaid_item_id}/create_accounts/`, [{ id }]);
  expect((await cards(2026)).join()).not.toContain('Reconnect');
});

test('from November on a CPA helps to plan the taxes, until a call is booked', async () => {
  const isOffered = async ({ cards }: Awaited<ReturnType<typeof openHome>>, year = 2026) =>
    (await cards(year)).includes('Lower your 2026 taxes /PLAN_TAX_WITH_CPA');
  expect(await isOffered(await openHome('2026-10-31'))).toBe(false);
  const home = await openHome('2026-11-02');
  expect([await isOffered(home), await isOffered(home, 2025)]).toEqual([true, false]);

  const time = Date.parse('2026-11-05T15:00:00Z');
  await home.app.request(`/scheduling/booked?time=${time}&email=${KNOWN_USER}&invitee=one`);
  const call = { invitee_email: KNOWN_USER, flow: 'TAX_PLANNING' };
  await home.send('POST', '/calendly/', call);
  expect(await isOffered(home)).toBe(false);
  home.pass(30 * 24 * 3_600_000);
  expect(await isOffered(home)).toBe(false);
});

test('an expected payment shows from the day it is due until it has come', async () => {
  const { cards, send, pass } = await openHome('2026-09-20');
  const dueCards = async () => (await cards(2026)).filter((text) => /INCOME_REMINDER/.test(text));
  const { data } = await send<{ id: number }>('POST', '/earning_tracker/create_reminder/', {
    amount_received_from: 'Northside',
    amount_to_receive: 1200,
    expected_date: '2026-09-21',
  });
  expect(await dueCards()).toEqual([]);
  pass(86_400_000);
  expect(await dueCards()).toEqual(['$1,200 is due /INCOME_REMINDER']);
  await send('PATCH', '/earning_tracker/update_reminder/', {
    id: data.id,
    status: 'RECEIVED_ON_TIME',
  });
  expect(await dueCards()).toEqual([]);
});

test('the home follows a tax return until it is approved, and the year stays filed', async () => {
  const home = await openHome('2027-04-10', 'tax-return');
  const { bar, cards, get, send, answer } = home;
  const first = async (year: number) => (await cards(year))[0];
  expect(await bar(2026)).toBe('ReviewEsignTaxReturns /REVIEW_ESIGN_INTRO');
  expect(await first(2026)).toBe('Sign your 2026 tax return /REVIEW_ESIGN_INTRO');
  expect(await first(2027)).toBe(
    'Sign your 2026 tax return /SWITCH_YEAR_SCREEN/2026/REVIEW_ESIGN_INTRO',
  );

  const { esign_link } = await get<{ esign_link: string }>(
    '/tax_docs/tag/returns_esign_docs_v2/?year=2026',
  );
  await home.app.request(esign_link, { method: 'POST' });
  expect(await bar(2026)).toBe('ProvideBankDetailsNew /TAX_PAYMENT_INTRO');
  expect(await first(2026)).toBe('Add payment details /TAX_PAYMENT_INTRO');

  await send('PATCH', '/tax_engine/tax_filing/update_tax_payment_details/', {
    year: 2026,
    tax_payment_method: 'DIRECT_DEBIT',
  });
  expect(await bar(2026)).toBe('CPATeamFilingReturn /FILE_TAX_RETURN');
  home.pass(3_600_000);
  expect(await bar(2026)).toBe('IRSApprovedTaxReturns /FILE_TAX_RETURN');

  const { status_data } = await get<TaxFilingStatusData>(
    '/tax_engine/tax_filing_status/get_tax_filing_data_v2/?app_year=2026',
  );
  const names = status_data.completed_status_list.map(({ display_name }) => display_name);
  expect(names.slice(-2)).toEqual([
    'Return signed on Apr 10, 2027',
    expect.stringMatching(
      /^Federal and Oregon returns filed on Apr 10, 2027\. (Refund: \$[\d,]+\.)? ?(Due: \$[\d,]+\.)?$/,
    ),
  ]);

  await answer(39, false, 2026);
  const profile = await get<Record<string, { question_id: number; answer: unknown }[]>>(
    '/tax_engine/get_tax_profile_v2/?years=2026',
  );
  expect(profile[2026]).toContainEqual({ question_id: 39, answer: true });
});
