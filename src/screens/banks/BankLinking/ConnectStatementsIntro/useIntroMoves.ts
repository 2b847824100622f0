/*
 * Turns the user's choice on the introduction into an event for the levels flow. Three of the
 * moves only send; the demo bank must first be created and stored as pending before its success is
 * sent.
 */
import { useRef } from 'react';
import { TXN_SOURCE } from '@/constants/categories';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { Send } from '@/flows/levels/service';
import { useWhenInFront } from '@/kit/hooks';
import { notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import { setPendingAccountInfoWithFinishAccountLinkFlagToReady } from '../../AccountLinking/pending';
import { addLinkedItem } from '../savedLink';

const NAME = APP_ROUTE_NAMES.Levels.ConnectStatementsIntro;

export type IntroMoves = {
  linkAccounts: () => void;
  emailStatements: () => void;
  uploadStatements: () => void;
  handleVMDummyAccount: () => Promise<void>;
};

/** The ways on from the introduction, whichever form of it is shown. */
export const useIntroMoves = (send: Send): IntroMoves => {
  const whenInFront = useWhenInFront();
  // A ref changes at once and without a render, so a second long press during the request already
  // sees it.
  const isLinkingDemoBank = useRef(false);

  const linkDemoBank = async () => {
    // Each request makes a bank of its own.
    if (isLinkingDemoBank.current) return;
    isLinkingDemoBank.current = true;
    // A rejection becomes null, so the flag below is released after a failure too and the user can
    // try again.
    const item = await addLinkedItem(null, { source: TXN_SOURCE.VM_DUMMY }).catch(() => null);
    isLinkingDemoBank.current = false;
    if (!item) return notifyError('The bank could not be linked. Please try again.');
    // The bank is stored without waiting for whenInFront; only the move onwards depends on it.
    dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(item));
    whenInFront(() => send('BANK_LINK_SUCCESS'));
  };

  return {
    linkAccounts: () => send('NEXT', { invokeKey: NAME, prevState: NAME }),
    emailStatements: () => send('EMAIL_STATEMENT', { prevScreen: NAME }),
    uploadStatements: () => send('UPLOAD_STATEMENTS'),
    handleVMDummyAccount: linkDemoBank,
  };
};
