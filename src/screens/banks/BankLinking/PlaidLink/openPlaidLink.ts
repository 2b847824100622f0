/*
 * Logs the opening without its token, then opens the bank link at the log level from the build
 * config, leaving success and exit to the caller's handlers.
 */
import { PlaidLinkConfig } from '@/constants/buildConfig';
import { type BankLinkExit, type BankLinkSuccess, openBankLink } from '@/platform/bankLink';
import { logDebugEvent } from '@/services/analytics/events';

type Handlers = {
  token: string;
  onSuccess: (success: BankLinkSuccess) => void;
  onExit: (exit: BankLinkExit) => void;
};

/** The token opens bank logins, so no report ever carries it. */
export const openPlaidLink = ({ token, onSuccess, onExit }: Handlers) => {
  logDebugEvent({ short_desc: 'OpenPlaidLinkToken' });
  return openBankLink({ token, logLevel: PlaidLinkConfig.logLevel, onSuccess, onExit });
};
