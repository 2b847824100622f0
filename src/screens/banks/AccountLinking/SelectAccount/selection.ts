/*
 * Holds the rules of the selection step as functions without side effects: the texts, the next
 * step and the data to log. Their inputs differ: getTexts and getSelectionReport expect all
 * accounts found, while getNextStep expects only those that onlySelected has left.
 */
import { pluralizeWord } from '@/constants/helpers/texts';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { isMortgage } from '../saveAccounts';

export type Choice = { newAccounts: PendingAccount[]; unlinkedAccounts: PendingAccount[] };

const LINK_ALL = 'Link all your accounts to find every deduction';

export const getTexts = ({ newAccounts, unlinkedAccounts }: Choice, forMortgages: boolean) => {
  const hasNew = newAccounts.length > 0;
  const hasUnlinked = unlinkedAccounts.length > 0;
  const bottomTexts = hasNew
    ? 'Link them to find all deductions. All other accounts are linked.'
    : 'Relink the unlinked accounts to find all deductions. All others are linked.';
  const bottomText = hasUnlinked ? bottomTexts : undefined;
  if (forMortgages) {
    return { heading: 'Mortgage accounts to link', primaryButtonTitle: 'Continue', bottomText };
  }
  // Goes by what was found, not by what is ticked: 0 new and 2 unlinked accounts give "Relink
  // accounts", 1 new and 2 unlinked give "Next".
  return {
    heading: hasUnlinked ? LINK_ALL : 'Select accounts to link',
    primaryButtonTitle: hasUnlinked && !hasNew ? 'Relink accounts' : 'Next',
    bottomText,
  };
};

export const getUnlinkedHeading = (count: number) =>
  `${count} unlinked ${pluralizeWord({ singularWord: 'account', pluralWord: 'accounts', count })}`;

export const onlySelected = (accounts: PendingAccount[]) =>
  accounts.filter(({ isSelected }) => isSelected);

/** Mortgages need no question about their use, and unlinked accounts have answered it before. */
export const getNextStep = (selected: Choice, forMortgages: boolean) => {
  const { newAccounts, unlinkedAccounts } = selected;
  // The length check is needed because every is true for an empty list, which would send a choice
  // of unlinked accounts alone this way. One new mortgage goes here, but a mortgage with a new
  // checking account goes to 'useTypes'.
  if (forMortgages || (newAccounts.length > 0 && newAccounts.every(isMortgage))) return 'mortgages';
  return newAccounts.length === 0 && unlinkedAccounts.length > 0 ? 'relink' : 'useTypes';
};

/**
 * A missing isSelected counts as not ticked, so an account lands in exactly one of the two lists.
 */
const subtypes = (accounts: PendingAccount[], isChosen: boolean) =>
  accounts
    .filter(({ isSelected }) => Boolean(isSelected) === isChosen)
    .map(({ subtype }) => subtype);

export const getSelectionReport = ({ newAccounts, unlinkedAccounts }: Choice) => ({
  new_accounts_selected: subtypes(newAccounts, true),
  new_accounts_unselected: subtypes(newAccounts, false),
  unlinked_accounts_selected: subtypes(unlinkedAccounts, true),
  unlinked_accounts_unselected: subtypes(unlinkedAccounts, false),
});
