/*
 * Asks for a last yes and then deletes the account, for people who bring their reason along as a
 * route parameter. Confirming sends the reason first and goes on to the deletion if that succeeds.
 * The status shows a held loading overlay meanwhile and an error overlay after a failure. It is
 * local to this screen, which does without the context of the longer flow.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { BottomContainer, BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { CompStatusOverlay, LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { deleteAccount } from '@/services/actions/accountDeletion';
import { fetchProfileIfNeeded } from '@/services/actions/profile';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postLeaveReason } from '@/services/api/users';
import { dispatch, getState } from '@/store/storeRef';
import { goToTab, showFarewell } from './data/ways';

const SCREEN = 'DeleteAccountConfirmation';
const CONFIRM = 'Yes, delete my account';

export const DeleteAccountConfirmation = ({ navigation, route }: ScreenProps<typeof SCREEN>) => {
  // The route can be opened without parameters; the reason is then empty and the categories are
  // undefined.
  const { leaveReason = '', reasonCategories } = route.params ?? {};
  // Goes from idle to deleting, and after a failure to failed and back to idle. A success leaves
  // it at deleting, since the farewell replaces the screen.
  const [status, setStatus] = useState<'idle' | 'deleting' | 'failed'>('idle');
  useBackHandler(useGoBack());
  // confirm takes the user's id from the stored profile, so the screen asks for the profile as it
  // opens. void keeps the effect from returning a value, which React would take for a cleanup.
  useEffect(() => void dispatch(fetchProfileIfNeeded()), []);

  const confirm = async () => {
    logClickEvent({
      short_desc: 'delete_account',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: CONFIRM,
      platformsInfo: { uxcam: true, firebase: false },
    });
    setStatus('deleting');
    try {
      // The id is read at the time of the press, not of the render, so a profile that arrived in
      // between counts.
      await postLeaveReason(getState().profile.id ?? '', {
        reason: leaveReason,
        reason_categories: reasonCategories,
      });
      // Not reached when the reason could not be sent, so a failure there leaves the account
      // alone. The farewell hangs on onDeleted and not on the line after the await, which lets
      // deleteAccount choose the moment.
      await deleteAccount({ onDeleted: () => showFarewell(navigation) });
    } catch (error) {
      captureSentryException(error, 'DeleteAccountAPICallsHandler', {
        moreInfo: "Either of these APIs failed. 'postLeaveReason' or 'deleteUserAccount'",
        component: SCREEN,
      });
      // Both requests end up here. The overlay's button sets the status back to idle, and a new
      // press on the confirmation repeats both, the reason included.
      setStatus('failed');
    }
  };

  return (
    <SafeArea style={styles.screen}>
      <View style={styles.box}>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Final Confirmation
        </Text>
        <Text center>
          {
            'Velmor will delete your profile, linked bank accounts, deductions, CPA calls and all other data and reports associated with this account.\n\n Do you wish to continue?'
          }
        </Text>
        <BottomContainer
          buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
          primaryButton={{ title: CONFIRM, onPress: confirm }}
          secondaryButton={{
            title: 'Don’t delete',
            // Resets to the More tab, so this screen does not stay in the history.
            onPress: () => goToTab(navigation, TAB_BAR_ROUTE_NAMES.more),
          }}
          bottomContainerStyle={styles.buttons}
        />
      </View>
      <LoadingOverlay isVisible={status === 'deleting'} isHeld screen={SCREEN} />
      <CompStatusOverlay
        overlayType={OVERLAY_TYPE.ERROR}
        isVisible={status === 'failed'}
        screen={SCREEN}
        buttonTitle="Go Back"
        onButtonPress={() => setStatus('idle')}
      />
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
  box: {
    width: '80%',
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: themeColor.cardBlack,
  },
  buttons: { marginHorizontal: 0, marginBottom: 0 },
});
