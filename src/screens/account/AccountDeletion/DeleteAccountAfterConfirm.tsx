/*
 * Shows the farewell after a deletion, with closing the app as the way on. The button and the
 * device's back button both end in close, but the button logs a click first. showFarewell resets
 * the outermost navigator to this screen, so no earlier one lies beneath it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { closeApp } from '@/platform/closeApp';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';

/**
 * The restart time is stored in a callback, which leaves it to closeApp to run it at the right
 * point of the exit.
 */
const close = () => closeApp(() => dispatch(setMachineRestartTime()));

export const DeleteAccountAfterConfirm = () => {
  // There is no screen to return to, so back closes the app as the button does.
  useBackHandler(close);
  const pressClose = () => {
    logClickEvent({
      short_desc: 'CloseAppAfterAccountDelete',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Close the app',
    });
    close();
  };
  return (
    <VelmorScreen
      withoutLogo
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Close the app"
      primaryButtonOnPress={pressClose}
    >
      <View style={styles.content}>
        <Image source={assetIndex.AccountDeleted} style={styles.picture} />
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {'Your Velmor account has\nbeen deleted'}
        </Text>
        <Text center color={themeColor.silver} style={styles.text}>
          We’re sorry to see you go. If you change your mind, you can always create a new account.
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 160, height: 160, resizeMode: 'contain', marginBottom: 16 },
  text: { marginTop: 8 },
});
