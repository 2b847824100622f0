/** Where the scripts and windows of services come from that the app was built with an account for. */
export const serviceSources = (): string[] => [
  ...(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB ? ['https://accounts.google.com/gsi/'] : []),
  ...(process.env.EXPO_PUBLIC_PLAIDLINK_ENV
    ? ['https://cdn.plaid.com/', `https://${process.env.EXPO_PUBLIC_PLAIDLINK_ENV}.plaid.com/`]
    : []),
];
