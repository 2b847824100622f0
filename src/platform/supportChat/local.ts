/*
 * Stands in for the chat service by handing each call to the recorder, except the question of
 * ownership, which it answers from the data's `source`.
 */
import { record } from '../recorder';
import type { SupportChat } from './types';

export const localChat: SupportChat = {
  // Taking `appId` and `appKey` out of the rest keeps both out of the record.
  start: ({ appId, appKey, ...options }) => record('supportChat', 'start', options),
  setUser: (user) => record('supportChat', 'setUser', user),
  resetUser: () => record('supportChat', 'resetUser'),
  open: (view) => record('supportChat', 'open', view),
  setPushToken: (token) => record('supportChat', 'setPushToken', { length: token.length }),
  isOwnNotification: async (data) => data.source === 'supportChat',
  handleNotification: (data) => record('supportChat', 'notification', data),
};
