/*
 * Shows a loading view until the estimate arrives, then the taxes owed and a notice that leads to
 * the outro. A failure puts an error overlay on the screen, and its button goes back to the
 * questions, where the answers are still in place for another try.
 */
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useBackHandler } from '@/kit/hooks';
import { NoticeFooter } from '@/kit/NoticeFooter';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { LoadingView } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { Estimate } from './components/Estimate';
import type { QTCReengagementScreens } from './flow';
import { useEstimate } from './hooks/useEstimate';

/**
 * Begins the names of the events logged here, as in QTCReengagementResultBack, so changing it
 * renames them in analytics.
 */
const SCREEN = 'QTCReengagementResult';

export const QTCReengagementResult = () => {
  const navigation = useAppNavigation<QTCReengagementScreens>();
  const { data, error } = useEstimate();
  // Shared by the header, the system's back and the button of the error overlay, so leaving after
  // a failure is logged as a back click too.
  const goBack = () => {
    logClickEvent({ short_desc: `${SCREEN}Back`, type: CLICK_EVENT_TYPE.BACK });
    navigation.goBack();
  };
  useBackHandler(goBack);
  const recalculate = () => {
    logClickEvent({
      short_desc: `${SCREEN}ReCalculate`,
      type: CLICK_EVENT_TYPE.TEXT,
      text: 'Recalculate',
    });
    // With pop, navigation returns to the questions already in the stack instead of pushing a
    // second copy. The time makes the param differ on each press, so a second recalculation is not
    // mistaken for the first.
    navigation.navigate('QTCReengagementQuestions', { reInitialize: Date.now() }, { pop: true });
  };
  // On an error without data the loading view stays mounted beneath this overlay.
  const overlayProps = {
    overlayType: OVERLAY_TYPE.ERROR,
    isVisible: Boolean(error),
    onButtonPress: goBack,
  };
  return (
    <VelmorScreen
      useNewBackground
      hasExplicitStatusBar
      withBack
      withoutLogo
      middleTitle="Estimate quarterly taxes"
      onBackPress={goBack}
      screen={SCREEN}
      overlayProps={overlayProps}
      containerStyle={resultStyles.edgeToEdge}
    >
      {data ? (
        <>
          <Estimate {...data} onRecalculate={recalculate} />
          <NoticeFooter
            icon="WARNING_FILLED"
            iconColor={themeColor.velmorYellow}
            ground={themeColor.velmorYellow15}
            background={themeColor.onbRevampBgColor}
            buttonTitle="Learn more"
            logEvent={{ shortDesc: `${SCREEN}LearnMore` }}
            onPress={() => navigation.navigate('QTCReengagementOutro')}
          >
            <Text type="S" color={themeColor.velmorYellow}>
              The IRS demands accuracy, you need to precisely fill deductions
            </Text>
          </NoticeFooter>
        </>
      ) : (
        <LoadingView />
      )}
    </VelmorScreen>
  );
};

/**
 * Lets the scroll view and the notice reach the edges of the screen; Estimate sets the side margin
 * on its own content.
 */
const resultStyles = StyleSheet.create({ edgeToEdge: { marginHorizontal: 0 } });
