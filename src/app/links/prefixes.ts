export const BASIC_SUPPORTED_NAVIGATION_PREFIX = 'velmor://';

// Each is read by its full name, since the bundler writes the settings into the code.
const hosts = {
  email: process.env.EXPO_PUBLIC_EMAIL_LINK_HOST,
  tracking: process.env.EXPO_PUBLIC_TRACKING_LINK_HOST,
  attribution: process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_HOST,
  secondAttribution: process.env.EXPO_PUBLIC_SECOND_ATTRIBUTION_LINK_HOST,
  testAttribution: process.env.EXPO_PUBLIC_TEST_ATTRIBUTION_LINK_HOST,
  webApp: process.env.EXPO_PUBLIC_WEB_APP_LINK_HOST,
};

export const createPrefixes = (given: Partial<typeof hosts>): readonly string[] => {
  // A prefix without a host would take in every page of the web.
  const https = (host: string | undefined, path = '') => (host ? [`https://${host}${path}`] : []);
  return [
    BASIC_SUPPORTED_NAVIGATION_PREFIX,
    ...https(given.email, '/email/open'),
    ...https(given.tracking),
    ...https(given.attribution),
    ...https(given.secondAttribution),
    ...https(given.testAttribution),
    ...https(given.webApp),
  ];
};

export const SUPPORTED_NAVIGATION_PREFIX = createPrefixes(hosts);

const endsPart = (rest: string) => rest === '' || /^[/?#]/.test(rest);

/** The part of a link that names a screen, without a slash in front; nothing for foreign links. */
export const pathOfLink = (
  url: string,
  prefixes: readonly string[] = SUPPORTED_NAVIGATION_PREFIX,
): string | undefined => {
  const prefix = prefixes.find(
    (known) =>
      url.startsWith(known) && (known.endsWith('://') || endsPart(url.slice(known.length))),
  );
  return prefix === undefined ? undefined : url.slice(prefix.length).replace(/^\/+/, '');
};

/** Scheme and host. The parser of browsers gives none for a scheme of one's own. */
const originOf = (url: string) => /^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i.exec(url)?.[0];

/** Whether the link belongs to the app, whatever its path. */
export const isOwnLink = (
  url: string,
  prefixes: readonly string[] = SUPPORTED_NAVIGATION_PREFIX,
): boolean => {
  if (url.startsWith(BASIC_SUPPORTED_NAVIGATION_PREFIX)) return true;
  const origin = originOf(url);
  return prefixes.some((prefix) => originOf(prefix) === origin && origin !== undefined);
};
