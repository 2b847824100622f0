import { PLAID_INSTITUTION_IDS } from '@/constants/categories';

export enum BOTTOM_SHEET_STACK_INDEX {
  SELECT_USERNAME_TYPE = 0,
  SELECT_ACCOUNT_GROUP_LINKED = 1,
  SELECT_ACCOUNT_GROUP_UNLINKED = 2,
}

export const DRAWER = 'connectaccnts_drawer';

const CREDENTIAL_COPY: Record<string, string | undefined> = {
  [PLAID_INSTITUTION_IDS.CHASE]: 'username',
  [PLAID_INSTITUTION_IDS.CHARLES_SCHWAB]: 'Login ID',
};

/** What the bank calls the name one signs in with. */
export const getCredentialCopy = (institutionId: string) =>
  CREDENTIAL_COPY[institutionId] ?? 'username';
