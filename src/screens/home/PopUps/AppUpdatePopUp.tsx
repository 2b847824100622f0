/*
 * Covers the app with a request to update, either because the installed version is no longer
 * supported or because a pending link has no screen here. Both reasons are joined into one wish
 * for usePopUp, while props.visible decides whether the overlay is open. The reason also decides
 * the way out: an unknown link can be dropped, an unsupported version leaves just the update
 * button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isCurrentAppVersionSupported, redirectForAppUpdate } from '@/platform/installedBuild';
import { logClickEvent } from '@/services/analytics/events';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { type PopUpProps, usePopUp } from './popUp';

const SCREEN = 'UpdatePopUp';

/**
 * Clears neither the link nor anything else in the store, so whoever returns without having
 * updated still meets the same wish.
 */
const update = () => {
  logClickEvent({
    short_desc: 'UpdateButtonOnClick',
    text: 'Update now',
    type: CLICK_EVENT_TYPE.PRIMARY,
    screen: SCREEN,
  });
  return redirectForAppUpdate();
};

/**
 * Closing works through the store: with the link null, isLinkUnknown turns false and the wish
 * ends. No local state has to be reset.
 */
const dropLink = () => {
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.pendingDeeplinkPath, null));
};

/** For a version that is too old, or that has no screen for a link that somebody followed. */
export const AppUpdatePopUp = (props: PopUpProps) => {
  const isTooOld = useSelector(
    ({ appUpdatePopupStatus }) =>
      !isCurrentAppVersionSupported(appUpdatePopupStatus.minimumSupportedAppVersion),
  );
  // A null link stops at Boolean(link), so hasScreenFor is asked just about a link that exists.
  // With a hasScreenFor that knows 'QTC' alone, 'QTC' raises no wish and 'foo' does.
  const link = useSelector(({ persistedUserData }) => persistedUserData.pendingDeeplinkPath);
  // A link that waits for the sign-in has its screen.
  const isLinkUnknown = Boolean(link) && !props.hasScreenFor(link ?? '');
  // Unlike the resume pop-ups, this wish does not depend on useCanInterrupt.
  usePopUp(props, isTooOld || isLinkUnknown, SCREEN);

  // Being too old wins when both reasons hold: close is then undefined, which removes the cross
  // and gives Overlay no onClose.
  const close = isTooOld ? undefined : dropLink;
  return (
    <Overlay isOpen={props.visible} onClose={close} backdropColor={themeColor.defaultBGColor}>
      <LinearGradient
        colors={[themeColor.velmorGreen20, themeColor.defaultBGColor]}
        end={{ x: 0.7, y: 0.5 }}
        style={StyleSheet.absoluteFill}
      >
        <VelmorScreen
          outerMostStyles={styles.clear}
          headerContainerStyle={styles.clear}
          rightCta={
            close ? (
              <Touchable
                accessibilityLabel="Close"
                hitSlop={tappableArea.imgIcon}
                onPress={close}
                style={styles.close}
              >
                <Icon type="CROSS" size="XS" color={themeColor.white} />
              </Touchable>
            ) : null
          }
          buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
          primaryButtonTitle="Update now"
          primaryButtonOnPress={update}
        >
          <View style={styles.content}>
            <Image source={assetIndex.velmorLogoSquare} accessible={false} style={styles.logo} />
            <Text type="H5" fontWeight="Bold" center accessibilityRole="header">
              There are some cool features waiting for you
            </Text>
            <Text center color={themeColor.silver}>
              Update your app to the latest version for a significantly better experience.
            </Text>
          </View>
        </VelmorScreen>
      </LinearGradient>
    </Overlay>
  );
};

/**
 * The transparent background in clear lets the gradient behind VelmorScreen show through.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  close: { marginRight: 16 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  logo: { width: 64, height: 64, borderRadius: 14 },
});
