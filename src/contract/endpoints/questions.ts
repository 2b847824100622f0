/*
 * Describes the requests for questions to a CPA, their messages, and calls, including those for
 * onboarding. The question's id connects them: creating a question yields it, and reading the
 * conversation or saving a message requires it. A call can be tied to a question through the same
 * id, but need not be.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { CpaCallData, CpaMessage, CpaQuery } from '../records/cpa';
import type { TransactionId } from '../records/transactions';

export const questionEndpoints = {
  /** Answers with the new question's id, or with the question. */
  'POST /cpa_question/': endpoint<{
    body: {
      query: string;
      app_year: number;
      type: string;
      txn_ids?: TransactionId[] | null;
      sub_type?: string;
      status?: string;
      is_reopened?: false;
    };
    /**
     * Narrow before use: typeof reply === 'number' ? reply : reply.id covers both forms.
     */
    reply: number | { id: number };
  }>('id'),
  'GET /cpa_question/list_questions/': endpoint<{
    query?: { app_year?: number };
    reply: CpaQuery[];
  }>('list'),
  'GET /cpa_question/list_questions_v4/': endpoint<{
    /**
     * Required here and possibly text, unlike the optional app_year of the list above.
     */
    query: { app_years: number | string };
    reply: CpaQuery[];
  }>('list'),
  'GET /cpa_question/:id/': endpoint<{ reply: CpaQuery }>('record'),
  'PATCH /cpa_question/:id/update_v2/': endpoint<{
    /**
     * is_reopened can only be true here, while creating a question admits only false.
     */
    body: { status?: string; state?: string; is_reopened?: true };
    /**
     * Both the reply and the thread in it can be absent; reply?.updated_thread ?? [] covers both
     * cases.
     */
    reply: { updated_thread?: CpaMessage[] } | Nothing;
  }>('record or nothing'),
  'GET /cpa_question/get_conversation_v2/': endpoint<{
    query: { cpa_question_id: number };
    /** Oldest first. */
    reply: CpaMessage[];
  }>('list'),
  'POST /cpa_question/save_message/': endpoint<{
    /**
     * Messages can be saved only as the user's own. Nothing comes back, so the stored message has
     * to be read from the conversation.
     */
    body: { message: string; cpa_question_id: number; author_type: 'END_USER'; type: string };
    reply: Nothing;
  }>('nothing'),
  /** Books, moves or cancels a call. */
  'POST /cpa_question/query_call_operations/': endpoint<{
    /**
     * Only call_action is required. The types do not say which ids belong to which action, so the
     * compiler will not notice a missing one.
     */
    body: {
      call_action: string;
      calendly_event_uuid?: string;
      calendly_invitee_uuid?: string;
      cpa_question_id?: number;
      cpa_message_id?: number;
      query?: string;
      app_year?: number;
      type?: string;
    };
    reply:
      | (CpaCallData & {
          call_start_time?: string;
          call_end_time?: string;
          cpa_question_id?: number;
        })
      | Nothing;
  }>('record or nothing'),

  /** The user's calls, the current one first. */
  'GET /onboarding_session/': endpoint<{ reply: (CpaCallData & { is_scheduled?: boolean })[] }>(
    'list',
  ),
  'POST /onboarding_session/call_scheduler_opened/': endpoint<{
    body: { flow: string; year: number; phone: string };
    reply: Nothing;
  }>('nothing'),
  'POST /calendly/': endpoint<{
    body: { invitee_email: string | null; flow?: string };
    reply: Nothing;
  }>('nothing'),
};
