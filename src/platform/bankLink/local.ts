/*
 * Holds at most one waiting link request in module state and passes it to whoever subscribes, so
 * that a sheet drawn elsewhere can answer it. Opening stores the request; finishing or exiting
 * empties the state and then calls back the asker. Dismissing empties it without calling back.
 */
import { record } from '../recorder';
import { tellBankLinkEvent } from './events';
import type { BankLinkExit, BankLinkRequest, BankLinkSheet, BankLinkSuccess } from './types';

/**
 * Stands for the aggregator's own sheet. A request waits here until the local sheet, which listens
 * through `subscribeToBankLinkRequest`, lets the person finish, close or fail it.
 */
let current: BankLinkRequest | null = null;
const requestListeners = new Set<(request: BankLinkRequest | null) => void>();

const change = (request: BankLinkRequest | null) => {
  current = request;
  for (const listener of requestListeners) listener(request);
};

export const localSheet: BankLinkSheet = {
  open: (request) => {
    record('bankLink', 'open');
    change(request);
    emitBankLinkEvent('OPEN');
  },
  dismiss: () => change(null),
};

export const subscribeToBankLinkRequest = (listener: (request: BankLinkRequest | null) => void) => {
  requestListeners.add(listener);
  // Told at once, so a sheet that mounts after `open` still gets the waiting request, or null.
  listener(current);
  return () => void requestListeners.delete(listener);
};

export const emitBankLinkEvent = (eventName: string, metadata: Record<string, string> = {}) => {
  record('bankLink', eventName, metadata);
  tellBankLinkEvent({ eventName, metadata });
};

export const finishBankLink = (success: BankLinkSuccess) => {
  // Kept before `change(null)` empties `current`. Calling back last also means that a new link
  // opened from inside the callback isn't wiped out.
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
