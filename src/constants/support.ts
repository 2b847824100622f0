/** Where people write when the app cannot help them. */
export const SUPPORT_MAILBOX: string =
  process.env.EXPO_PUBLIC_SUPPORT_MAILBOX || 'support@velmor.app';
