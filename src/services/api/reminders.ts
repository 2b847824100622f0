import { apiDelete, apiGet, apiPatch, apiPost } from './http';

export const getIncomeReminders = () => apiGet('/earning_tracker/get_reminders/', {});

export const createIncomeReminder = (reminder: object) =>
  apiPost('/earning_tracker/create_reminder/', reminder);

export const updateIncomeReminder = (reminder: object) =>
  apiPatch('/earning_tracker/update_reminder/', reminder);

export const deleteIncomeReminder = (reminder: object) =>
  apiDelete('/earning_tracker/delete_reminder/', reminder);

export const getReminder = () => apiGet('/reminder/get/');

export const postReminder = (reminder: object) => apiPost('/reminder/', reminder);

export const deleteReminder = () => apiDelete('/reminder/delete/');
