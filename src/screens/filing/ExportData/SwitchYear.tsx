/*
 * Offers the previous year when the current one has nothing to export. The year is changed either
 * directly in the store or, if last year's taxes are recorded as filed, through an overlay that
 * asks first. Once `appYear` has changed, the condition in `ExportDataIntro` no longer holds and
 * the introduction is rendered in place of this view.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setCurrentYear } from '@/services/actions/session';
import { type AppYearChangeHandle, AppYearChangeOverlay } from '@/shared/AppYearChangeOverlay';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';

/** In place of the introduction as long as this year has no expenses. */
export const SwitchYear = () => {
  const navigation = useAppNavigation();
  const overlay = useRef<AppYearChangeHandle>(null);
  // The answer is read when the button is pressed, not when the view was rendered, so one saved in
  // between counts. If it is truthy, the year is left untouched here and changes only if the
  // overlay goes through with it.
  const switchYear = () => {
    if (getFiledTaxesAnswerForPrevYear(getState())) overlay.current?.openAppYearChangeOverlay();
    else dispatch(setCurrentYear(APP_PREV_YEAR));
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Export data"
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={`Switch to ${APP_PREV_YEAR}`}
      primaryButtonOnPress={switchYear}
      secondaryButtonTitle="Go to profile"
      secondaryButtonOnPress={() => navigation.goBack()}
    >
      <View style={switchStyles.content}>
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
          {`No expenses found for ${APP_CURR_YEAR}`}
        </Text>
        <Image source={assetIndex.searchNotFound} style={switchStyles.picture} />
        <Text center color={themeColor.silver}>
          {`Add expenses or switch to ${APP_PREV_YEAR} to export your data.`}
        </Text>
      </View>
      <AppYearChangeOverlay ref={overlay} />
    </VelmorScreen>
  );
};

const switchStyles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 160, height: 160 },
});
