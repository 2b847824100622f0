/*
 * Shows a plain introduction with one button and reports what the user does as filing events. Back
 * and Next do not name a target screen: each sends its event through the navigation made for this
 * step. The way back from the header and from the device share one handler, so they end in the
 * same place.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

/** Comes before the flow that asks for what some deductions still lack. */
export const FileTaxMissingL2Intro = ({ navigation }: StepProps<'FileTaxMissingL2Intro'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxMissingL2Intro');
  // Shared by the header arrow and the device's back button; a change for one that left out the
  // other would split the two ways back.
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);
  // Logs the click before the filing event goes out, so the entry does not depend on what the
  // navigation does.
  const goOn = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'FileTaxMissingL2Intro', text: 'Next', type });
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
    >
      <View style={styles.content}>
        <Image
          accessible={false}
          source={assetIndex.additionalInformation}
          style={styles.picture}
        />
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Add a few more deduction details for the most accurate possible tax return.
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  picture: { width: 80, height: 80 },
});
