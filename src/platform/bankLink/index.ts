import { record } from '../recorder';
import type { BankLinkEvent, BankLinkExit, BankLinkRequest, BankLinkSuccess } from './types';

export type * from './types';

/**
 * Stands for the aggregator's own sheet. A request waits here until the local sheet, which listens
 * through `subscribeToBankLinkRequest`, lets the person finish, close or fail it.
 */
let current: BankLinkRequest | null = null;
const requestListeners = new Set<(request: BankLinkRequest | null) => void>();
const eventListeners = new Set<(event: BankLinkEvent) => void>();

const change = (request: BankLinkRequest | null) => {
  current = request;
  for (const listener of requestListeners) listener(request);
};

export const openBankLink = (request: BankLinkRequest) => {
  record('bankLink', 'open');
  change(request);
  emitBankLinkEvent('OPEN');
};

export const dismissBankLink = () => change(null);

export const subscribeToBankLinkEvents = (listener: (event: BankLinkEvent) => void) => {
  eventListeners.add(listener);
  return () => void eventListeners.delete(listener);
};

export const subscribeToBankLinkRequest = (listener: (request: BankLinkRequest | null) => void) => {
  requestListeners.add(listener);
  listener(current);
  return () => void requestListeners.delete(listener);
};

export const emitBankLinkEvent = (eventName: string, metadata: Record<string, string> = {}) => {
  record('bankLink', eventName, metadata);
  for (const listener of eventListeners) listener({ eventName, metadata });
};

export const finishBankLink = (success: BankLinkSuccess) => {
  const request = current;
  emitBankLinkEvent('HANDOFF');
  change(null);
  request?.onSuccess(success);
};

export const exitBankLink = (exit: BankLinkExit) => {
  const request = current;
  emitBankLinkEvent('EXIT');
  change(null);
  request?.onExit(exit);
};
