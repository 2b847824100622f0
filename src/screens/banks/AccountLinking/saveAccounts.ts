import { ACCOUNT_SUBTYPE, CARD_USE } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { addPlaidAccountInfo } from '@/services/actions/accounts';
import { isAnswerLost } from '@/services/api/lostConnection';
import { notify, notifyError } from '@/services/notices';
import type { Thunk } from '@/store/storeRef';
import { linkAccounts } from './linkAccounts';
import {
  clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle,
  setPendingAccountsSaving,
} from './pending';

export const isMortgage = ({ subtype }: Pick<PendingAccount, 'subtype'>) =>
  subtype === ACCOUNT_SUBTYPE.MORTGAGE;

export const asPersonal = (account: PendingAccount): PendingAccount => ({
  ...account,
  card_usage_type: CARD_USE.PERSONAL_ONLY,
});

const toSaved = ({ isSelected, ...account }: PendingAccount) =>
  isMortgage(account) ? asPersonal(account) : account;

/** For who has left before the answer came. */
export const notifyLinked = () => notify({ message: 'Your accounts were linked.' });

/**
 * Links the chosen accounts for good and goes on. Without an answer everything stays as the user
 * left it.
 */
export const saveChosenAccounts =
  (accounts: PendingAccount[], goOn: (saved: LinkedAccount[]) => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    let saved: LinkedAccount[];
    dispatch(setPendingAccountsSaving(true));
    try {
      saved = await linkAccounts(accounts.map(toSaved));
    } catch (error) {
      dispatch(setPendingAccountsSaving(false));
      return notifyError(
        isAnswerLost(error)
          ? 'The connection broke off. Please try again.'
          : 'Your accounts could not be linked. Please try again.',
      );
    }
    dispatch(addPlaidAccountInfo(saved));
    // The screen must have lost the focus before the record empties, to keep what it shows.
    goOn(saved);
    dispatch(clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle());
  };
