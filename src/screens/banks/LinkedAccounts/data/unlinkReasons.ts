/**
 * Holds the fixed reasons for unlinking and the open one.
 */
export const UNLINK_REASON_OPTION = [
  'Lost access to account',
  'Don’t use the account anymore',
  'Use this account only for personal expenses',
];

export const OTHER_REASON = 'Other';
