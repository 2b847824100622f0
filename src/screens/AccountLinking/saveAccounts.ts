/*
 * Turns the pending accounts the user chose into linked ones. The request goes out first, and the
 * store changes only once it has been answered.
 */
import { ACCOUNT_SUBTYPE, CARD_USE } from '@/constants/categories';
import { addPlaidAccountInfo } from '@/services/actions/accounts';
import { addMultiplePlaidAccounts } from '@/services/api/accounts';
import type { Thunk } from '@/store/storeRef';
import type { LinkedAccount } from '@/store/types/linkedAccount';
import type { PendingAccount } from '@/store/types/pendingAccounts';
import { clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle } from './pending';

export const isMortgage = ({ subtype }: Pick<PendingAccount, 'subtype'>) =>
  subtype === ACCOUNT_SUBTYPE.MORTGAGE;

export const asPersonal = (account: PendingAccount): PendingAccount => ({
  ...account,
  card_usage_type: CARD_USE.PERSONAL_ONLY,
});

/**
 * Keeps isSelected out of the request, and sends a mortgage as personal-only whatever card use was
 * picked for it.
 */
const toSaved = ({ isSelected, ...account }: PendingAccount) =>
  isMortgage(account) ? asPersonal(account) : account;

/** Links the chosen accounts for good. Without an answer everything stays as the user left it. */
export const saveChosenAccounts =
  (accounts: PendingAccount[]): Thunk<Promise<LinkedAccount[] | undefined>> =>
  async (dispatch) => {
    let saved: LinkedAccount[];
    try {
      const { data } = await addMultiplePlaidAccounts(accounts.map(toSaved));
      saved = data.accounts;
    } catch {
      // Failure is told by undefined instead of a throw, so callers must check for it; an empty
      // list still counts as success.
      return undefined;
    }
    dispatch(clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle());
    dispatch(addPlaidAccountInfo(saved));
    return saved;
  };
