import type { BankLinkAccount } from '@/platform/bankLink';

export type Bank = { id: string; name: string; logo?: string | null };

/** What a link token of the local backend asks for. */
export type LinkPurpose = {
  bank?: Bank;
  /** An update of a known login; its accounts come back with the ids the app knows. */
  isRelink: boolean;
  wantsMortgages: boolean;
  /** Which of the person's logins at the bank, counted from 0. */
  login: number;
  knownAccounts: BankLinkAccount[];
};

const PREFIX = 'link-local-';

type Request = {
  item_id?: number;
  account_selection_enabled?: boolean;
  products?: string[];
  login?: number;
  institution?: { institution_id: string; name: string };
  accounts?: Omit<BankLinkAccount, 'type'>[];
};

const readRequest = (token: string): Request | undefined => {
  if (!token.startsWith(PREFIX)) return undefined;
  try {
    return JSON.parse(decodeURIComponent(token.slice(PREFIX.length)));
  } catch {
    return undefined;
  }
};

const typeOf = (subtype: string) => {
  if (subtype === 'mortgage') return 'loan';
  return subtype === 'credit card' ? 'credit' : 'depository';
};

/** Nothing when the token is none of the local backend's. */
export const purposeOf = (token: string): LinkPurpose | undefined => {
  const request = readRequest(token);
  if (!request) return undefined;
  const { institution, accounts = [], item_id, account_selection_enabled, products } = request;
  return {
    bank: institution && { id: institution.institution_id, name: institution.name },
    isRelink: item_id !== undefined && !account_selection_enabled,
    wantsMortgages: products?.includes('liabilities') === true,
    login: request.login ?? 0,
    knownAccounts: accounts.map((account) => ({ ...account, type: typeOf(account.subtype) })),
  };
};

const OFFER = [
  { name: 'Everyday Checking', subtype: 'checking' },
  { name: 'Business Card', subtype: 'credit card' },
  { name: 'Travel Card', subtype: 'credit card' },
];
const MORTGAGE = [{ name: 'Home Mortgage', subtype: 'mortgage' }];

/** Every login has accounts with numbers of its own, the same at each visit. */
const lastDigits = (bankId: string, position: number) => {
  const seed = [...bankId].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), position * 977);
  return String(1000 + (seed % 9000));
};

export const accountsAt = (bank: Bank, purpose: LinkPurpose): BankLinkAccount[] => {
  if (purpose.isRelink) return purpose.knownAccounts;
  const offered = (purpose.wantsMortgages ? MORTGAGE : OFFER).map(({ name, subtype }, index) => {
    const mask = lastDigits(`${bank.id}-${subtype}`, index + purpose.login * OFFER.length);
    return { id: `${bank.id}-${mask}`, name, mask, subtype, type: typeOf(subtype) };
  });
  const known = new Set(purpose.knownAccounts.map(({ mask }) => mask));
  return [...purpose.knownAccounts, ...offered.filter(({ mask }) => !known.has(mask))];
};
