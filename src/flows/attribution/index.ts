/*
 * Records where a user comes from, first from the deep link and later from the account's channel,
 * in the store and in the analytics tools. Both thunks send their payload through the same action,
 * so the login's values land on top of the link's and the fields it leaves out stay. The affiliate
 * type stored this way later decides whether onboarding moves to the affiliate's own flow. That
 * check works on the global store, whereas the thunks use the functions handed to them.
 */
import { CONNECT_STATEMENT_BUCKET_ID } from '@/constants/buckets';
import { APPSFLYER_EVENT_NAMES } from '@/constants/events';
import type { OnelinkDeeplinkData } from '@/constants/helpers/attribution';
import { firebaseAnalytics } from '@/platform/analyticsClients';
import { setLevelReached, setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import {
  amplitudeSetUserProperty,
  appsflyerLogEvent,
  captureSentryEvent,
  captureSentryException,
  webengageSetUserAttribute,
} from '@/services/analytics/sinks';
import { postLevel } from '@/services/api/levels';
import { SET_DEEPLINK_INFO } from '@/store/actionTypes';
import { setConnectStatementBucketId } from '@/store/buckets';
import { AFFILIATE_TYPE, type DeeplinkInfo, MEDIA_SOURCE } from '@/store/slices/deeplinkInfo';
import { dispatch, getState, type Thunk } from '@/store/storeRef';

export { setAllWebBucketInfo } from '@/store/slices/webBucketInfo';

type LinkData = OnelinkDeeplinkData & Pick<DeeplinkInfo, 'affiliateType'>;
type Source = Pick<DeeplinkInfo, 'mediaSource' | 'campaign'>;

const GIGMOOR_CHANNEL_ID = 'gigmoor:gigmoor';
const FIRST_LEVEL = 'EnterName';

/**
 * An empty string is sent like any other value, so a source cleared at login reaches all three
 * tools too.
 */
const setTrafficProperties = ({ mediaSource, campaign }: Source) => {
  for (const [name, value] of [
    ['TrafficSource', mediaSource],
    ['TrafficCampaign', campaign],
  ]) {
    webengageSetUserAttribute(name, value);
    amplitudeSetUserProperty(name, value);
    firebaseAnalytics.setUserProperty(name, value);
  }
};

const logStored = (on: 'appLaunch' | 'login', payload: object) =>
  logDebugEvent({
    short_desc: `deeplinkDispatch_${on}`,
    screen: on,
    extraParams: { ...payload, on },
  });

/** Keeps what the link says about where the user comes from. The first link wins until a logout. */
export const setDeeplinkInfo =
  (data: Partial<LinkData>, skipUserProperties = false, linkSource = ''): Thunk<void> =>
  (send, readState) => {
    // This check comes before the logging and the analytics, so an ignored link leaves nothing
    // behind but the debug event.
    if (readState().deeplinkInfo.status === 'succeeded') {
      logDebugEvent({
        short_desc: 'DeeplinkInfoIgnored',
        extraParams: { reason: 'already present' },
      });
      return;
    }
    // Fills in every field, so that readers of the store find strings and a boolean rather than
    // undefined after a link with little data.
    const payload: LinkData = {
      path: data.path ?? '',
      campaign: data.campaign ?? '',
      mediaSource: data.mediaSource ?? '',
      experimentValueStr: data.experimentValueStr ?? '',
      affiliateType: data.affiliateType ?? '',
      isExistingUser: data.isExistingUser ?? false,
    };
    logStored('appLaunch', payload);
    if (linkSource === 'onelink') {
      appsflyerLogEvent({
        eventName: APPSFLYER_EVENT_NAMES.DEEP_LINK_ONELINK_USED,
        eventValues: payload,
      });
    }
    // The flag withholds only the analytics properties; the link is stored either way.
    if (!skipUserProperties) setTrafficProperties(payload);
    // For a referral, the campaign holds the id of the user who referred this one.
    if (payload.mediaSource === MEDIA_SOURCE.APP_REFERRAL_FROM_OTHER_USER) {
      logInfoEvent({
        short_desc: 'USER_REFERRER',
        extraParams: { stage: 'app_install', referrer_id: payload.campaign },
      });
    }
    send({ type: SET_DEEPLINK_INFO, payload });
  };

/**
 * Compares the whole string, so 'gigmoor' alone or 'gigmoor:other' does not count.
 */
export const isChannelIdGigmoor = (channelId?: string | null): boolean =>
  channelId === GIGMOOR_CHANNEL_ID;

/** After a login the account's own channel replaces the source and campaign of the link. */
export const setDeeplinkInfoPostLogin =
  ({ channelId }: { channelId?: string | null }): Thunk<void> =>
  (send) => {
    // 'a:b:c' gives 'a' and 'b', and 'a' alone gives 'a' and ''. A null, undefined or empty
    // channel gives two empty strings.
    const [mediaSource = '', campaign = ''] = (channelId ?? '').split(':');
    // For other channels the key is left out rather than emptied, so an affiliate type that came
    // with the link is not overwritten.
    const affiliate = isChannelIdGigmoor(channelId)
      ? { affiliateType: AFFILIATE_TYPE.GIGMOOR }
      : {};
    const payload = { ...affiliate, mediaSource, campaign };
    setTrafficProperties(payload);
    logStored('login', payload);
    send({ type: SET_DEEPLINK_INFO, payload });
  };

export const isFromGigmoor = (): boolean =>
  getState().deeplinkInfo.affiliateType === AFFILIATE_TYPE.GIGMOOR;

/**
 * The level is set locally without waiting for the server. If the request fails, the error is
 * reported and the user still starts at this level.
 */
const startFromFirstLevel = () => {
  captureSentryEvent('GigmoorAffiliateWithNoLevel');
  dispatch(setLevelReached([FIRST_LEVEL]));
  postLevel(FIRST_LEVEL, false).catch((error) =>
    captureSentryException(error, 'GigmoorAffiliatePostLevelAPIError'),
  );
};

/**
 * Users of this affiliate connect their accounts in a flow of their own. True when the onboarding
 * machine starts anew for it, so that the caller sends it no event.
 */
export const shouldSwitchBucketForGigmoorAffiliates = (): boolean => {
  // A call that returns false changes nothing. One that returns true has already changed the
  // bucket and the restart time, so this is no mere query.
  const { levelsReached, isOnboardingComplete } = getState().levelsReached;
  if (!isFromGigmoor() || isOnboardingComplete) return false;
  // A missing list and an empty one both count as no level. Levels already reached are kept.
  if (!levelsReached?.length) startFromFirstLevel();
  logDebugEvent({ short_desc: 'GigmoorAffiliateBucketSwitched' });
  // The bucket is set before the restart time, so code that reacts to the new time already finds
  // the affiliate's bucket.
  dispatch(setConnectStatementBucketId(CONNECT_STATEMENT_BUCKET_ID.GIGMOOR_AFFILIATE));
  dispatch(setMachineRestartTime());
  return true;
};
