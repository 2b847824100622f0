/** Where people write when the app cannot help them. */
export const SUPPORT_MAILBOX: string =
  process.env.EXPO_PUBLIC_SUPPORT_MAILBOX || 'support@velmor.app';

/** Asks users for their statements and receives the replies. */
export const STATEMENTS_MAILBOX: string =
  process.env.EXPO_PUBLIC_STATEMENTS_MAILBOX || 'statements@velmor.app';

/** Answers requests about personal data. */
export const PRIVACY_MAILBOX: string =
  process.env.EXPO_PUBLIC_PRIVACY_MAILBOX || 'privacy@velmor.app';
