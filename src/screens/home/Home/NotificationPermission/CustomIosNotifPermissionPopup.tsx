/*
 * Shows a full-screen request for notifications in a modal when the caller wants it and
 * canShowPopup agrees. The outer component only decides, while Content holds the layout, the
 * opening event and the buttons. Pressing a button calls permissionAnswers, which records the
 * answer in the store, and the selector here then decides again whether the pop-up stays.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { BackAwareModal } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { trackPopUpOpen } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { canShowPopup } from './canShowPopup';
import { allowNotifications, refuseNotifications } from './permissionAnswers';

/**
 * Windows lower than this get less space at the top: a height of 667 gives a padding of 50, while
 * 800 and above give 100.
 */
const LOW_WINDOW = 800;

const Content = () => {
  const { height, width } = useWindowDimensions();
  // "Not now" is offered only while no earlier showing is recorded; afterwards "Allow
  // notification" is the only button.
  const isFirst = useSelector(({ popUpDetails }) => popUpDetails.popupShownAt === null);
  // Content is mounted only while the pop-up is shown, so the empty dependency list ties the event
  // to each opening. The values are read from the store at that moment, not subscribed to, so
  // later changes do not send it again.
  useEffect(() => {
    const { customIosNotifPopupCount, userNotificationResponse } = getState().popUpDetails;
    trackPopUpOpen({
      short_desc: 'CustomIOSNotificationPopup',
      extraParams: {
        customIosNotificationPopupCount: customIosNotifPopupCount,
        userResponse: userNotificationResponse,
        moreInfoUserResponse: '0:not determined,1:denied,2:approved',
        moreInfo: 'iOS Only Event',
      },
    });
  }, []);
  return (
    <View style={[styles.screen, { paddingTop: height < LOW_WINDOW ? 50 : 100 }]}>
      <Image
        source={assetIndex.velmorLogo}
        resizeMode="contain"
        style={{ width: width * 0.4, height: 25 }}
      />
      <Image source={assetIndex.notificationBellIcon} style={styles.bell} />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        Stay on top of deductions
      </Text>
      <Text type="BASE" center>
        Review deductions on the go through up to date notifications
      </Text>
      <Animation
        source={animationIndex.teachNotificationUse}
        loop
        style={[styles.animation, { maxHeight: height * 0.3 }]}
      />
      <View style={styles.buttons}>
        <PrimaryButton title="Allow notification" onPress={allowNotifications} />
        {isFirst ? <SecondaryButton title="Not now" onPress={refuseNotifications} /> : null}
      </View>
    </View>
  );
};

/** Asks for notifications before the system does, which asks only once. */
export const CustomIosNotifPermissionPopup = ({ isVisible }: { isVisible: boolean }) => {
  // With isVisible false the store conditions are not checked at all. canShowPopup depends on the
  // current time, but the selector runs on renders and store changes, so time passing does not by
  // itself close the pop-up.
  const canShow = useSelector((state) => isVisible && canShowPopup(state));
  if (!canShow) return null;
  return (
    <BackAwareModal animationType="fade">
      <Content />
    </BackAwareModal>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: '5%',
    paddingBottom: 36,
    backgroundColor: themeColor.defaultBGColor,
  },
  bell: { marginTop: 38 },
  animation: { width: '100%', flex: 1 },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 'auto' },
});
