/*
 * Confirms that the report request has gone out and ends the flow. Mounting clears the tax report
 * state in the store. The button and the back handler share one function, which resets the
 * outermost navigator to the profile tab.
 */
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { outermost } from '@/kit/navigation/outermost';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { RESET_TAX_REPORT } from '@/store/actionTypes';
import { dispatch } from '@/store/storeRef';

export const RequestSentToCpa = ({
  navigation,
}: ScreenProps<'velmor.TaxReport.RequestSentToCpa'>) => {
  useEffect(() => {
    // By now the request has been answered. The reset brings the slice back to `{ loading: false,
    // called: false }`, so a later visit does not start from the old result.
    dispatch({ type: RESET_TAX_REPORT });
  }, []);
  // The nested `state` picks the tab; without it the tab bar would open at its initial one. With a
  // single route at index 0 nothing is left beneath to go back to.
  const goToProfile = () =>
    outermost(navigation).reset({
      index: 0,
      routes: [{ name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.more }] } }],
    });
  // Back to the form would look as if nothing had been sent.
  useBackHandler(goToProfile);
  return (
    <VelmorScreen
      withoutLogo
      scrollableChildren
      wrapperStyles={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Go to profile"
      primaryButtonOnPress={goToProfile}
    >
      <Image source={assetIndex.cpaStamp} style={styles.picture} />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        Request sent to CPA team
      </Text>
      <Text type="BASE" center color={themeColor.silver}>
        A qualified member of our tax CPA team will analyze and create a personalized in-depth tax
        report for you within 2 business days.
      </Text>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 120, height: 120, marginVertical: 32 },
});
