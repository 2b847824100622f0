/*
 * Lists the errors the local window can end with, each a code, a type and a message. ErrorsPage
 * offers them for choice, and LocalBankSheet reports the chosen one and exits with it.
 */
import { PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE } from '@/constants/categories';

export type LinkError = { errorCode: string; errorType: string; errorMessage: string };

/**
 * Takes the type before the code, the reverse of the field order in LinkError.
 */
const error = (errorType: string, errorCode: string, errorMessage: string): LinkError => ({
  errorCode,
  errorType,
  errorMessage,
});

/**
 * Has a name of its own because LocalBankSheet also uses it when a token cannot be read, besides
 * its place in the list.
 */
export const INVALID_LINK_TOKEN = error(
  'INVALID_INPUT',
  'INVALID_LINK_TOKEN',
  'The link has expired',
);

/** The ways in which a bank or the aggregator can refuse a login. */
export const LINK_ERRORS: LinkError[] = [
  error('ITEM_ERROR', 'INVALID_CREDENTIALS', 'Wrong user name or password'),
  error('ITEM_ERROR', 'INVALID_MFA', 'Wrong verification code'),
  error('ITEM_ERROR', 'ITEM_LOCKED', 'The account is locked'),
  error('ITEM_ERROR', 'USER_SETUP_REQUIRED', 'The account is not set up yet'),
  error('ITEM_ERROR', 'NO_ACCOUNTS', 'There are no accounts'),
  error('ITEM_ERROR', 'MFA_NOT_SUPPORTED', 'This kind of verification is not supported'),
  error('ITEM_ERROR', 'ITEM_NOT_SUPPORTED', 'These accounts are not supported'),
  error('INSTITUTION_ERROR', 'INSTITUTION_NOT_RESPONDING', 'The bank does not answer'),
  error('INSTITUTION_ERROR', 'INSTITUTION_NO_LONGER_SUPPORTED', 'The bank is not supported now'),
  error('RATE_LIMIT_EXCEEDED', 'RATE_LIMIT', 'Too many attempts'),
  error('API_ERROR', 'INTERNAL_SERVER_ERROR', 'Something went wrong'),
  INVALID_LINK_TOKEN,
  error('', PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE, 'The app was opened through a link'),
];
