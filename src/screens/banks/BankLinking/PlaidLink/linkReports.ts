/*
 * Turns what happens during a bank login into analytics events, with one dispatcher for a new link
 * and another for a renewed one. Both hand the event names they have no case for to a shared
 * dispatcher. They also pause and resume the UXCam recording, so the order in which events arrive
 * decides what is recorded. Two further functions report how a new link ended, and LinkContext
 * carries what tells a user's first link from a later one.
 */
import { TXN_SOURCE } from '@/constants/categories';
import {
  APPSFLYER_EVENT_NAMES,
  FIREBASE_EVENT_TYPE,
  FIREBASE_OTHER_EVENTS,
} from '@/constants/events';
import { FACEBOOK_EVENT_PARAMS, FACEBOOK_EVENTS } from '@/platform/analyticsClients';
import type { BankLinkEvent, BankLinkExit, BankLinkSuccess } from '@/platform/bankLink';
import { logGenericEvent, logInfoEvent, logPlaidFinalStatus } from '@/services/analytics/events';
import {
  appsflyerLogEvent,
  logEventToFb,
  UXCamPauseRecording,
  UXCamResumeRecording,
  webengageTrackEvent,
} from '@/services/analytics/sinks';
import { selectAffiliateType } from '@/store/selectors/deeplinkInfo';

export type LinkContext = {
  flow: string;
  userId: string;
  hasActiveAccounts: boolean;
  isOnboardingComplete: boolean;
};

type Metadata = BankLinkEvent['metadata'];

const RECORDED = { uxcam: true };

const attribute = (eventName: string, eventValues: Record<string, unknown>) =>
  appsflyerLogEvent({ eventName, eventValues });

/** What is the same for a new link and for one that is renewed. */
const plaidCommonEventDispatcher = (name: string, params: object) => {
  // A name that is not in this map is still logged, under the general 'PlaidLinkEvent'.
  const names = new Map([
    ['HANDOFF', 'PlaidLinkHandoff'],
    ['OPEN_OAUTH', 'PlaidLinkOpenOAuth'],
    ['TRANSITION_VIEW', 'PlaidLinkTransitionView'],
  ]);
  logInfoEvent({ short_desc: names.get(name) ?? 'PlaidLinkEvent', extraParams: { ...params } });
};

const reportSubmittedCredentials = (metadata: Metadata, context: LinkContext) => {
  const params = { ...metadata, flow: context.flow };
  logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_SUBMIT_CREDENTIALS, params);
  attribute(APPSFLYER_EVENT_NAMES.PLAID_SUBMIT_CREDENTIALS, params);
  webengageTrackEvent('PlaidLinkSubmitCredentials', metadata);
  // A user with an active account is not new, so the two new-user events below are skipped for
  // them.
  if (context.hasActiveAccounts) return;
  webengageTrackEvent('NewUserSubmitCredentials', { source: TXN_SOURCE.PLAID, ...metadata });
  attribute(APPSFLYER_EVENT_NAMES.AF_NEW_USER_SUBMIT_CREDS, { userId: context.userId });
};

/**
 * Reports each step of a new link. flow is spread in after the metadata, so it wins over a field
 * of the same name; the WebEngage events get the metadata without it.
 */
export const plaidNewLinkEventDispatcher = (event: BankLinkEvent, context: LinkContext) => {
  const { eventName, metadata } = event;
  const { flow } = context;
  const params = { ...metadata, flow };
  switch (eventName) {
    case 'OPEN':
      logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_LOAD, params, RECORDED);
      attribute(APPSFLYER_EVENT_NAMES.PLAID_LOAD, params);
      webengageTrackEvent('PlaidLinkOpen', metadata);
      break;
    case 'SELECT_INSTITUTION':
      // From here on the user types a bank login.
      UXCamPauseRecording();
      logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_INSTITUTION_SELECT, params);
      webengageTrackEvent('PlaidLinkSelectInstitution', metadata);
      break;
    case 'SEARCH_INSTITUTION':
      logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_SEARCH, params);
      attribute(APPSFLYER_EVENT_NAMES.PLAID_SEARCH, params);
      webengageTrackEvent('PlaidLinkSearchInstitution', metadata);
      break;
    case 'SUBMIT_CREDENTIALS':
      // Ends the pause that SELECT_INSTITUTION began: once the credentials are submitted, the
      // typing is over.
      UXCamResumeRecording();
      reportSubmittedCredentials(metadata, context);
      break;
    case 'ERROR':
      // Pauses again, as the user may have to retype the login after an error. Within these
      // dispatchers only a later SUBMIT_CREDENTIALS resumes the recording.
      UXCamPauseRecording();
      logPlaidFinalStatus({ status: 'failure', flow, extraParams: metadata });
      attribute(APPSFLYER_EVENT_NAMES.PLAID_ERROR, { flow });
      logInfoEvent({
        short_desc: 'PlaidLinkError',
        extraParams: params,
        platformsInfo: RECORDED,
      });
      webengageTrackEvent('PlaidLinkError', metadata);
      break;
    default:
      plaidCommonEventDispatcher(eventName, params);
  }
};

