/*
 * Renews a known login and marks its accounts as linked again. The sheet's metadata, or the page
 * of the other service, yield a list of accounts, and both ways meet in `relink`. That posts the
 * list through `save`, updates the store and, if the screen is still in front, shows a toast and
 * moves on.
 */
import { TXN_SOURCE } from '@/constants/categories';
import { BANK_RELINK_SUCCESS } from '@/flows/levels/events';
import { Icon } from '@/kit/Icon';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import type { BankLinkEvent, BankLinkSuccess } from '@/platform/bankLink';
import { getToastBarOffsetForVelmorScreen } from '@/platform/device/layout';
import { setPendingAccountInfoWithFinishAccountLinkFlagToReady } from '@/screens/banks/AccountLinking/pending';
import { addPlaidAccountInfo } from '@/services/actions/accounts';
import { isAnyPending } from '@/services/actions/pendingAccounts';
import { logInfoEvent } from '@/services/analytics/events';
import { getPendingAccounts } from '@/services/api/accounts';
import { dispatch } from '@/store/storeRef';
import { bringBack } from '../savedLink';
import type { LinkedAccount, PlaidLinkParams } from '../types';
import { accountsBroughtBack } from './linkedItem';
import { plaidReLinkEventDispatcher } from './linkReports';
import type { LinkMoves } from './useLinkMoves';
import type { SaveLink } from './useSaving';

/** Who wanted to link more accounts of this bank is asked for them on the home. */
const offerFoundAccounts = async () => {
  // A failed lookup counts as nothing to offer: the login is renewed already, and this extra must
  // not turn it into a failure.
  const reply = await getPendingAccounts().catch(() => undefined);
  if (reply && isAnyPending(reply.data))
    dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(reply.data));
};

type Options = Pick<PlaidLinkParams, 'relinkToken' | 'unlinkedAccounts'> & {
  activeAccounts: LinkedAccount[];
  flow: string;
  moves: LinkMoves;
  save: SaveLink;
  onFailure: () => void;
};

/** A known login that is renewed, and brings its accounts back. */
export const useRelinking = (options: Options) => {
  const { relinkToken, unlinkedAccounts, activeAccounts, flow, moves, save, onFailure } = options;
  const { showToast } = useToast();
  // An empty list counts like a missing one, so both fall back to the active accounts.
  const relinkable = unlinkedAccounts?.length ? unlinkedAccounts : activeAccounts;

  const relink = (accounts: LinkedAccount[]) => {
    logInfoEvent({ short_desc: 'relink_plaid_status', extraParams: { status: 'success', flow } });
    // `bringBack` reads the login from the first account, so an empty list must not get that far;
    // it shows the error instead.
    if (accounts.length === 0) {
      onFailure();
      return;
    }
    void save({
      request: async () => {
        // Awaited before the rest: if the renewal fails, the store stays unchanged, nothing is
        // offered and `save` reports the failure.
        dispatch(addPlaidAccountInfo(await bringBack(accounts)));
        // Not awaited, so that a slow lookup does not hold up the next screen.
        void offerFoundAccounts();
        // Counts the accounts passed in: two of them give "2 account(s) successfully re-linked".
        const goOn = () => {
          showToast({
            message: `${accounts.length} account(s) successfully re-linked`,
            icon: Icon.TYPE.CHAIN_LINK,
            iconColor: themeColor.offWhite,
            bottomOffset: getToastBarOffsetForVelmorScreen(12),
          });
          moves.to(BANK_RELINK_SUCCESS, {}, 'MyCards');
        };
        return { goOn };
      },
    });
  };

  return {
    relink,
    /** The other service has no token for this: what it gives is the address of its page. */
    ofFinicity: relinkToken
      ? relinkable.filter(
          ({ source, public_token }) =>
            source === TXN_SOURCE.FINICITY && public_token === relinkToken,
        )
      : [],
    hear: (event: BankLinkEvent) => plaidReLinkEventDispatcher(event, flow),
    onPlaidAuthRefreshSuccess: ({ metadata }: BankLinkSuccess) =>
      relink(accountsBroughtBack(relinkable, metadata)),
    onPlaidReLinkExit: () => {
      logInfoEvent({ short_desc: 'relink_plaid_close', extraParams: { flow } });
      moves.backFromRelink();
    },
  };
};
