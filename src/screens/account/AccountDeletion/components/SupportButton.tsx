/*
 * Offers help in the header of the reason form and opens the support chat from there, after
 * updating the chat icon's status and logging the click.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { setFreshChatIconStatus } from '@/services/actions/bookkeeping';
import { logClickEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { openFreshchat, RightCTAHelpText } from '@/shared/SupportChat';
import { dispatch, getState } from '@/store/storeRef';

const handleFreshchat = () => {
  dispatch(setFreshChatIconStatus(false));
  logClickEvent({
    short_desc: 'Chat Icon',
    text: '',
    type: CLICK_EVENT_TYPE.ICON,
    screen: 'AccountDeletionReason',
  });
  // Read on the press, so the chat gets the current name and email.
  const state = getState();
  openFreshchat({ ...getName(state), email: state.profile.email ?? undefined });
};

export const SupportButton = () => (
  <RightCTAHelpText onPress={handleFreshchat} style={{ marginRight: 8 }} />
);
