/*
 * Describes the requests behind recommendations, action cards and widgets, and reminders. The two
 * kinds of reminder work differently: income reminders come as a list and are changed or deleted
 * by id, while the expense reminder is read and deleted without naming one. Most changes answer
 * nothing, so a caller must update its own copy or read again.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { ActionCardRecord } from '../records/actionCards';
import type { ActionWidgetRecord } from '../records/actionWidgets';
import type {
  LinkLaterRecommendationsData,
  RecommendationRecord,
  RecommendationsData,
} from '../records/recommendations';
import type { ExpenseReminderPayload, IncomeReminder } from '../records/reminders';

type AppYear = { app_year: number };

/** What the home screen offers: recommendations, actions and reminders. */
export const homeEndpoints = {
  'GET /recomm_engine/get_recommendations/': endpoint<{
    query: AppYear;
    reply: RecommendationsData;
  }>('record'),
  /** `expense_data`: the JSON text of a record. */
  'GET /recomm_engine/link_later/get_recommendations/': endpoint<{
    query: { expense_data: string };
    reply: LinkLaterRecommendationsData;
  }>('record'),
  'PATCH /recomm_engine/:id/update_user_preference/': endpoint<{
    body: {
      bucket?: RecommendationRecord['bucket'];
      mark_as_reviewed?: boolean;
      /**
       * Only false fits, so this request cannot set can_show back to true.
       */
      can_show?: false;
      remove_reason?: string;
    };
    reply: Nothing;
  }>('nothing'),

  'GET /action_center/action_cards/': endpoint<{ query: AppYear; reply: ActionCardRecord[] }>(
    'list',
  ),
  'GET /action_center/action_widgets/': endpoint<{
    /**
     * Several years go in one request. Object keys are text, so the widgets for 2024 are found
     * under "2024".
     */
    query: { years: number[] };
    /** By year; a year may be missing. */
    reply: Record<string, ActionWidgetRecord | undefined>;
  }>('record'),
  'POST /action_center/create_action_widget_log/': endpoint<{
    body: { year: number; widget_id: string; info: 'clicked' };
    reply: Nothing;
  }>('nothing'),

  'GET /earning_tracker/get_reminders/': endpoint<{ reply: { reminders: IncomeReminder[] } }>(
    'record',
  ),
  'POST /earning_tracker/create_reminder/': endpoint<{
    /**
     * The id and the status are not sent; the reply is the full reminder, and its shape makes sure
     * of the id that later changes need.
     */
    body: Omit<IncomeReminder, 'id' | 'status'>;
    reply: IncomeReminder;
  }>('record with id'),
  'PATCH /earning_tracker/update_reminder/': endpoint<{
    /**
     * Partial makes every field optional and the Pick makes id required again. The path has no
     * ":id", so the body alone tells which reminder is meant.
     */
    body: Partial<IncomeReminder> & Pick<IncomeReminder, 'id'>;
    reply: Nothing;
  }>('nothing'),
  'DELETE /earning_tracker/delete_reminder/': endpoint<{
    body: Pick<IncomeReminder, 'id'>;
    reply: Nothing;
  }>('nothing'),

  /** Without a habit there is no reminder. */
  'GET /reminder/get/': endpoint<{ reply: Partial<ExpenseReminderPayload> | Nothing }>(
    'record or nothing',
  ),
  'POST /reminder/': endpoint<{ body: ExpenseReminderPayload; reply: Nothing }>('nothing'),
  'DELETE /reminder/delete/': endpoint<{ reply: Nothing }>('nothing'),
};
