/**
 * Builds the App Store address without its scheme; an unset or empty variable leaves the usual
 * host.
 */
const host = process.env.EXPO_PUBLIC_IOS_STORE_HOST || 'apps.apple.com';

export const IOS_STORE = `${host}/us/app/apple-store`;
