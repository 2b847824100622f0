/*
 * Counts down to the CPA report and then offers a button that leads to it. The store's status
 * governs the overlay, while the counter hook governs the title and the button, and neither waits
 * for the other. The export is the screen wrapped by withPostScreenVisited, with the name under
 * which the backend knows it.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { useNavigateToCpaReportWebView } from '@/common/hooks/cpaReport';
import type { ScreenProps } from '@/common/navigation/types';
import { withPostScreenVisited } from '@/common/navigation/withPostScreenVisited';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/classification';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { useSelector } from '@/store/useSelector';
import { Counter } from './components/Counter';
import { useCpaReportCounter } from './hooks/useCpaReportCounter';

const Screen = ({ navigation }: ScreenProps<'CpaReport.CpaReportCounter'>) => {
  const status = useSelector((state) => state.cpaReport.status);
  // The end flag is split off for the title and the button. Whatever else the hook returns goes to
  // Counter, so a field added to the hook becomes a prop there.
  const { isCounterEnded, ...remaining } = useCpaReportCounter();
  const { navigateToCpaReportWebView } = useNavigateToCpaReportWebView();
  // Every status but SUCCEEDED keeps the overlay up: FAILED shows the error kind, any other the
  // loading kind. Its button goes back in both cases.
  const isFailed = status === REDUX_STATUS.FAILED;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      screen="CpaReportCounter"
      overlayProps={{
        overlayType: isFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: status !== REDUX_STATUS.SUCCEEDED,
        onButtonPress: navigation.goBack,
      }}
      containerStyle={styles.content}
      buttonCase={isCounterEnded ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={navigateToCpaReportWebView}
      primaryLogEvent={{ shortDesc: 'CpaReportCounterContinue' }}
    >
      <Image source={assetIndex.CPAReport} style={styles.picture} />
      <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
        {isCounterEnded ? 'Your CPA report is ready' : 'Your CPA report is being prepared'}
      </Text>
      <Counter {...remaining} />
    </VelmorScreen>
  );
};

/**
 * Wrapped once at module level, so the component keeps its identity. Wrapped during a render, it
 * would be a new component each time and the screen would remount.
 */
export const CpaReportCounter = withPostScreenVisited(
  Screen,
  VISITED_SCREEN_NAMES_IN_BACKEND.CPA_REPORT_TIMER,
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 200, marginBottom: 16 },
});
