import { endpoint, type Nothing } from '../endpoint';
import type {
  BankAccountDetails,
  EsignReviewData,
  StoredBankAccount,
  TaxFilingStatusData,
  TaxReturnSummaryData,
} from '../records/taxFiling';

type AppYear = { app_year: number };
type Year = { year: number };

export const filingEndpoints = {
  'GET /tax_engine/tax_filing_status/get_tax_filing_data_v2/': endpoint<{
    query: AppYear & { exclude_autocomplete_statuses?: number[] };
    reply: TaxFilingStatusData;
  }>('record'),
  /** Anything truthy once the filing of that year has begun. */
  'GET /tax_engine/tax_filing_status/get_tax_filing_initiated/': endpoint<{
    query: AppYear;
    reply: unknown;
  }>('unknown'),
  'PATCH /tax_engine/tax_filing_status/update_or_create_v2/': endpoint<{
    body: AppYear & { completed_return_status?: number; completed_return_sub_status?: number };
    reply: Nothing;
  }>('nothing'),
  /** The user gets a mail with the way to review the return on a computer. */
  'GET /tax_engine/tax_filing_status/send_link_email/': endpoint<{ reply: Nothing }>('nothing'),
  'GET /tax_engine/get_tax_return_summary/': endpoint<{
    query: AppYear;
    reply: TaxReturnSummaryData;
  }>('record'),
  'PATCH /tax_engine/tax_filing/update_tax_payment_details/': endpoint<{
    body: Year & { tax_payment_method: string };
    reply: Nothing;
  }>('nothing'),
  'PATCH /tax_engine/tax_filing/update_tax_extension_status/': endpoint<{
    body: Year & { tax_extension_status: 'REQUEST' };
    reply: Nothing;
  }>('nothing'),
  /** None or one. */
  'GET /tax_engine/bank_acc_details/': endpoint<{ reply: StoredBankAccount[] }>('list'),
  'POST /tax_engine/bank_acc_details/': endpoint<{ body: BankAccountDetails; reply: Nothing }>(
    'nothing',
  ),

  'GET /tax_docs/tag/returns_esign_docs_v2/': endpoint<{
    query: Year;
    reply: Partial<EsignReviewData>;
  }>('record'),
  'PATCH /tax_docs/info/review_esign_docs_update/': endpoint<{
    body: Year & Pick<EsignReviewData, 'status'>;
    reply: Nothing;
  }>('nothing'),
  'POST /tax_docs/sign_now/esign_doc_signing_status_v2/': endpoint<{
    body: AppYear;
    /** "ACCEPTED" once the return is signed. */
    reply: string | Nothing;
  }>('text or nothing'),
  /** Where the document can be downloaded. The app gets this path from a message. */
  'GET /tax_docs/document/:name/': endpoint<{ reply: string }>('text'),
};
