/*
 * Decides where the user goes after closing a new link without a bank. The exit is reported first,
 * whatever its reason; then the reasons are tested in turn and the first that fits makes the one
 * move through LinkMoves. Their order matters, because a single exit can fit several of them.
 */
import { PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE, PLAID_INSTITUTION_IDS } from '@/constants/categories';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { LINK_VIA_FINICITY, PLAID_DROP_ERROR, PLAID_DROP_OFF } from '@/flows/levels/events';
import type { BankLinkExit } from '@/platform/bankLink';
import { logDebugEvent } from '@/services/analytics/events';
import { type LinkContext, reportNewLinkExit } from './linkReports';
import type { LinkMoves } from './useLinkMoves';

const { Levels, LinkLater } = APP_ROUTE_NAMES;

/** Whoever got this far knows what linking is for, and needs no explanation after closing it. */
const LEVELS_AFTER_A_LINK: readonly string[] = [
  Levels.SelectAccount,
  Levels.LinkMoreAccounts,
  Levels.FetchingExpenses,
  Levels.TaxInfoQuestions,
  Levels.AnalyzingExpenses,
];

type Options = {
  moves: LinkMoves;
  context: LinkContext;
  levelsReached: readonly string[];
  didUserSelectCapitalOne: boolean;
};

/** Where a link leads that ended without a bank. */
export const leaveNewLink = (exit: BankLinkExit, options: Options) => {
  const { moves, context, levelsReached, didUserSelectCapitalOne } = options;
  const { isOnboardingComplete } = context;
  const { error, metadata } = exit;
  reportNewLinkExit(exit, context);

  if (error?.errorCode === PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE) {
    logDebugEvent({
      short_desc: 'PlaidCloseDueToDeeplink',
      extraParams: { ...error, isOnboardingComplete: String(isOnboardingComplete) },
    });
    return moves.back();
  }
  // Stands before the general error check, so a Capital One exit that carries an error code still
  // leads to Finicity. The flag covers an exit whose metadata names no institution.
  if (didUserSelectCapitalOne || metadata.institution?.id === PLAID_INSTITUTION_IDS.CAPITAL_ONE) {
    return moves.to(LINK_VIA_FINICITY, { prevState: moves.getOrigin() }, 'PreFinicity');
  }
  if (error?.errorCode) {
    const { errorCode, errorType } = error;
    const bankName = metadata.institution?.name;
    const fields = { errorCode, errorType, bankName, prevScreen: moves.getOrigin() };
    return moves.to(PLAID_DROP_ERROR, fields, Levels.BankIssueTryAnother);
  }
  // All three conditions must hold. For example, a user still onboarding who has already reached
  // SelectAccount goes straight back, while one who has reached none of those levels gets
  // PLAID_DROP_OFF, unless they came from UnLinkedScreen.
  const needsExplanation =
    !isOnboardingComplete &&
    !levelsReached.some((name) => LEVELS_AFTER_A_LINK.includes(name)) &&
    moves.getOrigin() !== LinkLater.UnLinkedScreen;
  return needsExplanation ? moves.send(PLAID_DROP_OFF) : moves.back();
};
