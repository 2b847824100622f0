/*
 * Narrows linked accounts down to the banks that are in trouble and finds the latest date on which
 * that trouble should end. Missing lists and accounts without a bank count as no trouble.
 */
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import type { LinkedAccount } from '@/contract/records/linkedAccount';

export type ProblematicBank = {
  institution_id: string;
  name: string;
  logo_base64_encoded?: string | null;
  /** When the trouble is expected to end. */
  date_of_resolution: string | null;
};

type Accounts = readonly LinkedAccount[] | null | undefined;

export const checkIfAnyInstitutionIsProblematic = (accounts: Accounts): boolean =>
  !!accounts?.some((account) => account?.plaid_institution?.is_problematic === true);

/** One entry a bank, however many of its accounts are linked. */
export const getUniqueProblematicBanks = (accounts: Accounts): ProblematicBank[] => {
  const banks = new Map<string, ProblematicBank>();
  for (const account of accounts ?? []) {
    const bank = account?.plaid_institution;
    // The first account of a bank decides: with 5 March on it and 9 March on a second one, 5 March
    // stays. The map keeps the order of the accounts.
    if (bank?.is_problematic !== true || banks.has(bank.institution_id)) continue;
    const { institution_id, name, logo_base64_encoded, date_of_resolution } = bank;
    banks.set(institution_id, {
      institution_id,
      name,
      logo_base64_encoded,
      date_of_resolution: date_of_resolution ?? null,
    });
  }
  return [...banks.values()];
};

export const getFarthestResolutionDate = (banks: readonly ProblematicBank[]): Date | null => {
  let farthest: Date | null = null;
  for (const { date_of_resolution } of banks) {
    // A bank without a date is passed over, so null means that no bank has one.
    if (!date_of_resolution) continue;
    const date = getDateFromYYYYMMDD(date_of_resolution);
    if (!farthest || date > farthest) farthest = date;
  }
  return farthest;
};
