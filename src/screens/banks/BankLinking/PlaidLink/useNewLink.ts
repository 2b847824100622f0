/*
 * Takes a newly linked bank from the sheet's events to the screen that follows. Events are
 * reported and checked for accounts at risk, either when the bank is selected or, where the app
 * cannot step in so early, after success. A success that is not diverted is posted through `save`,
 * whose answer picks the next route. An exit is handed to `leaveNewLink` together with what the
 * events have shown so far.
 */
import { useRef, useState } from 'react';
import { PLAID_ERROR_CODE_FROM_BE, PLAID_INSTITUTION_IDS } from '@/constants/categories';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import {
  ALL_ACCOUNT_EXPIRED,
  BANK_LINK_SUCCESS,
  OAUTH_DROP,
  PLAID_DROP_ERROR,
} from '@/flows/levels/events';
import {
  type BankLinkEvent,
  type BankLinkExit,
  type BankLinkSuccess,
  canDismissBankLink,
} from '@/platform/bankLink';
import { isIOS } from '@/platform/device';
import { setPendingAccountInfoWithFinishAccountLinkFlagToReady } from '@/screens/banks/AccountLinking/pending';
import { fetchPlaidLinkToken } from '@/services/actions/linkToken';
import { logDebugEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { addLinkedItem } from '../savedLink';
import type {
  LinkedAccount,
  PendingAccountInfo,
  PlaidDropErrorParams,
  PlaidLinkParams,
} from '../types';
import { accountsAtRisk, getAllInstitutionAccountsCount } from './institutionAccounts';
import { getPlaidDetails } from './linkedItem';
import { type LinkContext, plaidNewLinkEventDispatcher, reportNewLink } from './linkReports';
import { leaveNewLink } from './newLinkExit';
import type { LinkMoves } from './useLinkMoves';
import type { LinkSheet } from './useLinkSheet';
import type { SaveLink } from './useSaving';

const { Levels, PlaidDropOffV2 } = APP_ROUTE_NAMES;
const { CAPITAL_ONE } = PLAID_INSTITUTION_IDS;
const { ALL_ACCOUNTS_ALREADY_LINKED, INTERESTED_ACCOUNTS_DONT_EXIST, FOUND_EXPIRED_PLAID_ITEM } =
  PLAID_ERROR_CODE_FROM_BE;
/**
 * Widened to `unknown` so that `includes` accepts whatever code the answer has, also `undefined`,
 * which stands for no code at all.
 */
const REFUSALS: readonly unknown[] = Object.values(PLAID_ERROR_CODE_FROM_BE);

/** People are best taken elsewhere before they sign in at the bank, where the app can do so. */
const asksBeforeLogin = () => isIOS && canDismissBankLink();

type Options = Pick<PlaidLinkParams, 'avoidOauthDrop' | 'from_mortgage' | 'APP_FLOW'> & {
  activeAccounts: LinkedAccount[];
  levelsReached: readonly string[];
  getContext: () => LinkContext;
  moves: LinkMoves;
  sheet: LinkSheet;
  save: SaveLink;
};

/** A bank that is linked for the first time, or with another login. */
export const useNewLink = (options: Options) => {
  const { activeAccounts, levelsReached, from_mortgage, getContext, moves, sheet, save } = options;
  const [bankName, setBankName] = useState('');
  // A ref, because only the exit reads it and no render depends on it. It is reset on OPEN and
  // stays true for the rest of that opening, even if another bank is selected afterwards.
  const didUserSelectCapitalOne = useRef(false);

  // Returns true only if it has closed the sheet and moved to the intervention; the caller must
  // then stop. Accounts at risk as "expired" are only logged here and the link goes on, since the
  // server's verdict can still lead to the screen for expired accounts.
  const handleOAuthDropNavigation = (institutionId: string): boolean => {
    if (options.avoidOauthDrop) return false;
    const atRisk = accountsAtRisk(institutionId, getAllInstitutionAccountsCount(activeAccounts));
    if (!atRisk) return false;
    logDebugEvent({ short_desc: `OauthDropIntervention_${atRisk}` });
    if (atRisk === 'expired') return false;
    // Closed before moving on: the sheet then drops its own exit, which would otherwise navigate a
    // second time.
    sheet.close();
    const fields = { institutionId, prevState: moves.getOrigin() };
    // The "unlinked" case navigates directly, also during onboarding, and carries the origin
    // along. Other cases go through `moves.to`, where the origin is only among the fields for the
    // levels machine.
    if (atRisk === 'unlinked') moves.navigate(Levels.OauthDropIntervention, fields);
    else moves.to(OAUTH_DROP, fields, Levels.OauthDropIntervention, { institutionId });
    return true;
  };

  const hear = (event: BankLinkEvent) => {
    const { eventName, metadata } = event;
    // The metadata may spell the id either way.
    const institutionId = metadata.institutionId ?? metadata.institution_id;
    if (eventName === 'OPEN') didUserSelectCapitalOne.current = false;
    const isChoice = eventName === 'SELECT_INSTITUTION' || eventName === 'SUBMIT_CREDENTIALS';
    if (isChoice && institutionId === CAPITAL_ONE) didUserSelectCapitalOne.current = true;
    plaidNewLinkEventDispatcher(event, getContext());
    // The result can be ignored here, because nothing follows in this handler. Where
    // `asksBeforeLogin` is false, the same check runs in the success handler instead, so a link is
    // checked at one of the two points.
    if (eventName === 'SELECT_INSTITUTION' && asksBeforeLogin()) {
      handleOAuthDropNavigation(institutionId);
    }
  };

  const goToError = (details: PlaidDropErrorParams) =>
    moves.to(
      PLAID_DROP_ERROR,
      { ...details, prevScreen: moves.getOrigin() },
      PlaidDropOffV2.PlaidDropOffErrorScreen,
      details,
    );

  const followVerdict = (
    { more_info }: PendingAccountInfo,
    { id, name }: { id: string; name: string },
  ) => {
    // `more_info` may be absent; all three values are then undefined and the switch takes its
    // default, the choice of accounts.
    const { error_code, detail_msg, plaid_item_ids } = more_info ?? {};
    switch (error_code) {
      case ALL_ACCOUNTS_ALREADY_LINKED:
        return goToError({
          errorCode: 'DuplicateLink',
          errorType: 'DuplicateLink',
          bankName: name,
        });
      case INTERESTED_ACCOUNTS_DONT_EXIST:
        return goToError({
          errorCode: 'SUBTYPE_NOT_SUPPORTED',
          errorType: '',
          bankName: name,
          detailMsg: detail_msg ?? undefined,
        });
      case FOUND_EXPIRED_PLAID_ITEM: {
        const fields = { institutionId: id };
        return moves.to(ALL_ACCOUNT_EXPIRED, fields, Levels.ExpiredAccountIntervention, {
          ...fields,
          plaid_item_ids,
        });
      }
      // Also reached by codes without a case of their own. The mortgage parameters go only with
      // the navigation; the levels machine gets an empty set of fields.
      default: {
        const params = from_mortgage ? { from_mortgage, APP_FLOW: options.APP_FLOW } : undefined;
        return moves.to(BANK_LINK_SUCCESS, {}, Levels.SelectAccount, params);
      }
    }
  };

  const onPlaidNewLinkSuccess = (result: BankLinkSuccess) => {
    const { institution } = result.metadata;
    reportNewLink(result, getContext());
    // Requested before the possible early return, so that the next link has a new generic token
    // even if this one is diverted.
    dispatch(fetchPlaidLinkToken());
    setBankName(institution.name);
    // A diverted link ends here: nothing is posted.
    if (!asksBeforeLogin() && handleOAuthDropNavigation(institution.id)) return;
    void save({
      request: async () => {
        const data = await addLinkedItem(getPlaidDetails(result, Boolean(from_mortgage)));
        const isRefused = REFUSALS.includes(data.more_info?.error_code);
        // A refused answer is not stored as pending accounts, as there is nothing to choose from.
        // `save` calls `goOn` only if this screen is still in front, so the stored answer is what
        // remains when the user has left.
        if (!isRefused) dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(data));
        return { isRefused, goOn: () => followVerdict(data, institution) };
      },
      errorName: 'postPlaidDetailsApiError',
    });
  };

  return {
    bankName,
    hear,
    onPlaidNewLinkSuccess,
    onPlaidNewLinkExit: (exit: BankLinkExit) =>
      leaveNewLink(exit, {
        moves,
        levelsReached,
        context: getContext(),
        didUserSelectCapitalOne: didUserSelectCapitalOne.current,
      }),
  };
};
