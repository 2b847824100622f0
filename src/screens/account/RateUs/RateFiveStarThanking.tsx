/*
 * Thanks the user and offers the store page for a review, or a way home. Writing a review switches
 * off the stored flag for the prompt at a later start, while skipping leaves that flag as it is,
 * so the prompt can still come. Back returns to the screen below, whereas skipping leaves the
 * rating altogether.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { device } from '@/platform/device';
import { openStorePage } from '@/platform/storePage';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { moveToHomeScreen } from './data/leave';

/**
 * Every platform other than iOS counts as Play. The word goes into the button title, the logged
 * text and the name of the error report, as in "NavigationToPlayStoreFailed".
 */
const store = () => (device.isIOS ? 'App' : 'Play');

/**
 * The flag is cleared before the store is opened, so it stays off even if the opening fails.
 */
const writeReview = async () => {
  // The review prompt of a later start has become needless.
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.showNativeRatingsOnAppLaunch, false));
  logClickEvent({
    short_desc: 'RatingsWriteReview',
    text: `Write review on ${store()} store`,
    type: CLICK_EVENT_TYPE.PRIMARY,
  });
  // The await keeps a rejection inside the try; a promise returned without it would slip past the
  // catch. On failure the user gets a message and stays on this screen, where the button can be
  // pressed again.
  try {
    await openStorePage({ toReview: true });
  } catch (error) {
    captureSentryException(error, `NavigationTo${store()}StoreFailed`);
    notifyError('The store could not be opened.');
  }
};

/** Sends those who gave five stars on to the store. */
export const RateFiveStarThanking = ({
  navigation,
  route,
}: ScreenProps<'RateFiveStarThanking'>) => {
  // One handler serves the device's back and the arrow in the bar, so both lead to the same place.
  const goBack = useGoBack();
  useBackHandler(goBack);
  // The flow may be missing from the params; moveToHomeScreen is then called without one.
  const skip = () => {
    moveToHomeScreen(navigation, route.params?.flowType);
    logClickEvent({
      short_desc: 'StoreRatingsNotNow',
      text: 'Skip for now',
      type: CLICK_EVENT_TYPE.TERTIARY,
    });
  };
  return (
    <VelmorScreen
      screen="RateFiveStarThanking"
      withBack
      onBackPress={goBack}
      withoutLogo
      middleTitle="Rate the app"
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={`Rate us on ${store()} Store`}
      primaryButtonOnPress={writeReview}
      tertiaryButtonTitle="Skip for now"
      tertiaryButtonOnPress={skip}
    >
      <View style={styles.content}>
        <Image source={assetIndex.ratingsV3Star} style={styles.picture} aria-hidden />
        <Text type="H6" fontWeight="SemiBold" center>
          {'Thanks for your\nfeedback!'}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 130, height: 130 },
});
