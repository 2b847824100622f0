/*
 * Explains that the selected tax year cannot be paid for now and offers to switch to the one that
 * can. Accepting changes the year for the whole app, not just here, and goes on inside the
 * calculator; declining leads to the tab bar screens.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setCurrentYear } from '@/services/actions/session';
import { yearSwitched } from '@/shared/YearSwitcher';
import { dispatch, getState } from '@/store/storeRef';
import { dropFinishedEstimate } from '../flow/estimateBasis';
import { getQtcResult } from '../flow/figures';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';

/** Stands first when another tax year is selected than the one for which people pay now. */
export const QtcSwitchYear = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { appYear, qtcYearRef } = useQtcFlowContext();
  const { showToast } = useToast();
  // Changing a ref causes no render, so this relies on the year being settled before the screen is
  // shown.
  const qtcYear = qtcYearRef.current;
  // With 2024 selected and 2025 payable, 2024 is closed; with 2025 selected and 2024 payable, 2025
  // has not yet opened.
  const reason = appYear < qtcYear ? 'is closed' : 'has not yet opened';

  // The order matters: the year is set first, then a finished estimate is dropped, and only then
  // is the store asked for a result, so one that was just dropped is not shown.
  const switchYear = () => {
    dispatch(setCurrentYear(qtcYear));
    dropFinishedEstimate();
    // Replaces this screen rather than pushing onto it, so going back does not return to a
    // question already settled.
    navigation.replace(getQtcResult(getState()) ? 'ShowQTCalculation' : 'QuarterlyTax');
    showToast(yearSwitched(qtcYear));
  };
  return (
    <VelmorScreen
      withBack
      onBackPress={() => goTo(navigation, 'tabBarScreens')}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={`Switch to ${qtcYear}`}
      primaryButtonOnPress={switchYear}
      secondaryButtonTitle="Go back"
      secondaryButtonOnPress={() =>
        goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.more })
      }
    >
      <View style={switchStyles.content}>
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
          {`The ${appYear} quarterly estimated tax payment window ${reason}.`}
        </Text>
        <Image source={assetIndex.taxYear} style={switchStyles.picture} />
        <Text center color={themeColor.silver}>
          {`Click below to estimate ${qtcYear} taxes`}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const switchStyles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { flexShrink: 1, width: 160, height: 160, resizeMode: 'contain' },
});
