import type { QtcResult } from '../../../src/contract/records/quarterlyTax';
import type { EsignReviewData, TaxFilingStatusData } from '../../../src/contract/records/taxFiling';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

test('only the signing page accepts a return, which is filed once its payment is settled', async () => {
  const { app, signIn, pass } = startBackend({ scenario: 'tax-return' });
  const { get, send } = await signIn(KNOWN_USER);
  const review = () => get<EsignReviewData>('/tax_docs/tag/returns_esign_docs_v2/?year=2025');
  const signed = async () =>
    (await send('POST', '/tax_docs/sign_now/esign_doc_signing_status_v2/', { app_year: 2025 }))
      .data;
  const record = async (status: string) =>
    (await send('PATCH', '/tax_docs/info/review_esign_docs_update/', { year: 2025, status }))
      .status;

  const { doc_link, esign_link, total_queries } = await review();
  expect(total_queries).toBe(0);
  const file = await (await app.request(doc_link)).text();
  expect(file).toMatch(/^%PDF-/);
  expect(file).toContain('Deduction for business income');
  expect(file).toContain('What this return assumes');
  expect([await record('ACCEPTED'), await record('E_SIGN'), await signed()]).toEqual([
    400,
    200,
    'PENDING',
  ]);

  expect((await app.request(esign_link.replace(/[0-9a-f]{4}\/sign/, 'zzzz/sign'))).status).toBe(
    404,
  );
  expect((await app.request(esign_link, { method: 'POST' })).status).toBe(200);
  expect([await signed(), await record('E_SIGN'), (await review()).status]).toEqual([
    'ACCEPTED',
    200,
    'ACCEPTED',
  ]);
  const path = '/tax_engine/tax_filing_status/get_tax_filing_data_v2/?app_year=2025';
  const pending = async () => (await get<TaxFilingStatusData>(path)).status_data;
  expect((await pending()).in_progress_status_data).toMatchObject({
    status: { id: 8 },
    sub_status_data: { in_progress_sub_status: { display_name: 'Add payment details' } },
  });

  const method = { tax_payment_method: 'OTHER', year: 2025 };
  await send('PATCH', '/tax_engine/tax_filing/update_tax_payment_details/', method);
  expect((await pending()).in_progress_status_data?.sub_status_data).toMatchObject({
    in_progress_sub_status: { display_name: 'CPA team e-files your return' },
  });
  pass(60_000);
  pass(60_000);
  expect((await pending()).in_progress_status_data).toBeNull();
});

test('whoever has paid exactly what is owed is not asked how to pay or where to send a refund', async () => {
  const { app, signIn } = startBackend({ scenario: 'tax-return' });
  const { get, send } = await signIn(KNOWN_USER);
  const { tax_breakdown } = await get<QtcResult>('/tax_engine/calc_income_tax_v3/?year=2025');
  const { federal_data, state_data } = tax_breakdown![1]!.result_box!;
  const paid = (first_quarter_tax?: number) => ({ first_quarter_tax });
  const questions_data = [
    { question_id: 66, answer: true },
    { question_id: 31, answer: paid(federal_data?.amount) },
    { question_id: 67, answer: { Oregon: true } },
    { question_id: 32, answer: { Oregon: paid(state_data?.amount) } },
  ];
  const answers = { years: [2025], questions_data };
  await send('POST', '/tax_engine/save_tax_profile_question_bulk/', answers);
  const review = await get<EsignReviewData>('/tax_docs/tag/returns_esign_docs_v2/?year=2025');
  await app.request(review.esign_link, { method: 'POST' });
  const widgets = await get('/action_center/action_widgets/?years=2025');
  expect(widgets).toMatchObject({ 2025: { id: 'CPATeamFilingReturn' } });
});
