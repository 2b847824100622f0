/*
 * Describes the requests that list, sum up, change, add and split expenses and deposits, and those
 * for the category taxonomy and sharable stories. Changes go through one bulk request that answers
 * nothing, so a caller has to patch its own copy or load the list again. Adding by hand and
 * splitting do return the new records.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { CategoryTaxonomy } from '../records/categoryTaxonomy';
import type { SharableStory } from '../records/sharableStories';
import type { ItemizedDeductionSummary, TxnSummaryReply } from '../records/summaries';
import type {
  ClassificationPatch,
  ManualTransactionRequest,
  PossibleToShow,
  TransactionId,
  TransactionRecord,
} from '../records/transactions';

type Year = { year: number };

export const transactionEndpoints = {
  'GET /transaction/list_v2/': endpoint<{ query: Year; reply: TransactionRecord[] }>('list'),
  'GET /transaction/possible_to_show/': endpoint<{
    /**
     * Both flags are required, so a caller has to state false as well.
     */
    query: Year & { more: boolean; deductions_too: boolean };
    reply: PossibleToShow;
  }>('record'),
  'GET /transaction/get_txn_total_summary/': endpoint<{
    query: Year & { account_ids?: number[]; exclude_user_accepted?: boolean };
    reply: TxnSummaryReply[];
  }>('list'),
  'GET /transaction/schedule_wise_deduction_summary/': endpoint<{
    /** `deductions`: the chosen itemized deductions, joined by ",". */
    query: Year & { deductions: string };
    reply: ItemizedDeductionSummary;
  }>('record'),
  /** Every change of an expense or deposit. */
  'PATCH /transaction/bulk_partial_update/': endpoint<{
    /**
     * One patch goes to all the ids, so records that need different values need separate requests.
     * A single change is a list with one id.
     */
    body: { ids: TransactionId[]; patch_data: ClassificationPatch };
    reply: Nothing;
  }>('nothing'),
  'POST /transaction/manual_expense/': endpoint<{
    body: ManualTransactionRequest;
    reply: TransactionRecord;
  }>('record with id'),
  'POST /transaction/create_split_expenses/': endpoint<{
    /**
     * The types do not compare the amounts with the parent: parts of 60 and 30 for an expense of
     * 100 would compile.
     */
    body: {
      parent_expense_id: TransactionId;
      split_details: (Pick<TransactionRecord, 'irs_category' | 'classification_status'> & {
        amount: number;
      })[];
    };
    /**
     * Of the parent only the id comes back, not its record.
     */
    reply: { parent_expense_id: TransactionId; child_expenses_details: TransactionRecord[] };
  }>('record'),
  'DELETE /transaction/discard_split/': endpoint<{
    /**
     * Takes the id of the parent, not of a part, so the split is discarded as a whole.
     */
    body: { parent_expense_id: TransactionId };
    reply: Nothing;
  }>('nothing'),
  'GET /transaction/last_updated_at/': endpoint<{
    /** Milliseconds since the epoch. */
    reply: { last_updated_at: number; taxonomy_version?: string };
  }>('record'),
  /** The person gets a mail that says how to send account statements. */
  'POST /transaction/send_email_request_csv/': endpoint<{
    body?: { missing_expenses?: boolean; year?: number };
    reply: Nothing;
  }>('nothing'),
  'POST /transaction/ignore_missing_expenses/': endpoint<{ body: Year; reply: Nothing }>('nothing'),
  'GET /transaction/get_sharable_stories_v2/': endpoint<{ reply: { stories: SharableStory[] } }>(
    'record',
  ),
  'GET /categorizer/category_taxonomy_v2/': endpoint<{ reply: CategoryTaxonomy }>('record'),
};
