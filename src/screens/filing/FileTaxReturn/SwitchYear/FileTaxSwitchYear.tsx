/*
 * Offers to switch the app to the filing year before the filing goes on. A press on the primary
 * button reads the filed answer from the store: if the year is not filed, the year is set at once,
 * otherwise the overlay opens and takes over. Both ways end in postAppYearChange, which logs the
 * switch, moves the filing on and shows the toast. Going back by the header or the device sends an
 * event to the filing, while the "Go back" button leads straight to the More tab.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { Text } from '@/kit/Text';
import { useToast } from '@/kit/ToastBar';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setCurrentYear } from '@/services/actions/session';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { type AppYearChangeHandle, AppYearChangeOverlay } from '@/shared/AppYearChangeOverlay';
import { yearSwitched } from '@/shared/YearSwitcher';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT, TAX_FILING_YEAR } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

const SCREEN = 'tax_filing_year';
const SWITCH = `Switch to ${TAX_FILING_YEAR}`;

/** Comes first for those who have another year selected than the one whose return is filed. */
export const FileTaxSwitchYear = ({ navigation }: StepProps<'FiledTaxesPrevYear'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FiledTaxesPrevYear');
  const { showToast } = useToast();
  // Lets switchYear open the overlay; it is null until the overlay is mounted, hence the optional
  // call there.
  const overlay = useRef<AppYearChangeHandle>(null);
  // Kept, or the heading would name the new year while the screen leaves.
  const [yearBefore] = useState(() => getState().appYear);
  // Logs on every focus, not just on the first render. As yearBefore never changes, the callback
  // stays the same and the switch of the year does not log the screen again.
  useFocusEffect(
    useCallback(() => {
      const extraParams = { base_year: yearBefore };
      logInfoEvent({ screen: SCREEN, short_desc: SCREEN, extraParams });
    }, [yearBefore]),
  );
  // Shared by the header and the device's back button, so both leave the step the same way.
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);

  // Does not select the year itself. switchYear does that before calling it, and the overlay gets
  // it as a callback for the other way.
  const postAppYearChange = () => {
    logClickEvent({
      text: SWITCH,
      short_desc: 'tax_filing_switch_base_year',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { switch_to_year: TAX_FILING_YEAR },
    });
    // Moves the filing on first; the toast then tells of the switch.
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
    showToast(yearSwitched(TAX_FILING_YEAR));
  };
  const switchYear = () => {
    // Read from the store at the press, not at the render, so an answer that changed in between is
    // respected.
    if (getFiledTaxesAnswerForPrevYear(getState())) {
      // Nothing is switched yet: closing the overlay without confirming leaves the year as it was.
      overlay.current?.openAppYearChangeOverlay();
      return;
    }
    // The year must be set before the filing moves on, or the next step would start with the old
    // one.
    dispatch(setCurrentYear(TAX_FILING_YEAR));
    postAppYearChange();
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={SWITCH}
      primaryButtonOnPress={switchYear}
      secondaryButtonTitle="Go back"
      secondaryButtonOnPress={() => goTo(navigation, 'tabBarScreens', { screen: 'More' })}
    >
      <View style={styles.content}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {`${yearBefore} tax filing window hasn’t opened yet`}
        </Text>
        <Image accessible={false} source={assetIndex.recycle} style={styles.picture} />
        <Text center>{`Click below to file ${TAX_FILING_YEAR} taxes`}</Text>
      </View>
      <AppYearChangeOverlay ref={overlay} postAppYearChange={postAppYearChange} />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  picture: { flexShrink: 1, width: 80, height: 80, resizeMode: 'contain' },
});
