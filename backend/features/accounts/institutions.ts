import type { LinkedInstitution } from '../../../src/contract/records/linkedAccount';

export const DEMO_BANK: LinkedInstitution = {
  institution_id: 'inst_vm_dummy_id',
  name: 'Velmor Demo Bank',
};

/** Known users have the same from a login that can be renewed, as at every real bank. */
export const KNOWN_USERS_BANK: LinkedInstitution = { ...DEMO_BANK, institution_id: 'ins_velmor' };

/** The bank that is linked by the other link service. */
export const FINICITY_BANK: LinkedInstitution = { institution_id: 'ins_9', name: 'Capital One' };

/** Its accounts hold too few expenses for an analysis. */
export const FEW_EXPENSES_BANK = 'ins_test_few';

interface Bank extends LinkedInstitution {
  customization: string;
  /** Test banks that always refuse a new link in the same way. */
  refusal?: LinkRefusal;
}

export type LinkRefusal =
  'ALL_ACCOUNTS_ALREADY_LINKED' | 'INTERESTED_ACCOUNTS_DONT_EXIST' | 'FOUND_EXPIRED_PLAID_ITEM';

const bank = (
  institution_id: string,
  name: string,
  customization: string,
  refusal?: LinkRefusal,
): Bank => ({ institution_id, name, customization, refusal });

export const BANKS: Bank[] = [
  bank('ins_56', 'Chase', 'chase'),
  bank('ins_127989', 'Bank of America', 'bank_of_america'),
  bank('ins_4', 'Wells Fargo', 'wells_fargo'),
  bank('ins_9', 'Capital One', 'capital_one'),
  bank('ins_5', 'Citibank', 'citibank'),
  bank('ins_10', 'American Express', 'american_express'),
  bank('ins_11', 'Charles Schwab', 'charles_schwab'),
  bank('ins_13', 'PNC', 'pnc'),
  bank('ins_14', 'TD Bank', 'td_bank'),
  bank('ins_25', 'Ally Bank', 'ally'),
  bank('ins_33', 'Discover', 'discover'),
  bank('ins_21', 'Huntington Bank', 'huntington'),
  bank('ins_20', 'Citizens Bank', 'citizens'),
  bank(FEW_EXPENSES_BANK, 'Test: few expenses', 'test_few'),
  bank('ins_test_linked', 'Test: already linked', 'test_linked', 'ALL_ACCOUNTS_ALREADY_LINKED'),
  bank('ins_test_none', 'Test: no accounts', 'test_none', 'INTERESTED_ACCOUNTS_DONT_EXIST'),
  bank('ins_test_expired', 'Test: expired login', 'test_expired', 'FOUND_EXPIRED_PLAID_ITEM'),
];
