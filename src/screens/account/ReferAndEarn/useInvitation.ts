/*
 * Gets the person's referral link and passes an invitation that ends with it to the share sheet. A
 * press logs the click, takes the link from the store or fetches it first, and then either shares
 * or shows a notice that there is no link. The sharing state covers the share step alone, not the
 * fetch before it.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useIfInFront } from '@/kit/hooks';
import { device } from '@/platform/device';
import { shareText } from '@/platform/share';
import { untilClosed } from '@/platform/share/untilClosed';
import { dispatchReferralLink } from '@/services/actions/referralLink';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { notify, notifyError } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';

const invitationWith = (link: string) =>
  `Hey, just wanted to share this amazing app with you that made my taxes so much easier this year. It uses A.I. to find every possible tax deduction

I ended up paying a lot less than last year, and I'm definitely recommending this to everyone I know who works for themselves. Let me know what you think if you give it a try!

Check out how it works: ${link}`;

const { isIOS } = device;

const getLink = async () => {
  // Read through a function because the fetch writes to the store: a value taken before the
  // dispatch would still be the old one.
  const kept = () => getState().persistedUserData.referralLink;
  // A failed fetch does not have to throw: the link is then still empty, and the caller checks for
  // that.
  if (!kept()) await dispatch(dispatchReferralLink());
  return kept();
};

/**
 * Failures of sharing are logged and end here, so the promise resolves either way and hand can go
 * on to lift the shade.
 */
const share = async (link: string) => {
  try {
    const { action, activityType } = await shareText(invitationWith(link));
    logInfoEvent({
      short_desc: 'ReferEarnInviteInfo',
      extraParams: { isIOS, action, activityType },
    });
    // After a copy the text has gone to the clipboard and not to a person, so this outcome gets a
    // notice of its own.
    if (action === 'copiedAction') notify({ message: 'Your invitation was copied.' });
  } catch {
    logInfoEvent({ short_desc: 'ReferEarnInviteFailed', extraParams: { isIOS } });
  }
};

/** Hands an invitation with the person's own link to the share sheet. */
export const useInvitation = () => {
  const ifInFront = useIfInFront();
  const [isSharing, setIsSharing] = useState(false);

  const hand = async (link: string) => {
    setIsSharing(true);
    await untilClosed(share(link));
    setIsSharing(false);
  };

  const invite = async () => {
    logClickEvent({
      short_desc: 'referral_initiated',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Invite',
      extraParams: { isIOS },
      platformsInfo: { uxcam: true },
    });
    const link = await getLink();
    // Fetching may take a while, so both outcomes, the share sheet and the notice, are left to
    // ifInFront instead of being started directly.
    await ifInFront(() =>
      link ? hand(link) : notifyError('We could not get your invitation link. Please try again.'),
    );
  };
  return { isSharing, invite };
};
