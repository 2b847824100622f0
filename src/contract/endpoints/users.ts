/*
 * Describes the requests around a user: sign-in, profile, app flow, device, feedback and support.
 * There are two ways to sign in: 'POST /users/' takes an identity from a provider, while send_otp
 * asks for a code that verify_otp then checks. Both can end in a SignInReply. Where a shape ends
 * in "or nothing", the caller must expect an empty answer even when the request succeeds.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { HistoricalTxnsStatus } from '../records/analysis';
import type { DynamicWebFlowDefinition } from '../records/dynamicWebFlow';
import type { SignInOrigin, SignInReply } from '../records/signIn';
import type { UserRecord } from '../records/userProfile';

/**
 * Used by both steps of the sign-in by code, so the receiver is named again when the code is
 * checked.
 */
type Receiver = { to: string; new_user?: boolean };
/**
 * An object without fields: {} compiles and { a: 1 } does not. The bare type {} would let almost
 * any value through.
 */
type NoFields = Record<string, never>;
type AppVersion = { latest_version: string; minimum_supported_version: string };

export const userEndpoints = {
  /** Signs in with an identity of Google or Apple. */
  'POST /users/': endpoint<{
    /**
     * All token fields are optional, so the compiler accepts a body without one; the types do not
     * tell which token goes with which provider.
     */
    body: SignInOrigin & {
      provider: string;
      id_token?: string;
      apple_token?: string;
      apple_client_id?: string;
      /**
       * Only true fits, so a call compiles only when it states that the policy was accepted.
       */
      is_data_policy_accepted: true;
      dont_create_new?: boolean;
    };
    reply: SignInReply;
  }>('record with id'),
  'POST /users/send_otp/': endpoint<{
    body: Receiver & { use_case?: 'VERIFY_ALTERNATE_EMAIL' };
    /**
     * An address can be absent in three ways: no reply, no field, or null. reply?.email ?? null
     * reduces them to one.
     */
    reply: { phone?: string | null; email?: string | null } | Nothing;
  }>('record or nothing'),
  'POST /users/verify_otp/': endpoint<{
    body: SignInOrigin & Receiver & { otp: string };
    /** Nothing for a second address. */
    reply: SignInReply | Nothing;
  }>('record with id or nothing'),
  'GET /users/': endpoint<{ reply: UserRecord }>('record with id'),
  'PATCH /users/:id/': endpoint<{
    /**
     * Pick limits which fields of the record can change, and Partial lets a caller send just one
     * of them.
     */
    body: Partial<
      Pick<
        UserRecord,
        'first_name' | 'last_name' | 'phone_number' | 'timezone_name' | 'secondary_email'
      >
    > & { provider?: string };
    /**
     * The whole record comes back, not only the changed fields, so it can replace the copy at
     * hand.
     */
    reply: UserRecord;
  }>('record with id'),
  'POST /users/:id/save_leave_reason/': endpoint<{
    body: { reason: string; reason_categories?: unknown };
    reply: Nothing;
  }>('nothing'),
  'DELETE /users/:id/delete_user_data/': endpoint<{ body: NoFields; reply: Nothing }>('nothing'),
  'PATCH /users/update_experiment_buckets/': endpoint<{
    body: { experiment_buckets: unknown };
    reply: Nothing;
  }>('nothing'),
  'GET /users/historical_txns_status/': endpoint<{
    query?: { get_all_acc_data?: boolean };
    reply: HistoricalTxnsStatus;
  }>('record'),

  'GET /users/get_calendly_link/': endpoint<{
    query: { call_type: string };
    reply: { calendly_link: string };
  }>('record'),
  'GET /users/get_cpa_review_expenses_calendly_link/': endpoint<{
    reply: { calendly_link: string };
  }>('record'),
  'POST /users/send_slack_message/': endpoint<{
    body: { slack_channel: string; message: string };
    reply: Nothing;
  }>('nothing'),
  'POST /users/ask_ai/': endpoint<{
    body: {
      conversation_thread: { content: string; role: string }[];
      query_data: unknown;
      query_type: string;
    };
    /**
     * Only the new message comes back, so the caller has to add it to conversation_thread before
     * asking again.
     */
    reply: { new_ai_message: string };
  }>('record'),
  'POST /users/create_support_request/': endpoint<{
    body: { query: string; usecase: string; email?: string };
    reply: Nothing;
  }>('nothing'),
  'GET /users/reminder_habits/': endpoint<{ reply: { habits?: string[] } | Nothing }>(
    'record or nothing',
  ),
  'POST /users/add_new_habit/': endpoint<{ body: { habit: string }; reply: Nothing }>('nothing'),
  'GET /users/get_referral_link/': endpoint<{
    reply: { referral_link?: string; app_referral_link?: string };
  }>('record'),
  'POST /users/reached_possible_complete/': endpoint<{
    body: NoFields;
    /**
     * Test the count against undefined, not for truthiness, since 0 is a number like any other
     * here.
     */
    reply: { possible_complete_count?: number } | Nothing;
  }>('record or nothing'),

  /** `supported_templates`: the JSON text of the list of templates that the app can draw. */
  'GET /users/flow/dynamic_web_flow/': endpoint<{
    query: { supported_templates: string };
    reply: DynamicWebFlowDefinition | Nothing;
  }>('record or nothing'),
  /** The step after a review. */
  'GET /users/flow/post_possible_flow/': endpoint<{
    query: { app_year: number; version: number };
    /**
     * An empty object is a valid reply, so a caller needs a way on when no step is given.
     */
    reply: { flow_enum?: string; deeplink?: string; flow_readable_string?: string };
  }>('record'),
  'POST /users/flow/screen_visited/': endpoint<{ body: { screen_name: string }; reply: Nothing }>(
    'nothing',
  ),
  'GET /users/flow/get_screens_visited/': endpoint<{ reply: { screen_name: string }[] }>('list'),

  'POST /levels_completed/': endpoint<{
    body: { level: string; allow_duplicate: boolean };
    reply: Nothing;
  }>('nothing'),
  'GET /levels_completed/get_levels/': endpoint<{ reply: string[] }>('list'),
  'GET /onboarding_question/': endpoint<{ query?: object; reply: unknown }>('unknown'),

  'POST /device/': endpoint<{
    body: {
      device_id: string;
      notification_status: boolean;
      platform: string;
      appsflyer_id?: string;
    };
    reply: Nothing;
  }>('nothing'),
  'POST /app_log/': endpoint<{ body: { info_dump: unknown; log_type: string }; reply: Nothing }>(
    'nothing',
  ),
  'GET /app_version/get_app_version_data/': endpoint<{
    /**
     * Either platform may be missing. Versions are strings, and as text "10.0.0" sorts before
     * "9.0.0", so they have to be compared number by number.
     */
    reply: Partial<Record<'android' | 'ios', AppVersion>>;
  }>('record'),
  'POST /feedback/save_user_feedback/': endpoint<{
    /**
     * No field is required: stars without text and text without stars both compile.
     */
    body: {
      stars?: number;
      predefined_feedback?: unknown;
      custom_feedback?: string;
      feedback_category?: string;
    };
    reply: Nothing;
  }>('nothing'),
};
