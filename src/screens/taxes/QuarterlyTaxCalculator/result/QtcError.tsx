import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { getQTCFailCaseEvents } from '@/constants/helpers/errors';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { APP_FLOWS } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { getCalendlyEventDetails } from '@/services/api/cpa';
import { notifyError } from '@/services/notices';

const CONSULT = 'Consult our Tax CPA';
const CONSULT_EVENT = 'QTCOnPressConsultOurTaxCPA';

const logConsult = (short_desc: string) =>
  logClickEvent({ short_desc, text: CONSULT, type: CLICK_EVENT_TYPE.PRIMARY });

type Props = { errorMessage: string; backNavigation: () => void };

/** The backend cannot estimate this case, so a CPA offers to. */
export const QtcError = ({ errorMessage, backNavigation }: Props) => {
  const ifInFront = useIfInFront();
  const navigation = useAppNavigation();
  const [isLoading, setIsLoading] = useState(false);
  useBackHandler(backNavigation);
  const failure = getQTCFailCaseEvents(errorMessage);

  const openCallSchedule = async () => {
    const currentFlow = APP_FLOWS.QtcFlow;
    setIsLoading(true);
    try {
      const [eventData] = (await getCalendlyEventDetails()).data;
      ifInFront(() => {
        if (eventData) navigation.navigate('FileTaxScheduleCallForm', { eventData, currentFlow });
        else
          navigation.navigate('FileTaxScheduleCallIntro', {
            isQuarterlyTaxFlow: true,
            currentFlow,
          });
      });
    } catch {
      ifInFront(() => notifyError('Your calls could not be loaded. Please try again.'));
    } finally {
      setIsLoading(false);
    }
  };
  const consult = () => {
    if (failure) logConsult(`${failure}CPA`);
    logConsult(CONSULT_EVENT);
    webengageTrackEvent(CONSULT_EVENT, { eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS });
    return openCallSchedule();
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={backNavigation}
      middleTitle={QTC_NAV_HEADER_TEXT}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={CONSULT}
      primaryButtonOnPress={consult}
    >
      <View style={errorStyles.content}>
        <Image
          source={
            failure === 'QTCErrorMultipleStates'
              ? assetIndex.multipleStates
              : assetIndex.WorkInProgress
          }
          resizeMode="contain"
          style={errorStyles.picture}
        />
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          {errorMessage}
        </Text>
        <Text center color={themeColor.silver}>
          But we’ve got your back! We’ll offer you a free CPA consultation to get a precise
          estimate.
        </Text>
      </View>
      <LoadingOverlay isVisible={isLoading} screen="ShowQTCalculation" />
    </VelmorScreen>
  );
};

const errorStyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 200, height: 200 },
});
