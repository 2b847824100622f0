/*
 * Builds the bank name and the description of an account.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';

export type CardTexts = { bankName: string; detail: string };

const SHORT_NAMES = ['Chase', 'PNC', 'Fidelity'];

export const getCardTexts = ({ plaid_institution, subtype }: LinkedAccount): CardTexts => {
  const { name } = plaid_institution;
  // Chase with the subtype checking gives "Chase Bank" and "Chase checking account".
  return {
    bankName: SHORT_NAMES.includes(name) ? `${name} Bank` : name,
    detail: subtype === 'paypal' ? `${name} account` : `${name} ${subtype} account`,
  };
};
