import type { EsignReviewData, TaxFilingStatusData } from '../../../src/contract/records/taxFiling';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

test('only the signing page accepts a return, and what comes later leaves it accepted', async () => {
  const { app, signIn } = startBackend({ scenario: 'tax-return' });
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
  expect(file).toContain('Taxable income');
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
  const { status_data } = await get<TaxFilingStatusData>(path);
  expect(status_data.in_progress_status_data?.status.id).toBe(8);
});
