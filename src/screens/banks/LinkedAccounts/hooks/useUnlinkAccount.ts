/*
 * Unlinks an account with the reason the user gave. The store is marked only after the backend has
 * made the change, and isUnlinking spans the request. Success and failure both end with a toast
 * and the way back to MyCards.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useWhenInFront } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { AppNavigation } from '@/kit/navigation/types';
import { useToast } from '@/kit/ToastBar';
import { unlinkCard } from '@/services/actions/accounts';
import { logClickEvent } from '@/services/analytics/events';
import { unlinkAccount } from '@/services/api/accounts';
import { dispatch } from '@/store/storeRef';
import { changeAccount } from '../data/changeAccount';
import { TOASTS } from '../data/toasts';
import { OTHER_REASON } from '../data/unlinkReasons';

export const useUnlinkAccount = (id: number, navigation: Pick<AppNavigation, 'dispatch'>) => {
  const whenInFront = useWhenInFront();
  const [isUnlinking, setIsUnlinking] = useState(false);
  const { showToast } = useToast();

  const unlink = async (unlink_reason: string, typedReason: string) => {
    setIsUnlinking(true);
    // Typed text counts for the open reason alone. Text made of blanks trims to nothing, and the
    // field is then left out of the request.
    const other_reason = unlink_reason === OTHER_REASON ? typedReason.trim() : '';
    try {
      const reason = { unlink_reason, ...(other_reason && { other_reason }) };
      // Strictly true, so an account that is absent from the list is not taken for an unlinked
      // one.
      await changeAccount(unlinkAccount(id, reason), id, (account) => account?.unlinked === true);
      dispatch(unlinkCard(id, true));
      showToast(TOASTS.unlinked);
      logClickEvent({
        short_desc: 'unlink_account',
        text: 'Submit',
        type: CLICK_EVENT_TYPE.PRIMARY,
        platformsInfo: { uxcam: true, firebase: false },
      });
    } catch {
      showToast(TOASTS.unlinkFailed);
    }
    setIsUnlinking(false);
    whenInFront(() => goTo(navigation, 'MyCards'));
  };
  return { unlink, isUnlinking };
};
