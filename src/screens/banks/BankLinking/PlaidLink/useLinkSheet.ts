/*
 * Opens the bank sheet and holds the handlers of the current opening in one ref. A result or an
 * exit empties the ref before it is passed on, so one opening delivers at most one of them, and
 * unmounting dismisses a sheet that is still open.
 */
import { useEffect, useRef } from 'react';
import { type BankLinkExit, type BankLinkSuccess, dismissBankLink } from '@/platform/bankLink';
import { openPlaidLink } from './openPlaidLink';

type Handlers = {
  onSuccess: (result: BankLinkSuccess) => void;
  onExit: (exit: BankLinkExit) => void;
};

/** The aggregator's sheet. Once the app has closed it, nothing that it still reports counts. */
export const useLinkSheet = () => {
  const opening = useRef<Handlers>(undefined);

  useEffect(
    () => () => {
      if (opening.current) dismissBankLink();
    },
    [],
  );

  return {
    isOpen: () => opening.current !== undefined,
    close: () => {
      if (!opening.current) return;
      // Emptied before the dismissal, so that an exit which the dismissal itself triggers is
      // already ignored.
      opening.current = undefined;
      dismissBankLink();
    },
    open: (token: string, handlers: Handlers) => {
      opening.current = handlers;
      const end = () => {
        // Compared by identity: a late report of an earlier opening finds other handlers here, or
        // none.
        if (opening.current !== handlers) return false;
        opening.current = undefined;
        return true;
      };
      openPlaidLink({
        token,
        onSuccess: (result) => end() && handlers.onSuccess(result),
        onExit: (exit) => end() && handlers.onExit(exit),
      });
    },
  };
};

export type LinkSheet = ReturnType<typeof useLinkSheet>;
