/*
 * Reports errors and messages to crash reporting, each with a fresh scope, so tags and extras of
 * one report do not carry over to the next.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import {
  captureException,
  captureMessage,
  Scope,
  startTransaction,
  type Transaction,
} from '@/platform/crashReporting';

type Extras = Record<string, unknown>;

export const captureSentryException = (error: unknown, errorName: string, extras?: Extras) => {
  const scope = new Scope();
  scope.setTag('errorName', errorName);
  scope.setLevel('error');
  // `errorObj` comes last, so an extra of the same name from the caller cannot replace the text
  // made for logging.
  scope.setExtras({ ...extras, errorObj: getNonSensitiveErrStringForLogging(error) });
  captureException(error, scope);
};

export const captureSentryEvent = (
  message: string,
  extras: Extras = { moreInfo: 'no info passed' },
) => {
  const scope = new Scope();
  scope.setExtras(extras);
  captureMessage(message, scope);
};

/** Bound to the current scope until the caller finishes it. */
export const startSentryTransaction = (name: string): Transaction => startTransaction(name);
