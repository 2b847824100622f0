/*
 * Keeps the state of a tax extension for each user and year: none, then `REQUEST`, then `FILED`
 * once a delayed event arrives. Readers go through `extensionOf`, which also looks at the return
 * itself, while `isExtended` accepts the user's own answer as well.
 */
import type { TaxFilingStatusData } from '../../src/contract/records/taxFiling';
import type { Backend } from '../backend';
import { happening } from '../time';
import { hasOwnReturn } from './filing';
import { FILED_EXTENSION } from './taxQuestions';
import type { User } from './types';
import { userState } from './userState';

type ExtensionStatus = TaxFilingStatusData['tax_extension_data']['status'];

const extensionsOf = userState((): { taxExtensions: Record<string, ExtensionStatus> } => ({
  taxExtensions: {},
}));

export const extensionOf = (user: User, year: number): ExtensionStatus => {
  // A return filed by the accountants turns a pending request into `FILED` at once, but a year
  // without a request stays null.
  const status = extensionsOf(user).taxExtensions[year] ?? null;
  return status && hasOwnReturn(user, year) ? 'FILED' : status;
};

/** Whether a return may wait until October, whoever has asked for the extension. */
export const isExtended = (user: User, year: number) =>
  extensionOf(user, year) === 'FILED' || user.taxAnswers[year]?.[FILED_EXTENSION] === 'Yes';

const EXTENDING = 30_000;

const extensionFiled = happening<{ year: number }>('extensionFiled', (_, user, { year }) => {
  extensionsOf(user).taxExtensions[year] = 'FILED';
});

/** The accountants ask the IRS for more time; once is enough. */
export const requestExtension = (backend: Backend, user: User, year: number) => {
  const { taxExtensions } = extensionsOf(user);
  // Both states are truthy, so asking again neither sets `FILED` back to `REQUEST` nor schedules a
  // second event.
  if (taxExtensions[year]) return;
  taxExtensions[year] = 'REQUEST';
  extensionFiled.later(backend, user, EXTENDING, { year });
};
