type Sources = { [directive: string]: string };

const GOOGLE: Sources = {
  'script-src': 'https://accounts.google.com/gsi/client',
  'style-src': 'https://accounts.google.com/gsi/style',
  'frame-src': 'https://accounts.google.com/gsi/',
  'connect-src': 'https://accounts.google.com/gsi/',
};

const plaid = (environment: string): Sources => ({
  'script-src': 'https://cdn.plaid.com/link/v2/stable/link-initialize.js',
  'frame-src': 'https://cdn.plaid.com/',
  'connect-src': `https://${environment}.plaid.com/`,
});

/** What those services need in the page that the app was built with an account for. */
export const serviceSources = (): Sources[] => {
  const { EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB: google, EXPO_PUBLIC_PLAIDLINK_ENV: plaidEnvironment } =
    process.env;
  return [...(google ? [GOOGLE] : []), ...(plaidEnvironment ? [plaid(plaidEnvironment)] : [])];
};
