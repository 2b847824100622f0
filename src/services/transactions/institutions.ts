/*
 * Fetches either linked accounts or uploaded statements, puts them in the store and returns them
 * as well. Account lists are folded into maps keyed by institution id, one for sync status and one
 * for pop-ups. The helpers for names, counts and account ids read such a map, so it has to be
 * built first. Statements are merely ordered by status.
 */
import { getDisplayableProfession } from '@/constants/helpers/texts';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { UploadedStatement } from '@/contract/records/statements';
import { setPlaidAccountInfoWithoutPopUpFlag } from '@/services/actions/accounts';
import { setStatements } from '@/services/actions/statements';
import { captureSentryException } from '@/services/analytics/sinks';
import { getConnectedAccountInfo } from '@/services/api/accounts';
import { getAllStatements } from '@/services/api/statements';
import { dispatch } from '@/store/storeRef';

type InstitutionStatus = { name: string; is_processed: boolean; logo?: string | null };
export type InstitutionStatusMap = Map<string, InstitutionStatus>;
export type PopUpInstitutionMap = Map<string, { accountIds: number[]; name: string }>;

export const dispatchPlaidAccountInfoWithoutPopUpFlag = (accounts: LinkedAccount[]) => {
  dispatch(setPlaidAccountInfoWithoutPopUpFlag(accounts));
};

/**
 * Reports a failed load under the given name and throws it again, so the caller still has to
 * handle it. Nothing is dispatched then, and the store keeps what it had.
 */
const reported = async <T>(errorName: string, load: () => Promise<{ data: T }>): Promise<T> => {
  try {
    return (await load()).data;
  } catch (error) {
    captureSentryException(error, errorName);
    throw error;
  }
};

/** Loads whichever of the two the user's transactions come from. */
export const getPlaidAccountsOrUploadStatementsInfo = async (
  hasOnlyUploadedStatements: boolean,
): Promise<{ plaidAccounts: LinkedAccount[]; statements: UploadedStatement[] }> => {
  if (hasOnlyUploadedStatements) {
    const statements = await reported<UploadedStatement[]>(
      'FailedToFetchStatementInfo',
      getAllStatements,
    );
    dispatch(setStatements(statements));
    return { plaidAccounts: [], statements };
  }
  const plaidAccounts = await reported<LinkedAccount[]>('FailedToFetchConnectedAccountInfo', () =>
    getConnectedAccountInfo({ fetch_bank_logo: true }),
  );
  dispatchPlaidAccountInfoWithoutPopUpFlag(plaidAccounts);
  return { plaidAccounts, statements: [] };
};

/**
 * Synced accounts come first, those with no value next, those still syncing last; the status map
 * relies on this order.
 */
const rankOfSync = ({ historical_txns_synced }: LinkedAccount) => {
  if (historical_txns_synced === true) return 0;
  return historical_txns_synced === false ? 2 : 1;
};

/** An institution counts as processed when all its accounts do that are still to be reviewed. */
export const getPlaidInstitutionStatusMap = (
  accounts: readonly LinkedAccount[],
): InstitutionStatusMap => {
  const institutions: InstitutionStatusMap = new Map();
  // Sorts a copy, as sort would otherwise reorder the caller's array.
  for (const account of [...accounts].sort((one, other) => rankOfSync(one) - rankOfSync(other))) {
    // An institution whose accounts are all onboarded gets no entry at all.
    if (account.is_user_onboarding_complete === true) continue;
    const { institution_id, name, logo_base64_encoded: logo } = account.plaid_institution;
    const is_processed = account.historical_txns_synced;
    // The least finished account wins, because it comes last and overwrites. Accounts of one bank
    // with true, null and false end as false; with true and true the first one's entry stays.
    if (!institutions.has(institution_id) || is_processed !== true)
      institutions.set(institution_id, { name, is_processed, logo });
  }
  return institutions;
};

/**
 * Looks at onboarded accounts too, so it can be true while the status map names no bank in
 * process.
 */
export const checkIfAnyInstitutionInProcess = (accounts: readonly LinkedAccount[]): boolean =>
  accounts.some(({ historical_txns_synced }) => historical_txns_synced === false);

/**
 * Compares with false strictly: an institution without a sync value is not listed, though it does
 * not count as processed either.
 */
export const getProcessingBankNames = (institutions: InstitutionStatusMap): string[] =>
  [...institutions.values()]
    .filter(({ is_processed }) => is_processed === false)
    .map(({ name }) => name);

export const getDisplayableProcessingBankNames = (institutions: InstitutionStatusMap): string =>
  getDisplayableProfession(getProcessingBankNames(institutions));

export const getProcessingBanksCount = (institutions: InstitutionStatusMap): number =>
  getProcessingBankNames(institutions).length;

export const getPlaidInstitutionsForPopUp = (
  accounts: readonly LinkedAccount[],
): PopUpInstitutionMap => {
  const institutions: PopUpInstitutionMap = new Map();
  for (const { id, should_show_popup, plaid_institution } of accounts) {
    if (!should_show_popup) continue;
    const { institution_id, name } = plaid_institution;
    const known = institutions.get(institution_id);
    // The name stays that of the institution's first account; later ones add just their id.
    if (known) known.accountIds.push(id);
    else institutions.set(institution_id, { accountIds: [id], name });
  }
  return institutions;
};

export const getProcessingAccountIds = (institutions: PopUpInstitutionMap): number[] =>
  [...institutions.values()].flatMap(({ accountIds }) => accountIds);

export const getDisplayableProcessingBankNamesForPopUp = (
  institutions: PopUpInstitutionMap,
): string => getDisplayableProfession([...institutions.values()].map(({ name }) => name));

const STATUS_ORDER: string[] = ['PARSED', 'ERROR', 'SUBMITTED'];

/**
 * A status not in the list ranks 3, behind SUBMITTED; the bare indexOf would give -1 and put it
 * first.
 */
const rankOfStatus = ({ status }: UploadedStatement) =>
  STATUS_ORDER.includes(status) ? STATUS_ORDER.indexOf(status) : STATUS_ORDER.length;

/**
 * The sort is stable, so statements of equal status keep the order they came in.
 */
export const getUploadedStatementsStatus = (statements: readonly UploadedStatement[] = []) =>
  [...statements]
    .sort((one, other) => rankOfStatus(one) - rankOfStatus(other))
    .map(({ name, status }) => ({ name, status }));
