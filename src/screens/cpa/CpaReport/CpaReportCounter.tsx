/*
 * Shows how long a CPA report still takes, and a button to open it once the counter has ended.
 * useRequestedReport supplies the load status and whether a report was requested at all, and
 * useCpaReportCounter the remaining time. The countdown itself is wrapped so that its appearance
 * is posted to the backend, which is why it must not be rendered too early.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useNavigateToCpaReportWebView } from '@/shared/hooks/cpaReport';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { Counter } from './components/Counter';
import { useCpaReportCounter } from './hooks/useCpaReportCounter';
import { useRequestedReport } from './hooks/useRequestedReport';

/** The backend takes its first sight for the request of a report. */
const Countdown = withPostScreenVisited(
  ({ isCounterEnded, ...remaining }: ReturnType<typeof useCpaReportCounter>) => (
    <>
      <Image source={assetIndex.CPAReport} style={styles.picture} />
      <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
        {isCounterEnded ? 'Your CPA report is ready' : 'Your CPA report is being prepared'}
      </Text>
      <Counter {...remaining} />
    </>
  ),
  VISITED_SCREEN_NAMES_IN_BACKEND.CPA_REPORT_TIMER,
);

export const CpaReportCounter = ({ navigation }: ScreenProps<'CpaReport.CpaReportCounter'>) => {
  const { status, isRequested } = useRequestedReport();
  const counter = useCpaReportCounter();
  const { navigateToCpaReportWebView } = useNavigateToCpaReportWebView();
  // A failed load changes the overlay from loading to error; its button goes back.
  const isFailed = status === REDUX_STATUS.FAILED;
  // The overlay stays until the report has loaded and is known to be requested. The same
  // isRequested guards Countdown below: rendering it without a request would itself ask the
  // backend for a report. It also guards the Continue button, so an ended counter alone does not
  // show it.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      screen="CpaReportCounter"
      overlayProps={{
        overlayType: isFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: status !== REDUX_STATUS.SUCCEEDED || !isRequested,
        onButtonPress: navigation.goBack,
      }}
      containerStyle={styles.content}
      buttonCase={
        isRequested && counter.isCounterEnded ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS
      }
      primaryButtonTitle="Continue"
      primaryButtonOnPress={navigateToCpaReportWebView}
      primaryLogEvent={{ shortDesc: 'CpaReportCounterContinue' }}
    >
      {isRequested ? <Countdown {...counter} /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 200, height: 200, marginBottom: 16, resizeMode: 'contain' },
});
