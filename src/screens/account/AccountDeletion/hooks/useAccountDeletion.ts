/*
 * Runs the deletion: it keeps the reason, the drawer's flag and the overlay's status, and makes
 * both requests. A reason that was sent opens the drawer, whose yes calls deleteAccount. A failure
 * of either request turns the status to an error, from which the overlay leads home.
 */
import { useState } from 'react';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import type { useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { deleteAccount as deleteAccountAndData } from '@/services/actions/accountDeletion';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postLeaveReason } from '@/services/api/users';
import { getState } from '@/store/storeRef';
import { goToTab, showFarewell } from '../data/ways';

/**
 * `screen` also ends up in the reports: too long a wait for the deletion is reported as
 * LoadingOverlayTimeExceeded-DeletingAccount.
 */
type Status = { overlayType: OverlayType; screen: string };

const { NONE, LOADING, ERROR } = OVERLAY_TYPE;
const idle: Status = { overlayType: NONE, screen: '' };

/** What the screens of one deletion share; it is forgotten when they are left. */
export const useAccountDeletion = (intent?: string) => {
  const navigation = useAppNavigation();
  const [deletionReason, setDeletionReason] = useState('');
  const [isConfirmDeleteDrawer, setIsConfirmDeleteDrawer] = useState(false);
  const [status, setStatus] = useState(idle);
  // Kept apart from the status because the form draws this loading overlay itself, while the
  // status is drawn over the whole stack.
  const [isSendingReason, setIsSendingReason] = useState(false);

  // `intent` is spread in last, so nothing in `more` can replace it.
  const logClick = (short_desc: string, type: 'PRIMARY' | 'SECONDARY', text: string, more = {}) =>
    logClickEvent({ short_desc, type, text, extraParams: { ...more, intent } });

  // Takes no single step back but resets the outermost navigator, to the home tab or, for
  // 'toProfile', to the More tab.
  const goBack = (to: 'toHome' | 'toProfile') => {
    const profile = to === 'toProfile';
    logInfoEvent({
      short_desc: 'AccountDeletionGoBack',
      extraParams: { home: !profile, profile, isOnboardingComplete: isOnboardingComplete() },
    });
    goToTab(navigation, profile ? TAB_BAR_ROUTE_NAMES.more : TAB_BAR_ROUTE_NAMES.home);
  };

  /** `ifInFront` is that of the form, which may be left before the answer comes. */
  const handleDeletionReasonContinue = async (ifInFront: ReturnType<typeof useIfInFront>) => {
    logClick('DeletionReasonContinue', 'PRIMARY', 'Continue', { deletionReason });
    setIsSendingReason(true);
    const extraParams = { deletionReason, intent };
    logInfoEvent({ short_desc: 'UserReasonForDeletion', extraParams });
    try {
      await postLeaveReason(getState().profile.id ?? '', { reason: deletionReason });
      // Once the form has been left, the drawer stays closed; a failure is then still captured but
      // shows no overlay.
      ifInFront(() => setIsConfirmDeleteDrawer(true));
    } catch (error) {
      captureSentryException(error, 'DeletionReasonErrorOccured');
      ifInFront(() => setStatus({ overlayType: ERROR, screen: 'AccountDeletionReason' }));
    } finally {
      // Runs after either outcome and regardless of what is in front, as the loading overlay would
      // otherwise stay on the form.
      setIsSendingReason(false);
    }
  };

  const deleteAccount = async () => {
    logClick('FinalDeleteConfirmation', 'PRIMARY', 'Yes, delete my account');
    // Both changes come before the first await, so they show together: the drawer closes as the
    // loading overlay appears.
    setStatus({ overlayType: LOADING, screen: 'DeletingAccount' });
    setIsConfirmDeleteDrawer(false);
    try {
      // After a success the status stays at loading, because showFarewell replaces the whole flow.
      await deleteAccountAndData({ intent, onDeleted: () => showFarewell(navigation) });
    } catch (error) {
      captureSentryException(error, 'FailedToDeleteAccount');
      setStatus({ overlayType: ERROR, screen: 'FailedToDeleteAccount' });
    }
  };

  return {
    deletionReason,
    // Blank text becomes an empty string, which keeps Continue disabled. Other text is stored
    // untrimmed, so the field does not lose a space while someone types.
    updateDeletionReason: (text: string) => setDeletionReason(text.trim() ? text : ''),
    isConfirmDeleteDrawer,
    setIsConfirmDeleteDrawer,
    status,
    isSendingReason,
    logClick,
    goBack,
    handleDeletionReasonContinue,
    deleteAccount,
  };
};