/**
 * Follows the same pause and resume points as the dispatcher for new links, so a change to one
 * usually belongs in the other. It takes the flow alone because a renewal sends no new-user
 * events. Choosing an institution only pauses the recording here and is not logged.
 */
export const plaidReLinkEventDispatcher = (
  { eventName, metadata }: BankLinkEvent,
  flow: string,
) => {
  const params = { ...metadata, flow };
  switch (eventName) {
    case 'OPEN':
      logInfoEvent({ short_desc: 'relink_plaid_open', extraParams: params });
      break;
    case 'SELECT_INSTITUTION':
      UXCamPauseRecording();
      break;
    case 'SUBMIT_CREDENTIALS':
      UXCamResumeRecording();
      logInfoEvent({ short_desc: 'relink_plaid_submit_credentials', extraParams: params });
      break;
    // One failure gives two log entries: a relink status marked 'failure', and the same
    // 'PlaidLinkError' that a new link logs.
    case 'ERROR':
      UXCamPauseRecording();
      logInfoEvent({
        short_desc: 'relink_plaid_status',
        extraParams: { ...params, status: 'failure' },
      });
      logInfoEvent({
        short_desc: 'PlaidLinkError',
        extraParams: params,
        platformsInfo: RECORDED,
      });
      break;
    default:
      plaidCommonEventDispatcher(eventName, params);
  }
};

/** Only the metadata is reported: the result itself holds the token to the user's accounts. */
export const reportNewLink = ({ metadata }: BankLinkSuccess, context: LinkContext) => {
  const { flow, userId, isOnboardingComplete, hasActiveAccounts } = context;
  const source = selectAffiliateType();
  logPlaidFinalStatus({ status: 'success', flow, extraParams: { metadata } });
  logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_LINK_SUCCESS, { metadata, flow, source });
  webengageTrackEvent('PlaidLinkSuccess', {
    eventType: FIREBASE_EVENT_TYPE.REACHED_SCREEN,
    metadata,
  });

  // Either condition rules out a first link. A user who has finished onboarding gets
  // 'add_account_ongoing' even with no active account left; one who is still onboarding but has an
  // active account gets 'add_account_onboarding'.
  if (isOnboardingComplete || hasActiveAccounts) {
    logInfoEvent({
      short_desc: isOnboardingComplete ? 'add_account_ongoing' : 'add_account_onboarding',
      platformsInfo: { uxcam: true, firebase: false },
    });
    return;
  }
  // Reached only with onboarding unfinished and no active account, so the events from here on
  // count as the user's first link.
  const vendor = TXN_SOURCE.PLAID;
  const params = { metadata, flow, userId, source, vendor };
  logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_FIRST_LINK_SUCCESS, params, RECORDED);
  attribute(APPSFLYER_EVENT_NAMES.AF_NEW_USER_LINKED_ACCOUNT, params);
  webengageTrackEvent('NewUserLinkedAccount', { source: vendor, metadata });
  logEventToFb({
    eventName: FACEBOOK_EVENTS.AddedPaymentInfo,
    eventValues: {
      [FACEBOOK_EVENT_PARAMS.Description]: vendor,
      [FACEBOOK_EVENT_PARAMS.Success]: '1',
    },
  });
};

/**
 * Flattens an exit into one level of fields. Spreading a missing error adds nothing, metadata wins
 * over an error field of the same name, and the two institution fields are undefined when the exit
 * names no bank.
 */
export const exitParams = ({ error, metadata }: BankLinkExit) => ({
  ...error,
  ...metadata,
  institution_name: metadata.institution?.name,
  institution_id: metadata.institution?.id,
});

export const reportNewLinkExit = (exit: BankLinkExit, { flow }: LinkContext) => {
  const params = exitParams(exit);
  logGenericEvent(FIREBASE_OTHER_EVENTS.PLAID_CLOSE, { ...params, flow });
  webengageTrackEvent('PlaidLinkExit', params);
};
