/*
 * Reads, creates, changes and deletes reminders under two separate groups of paths, one for income
 * and one for the rest.
 */
import type { Body } from '@/contract/endpoints';
import type { ExpenseReminderPayload } from '@/contract/records/reminders';

import { apiDelete, apiGet, apiPatch, apiPost, ofForm } from './http';

export const getIncomeReminders = () => apiGet('/earning_tracker/get_reminders/');

/**
 * Pass the same `formId` when sending the same form again, so that both requests carry one id.
 * Without it each call gets a new one.
 */
export const createIncomeReminder = (
  reminder: Body<'POST /earning_tracker/create_reminder/'>,
  formId?: string,
) => apiPost('/earning_tracker/create_reminder/', reminder, false, ofForm(formId));

export const updateIncomeReminder = (change: Body<'PATCH /earning_tracker/update_reminder/'>) =>
  apiPatch('/earning_tracker/update_reminder/', change);

export const deleteIncomeReminder = (reminder: Body<'DELETE /earning_tracker/delete_reminder/'>) =>
  apiDelete('/earning_tracker/delete_reminder/', reminder);

export const getReminder = () => apiGet('/reminder/get/');

export const postReminder = (reminder: ExpenseReminderPayload) => apiPost('/reminder/', reminder);

export const deleteReminder = () => apiDelete('/reminder/delete/');
