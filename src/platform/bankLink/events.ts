import type { BankLinkEvent } from './types';

const listeners = new Set<(event: BankLinkEvent) => void>();

export const subscribeToBankLinkEvents = (listener: (event: BankLinkEvent) => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const tellBankLinkEvent = (event: BankLinkEvent) => {
  for (const listener of listeners) listener(event);
};

/** What reports may hold: no digits of account numbers, and nothing twice. */
const REPORTED: readonly string[] = [
  'errorCode',
  'errorMessage',
  'errorType',
  'exitStatus',
  'institutionId',
  'institutionName',
  'institutionSearchQuery',
  'linkSessionId',
  'mfaType',
  'requestId',
  'timestamp',
  'viewName',
];

const camelCase = (name: string) => name.replace(/_(.)/g, (_, letter) => letter.toUpperCase());

/** The aggregator names these differently on phones and in browsers, and sends empty ones along. */
export const eventMetadata = (given: object): BankLinkEvent['metadata'] =>
  Object.fromEntries(
    Object.entries(given)
      .map(([name, value]) => [camelCase(name), value] as const)
      .filter(([name, value]) => value && REPORTED.includes(name)),
  );
