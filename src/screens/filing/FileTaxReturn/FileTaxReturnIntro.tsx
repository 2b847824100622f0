/*
 * Shows the opening page of the filing and, on Next, writes the filing year to the backend before
 * the flow moves on. The screen names no target route: it sends back and primary events to the
 * filing navigation, which is bound to this step's name. While the write runs, the loader is
 * shown.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT, TAX_FILING_YEAR } from './data/vocabulary';
import { useFileTaxReturnContext } from './FileTaxReturnContext';
import type { StepProps } from './flow';
import { useStatusWrite } from './hooks/useStatusWrite';

/** Where a filing begins that the backend knows nothing of yet. */
export const FileTaxReturnIntro = ({ navigation }: StepProps<'FileTaxReturnIntro'>) => {
  const { appYear, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxReturnIntro');
  const { isSaving, save } = useStatusWrite();
  const whenInFront = useWhenInFront();
  // The header's back button and useBackHandler share this function, so both ways back send the
  // same event.
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);

  // The click is logged before the write, so attempts whose write fails are logged too.
  const start = async () => {
    logClickEvent({
      text: 'Next',
      short_desc: 'TaxFilingStart',
      type: CLICK_EVENT_TYPE.PRIMARY,
      platformsInfo: { uxcam: true },
    });
    // Only the year is written, without a status. If save does not report success, no event is
    // sent and people stay on this page, where they can press Next again. The event goes through
    // whenInFront because the write takes time and the screen may no longer be the one in view
    // when it ends.
    if (await save({ app_year: appYear }))
      whenInFront(() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK));
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={start}
    >
      <View style={styles.content}>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          {`File your ${TAX_FILING_YEAR} tax return`}
        </Text>
        <Image accessible={false} source={assetIndex.taxIncome} style={styles.picture} />
        <View style={styles.texts}>
          <Text fontWeight="SemiBold" center>
            Covers federal and state taxes.
          </Text>
          <Text fontSize={15} center color={themeColor.offWhite}>
            Our expert CPA team will file your taxes.
          </Text>
        </View>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
  },
  picture: { width: 80, height: 80 },
  texts: { gap: 8 },
});
