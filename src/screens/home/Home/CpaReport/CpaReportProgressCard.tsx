/*
 * Draws a pressable card for a finished CPA report, with the next recommended step and a bar of
 * completed steps. It appears at COUNTER_ENDED, a status at which the introducing card hides, so
 * the two do not show together. A press opens the report in its web view.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useIsCpaReportSupported, useNavigateToCpaReportWebView } from '@/shared/hooks/cpaReport';
import { CPA_REPORT_STATUS, getCpaReport } from '@/store/slices/cpaReport';
import { useSelector } from '@/store/useSelector';
import { SmallText } from '../components/SmallText';

const LOG = { shortDesc: 'CPAReportProgressCard' };
/**
 * Used for the track and for the filled part, which keeps the two in proportion.
 */
const BAR_WIDTH = 138;

const Steps = ({ done, total }: { done: number; total: number }) => {
  // With 3 of 8 steps the share is 0.375 and the filled part 51.75 wide. A total of 0 gives an
  // empty bar instead of a division by zero, and more steps done than there are still fill it just
  // to the end, though the label shows the raw numbers.
  const share = total > 0 ? Math.min(done / total, 1) : 0;
  return (
    <View style={styles.steps}>
      <View style={styles.bar}>
        <View style={[styles.filled, { width: BAR_WIDTH * share }]} />
      </View>
      <Text type="XS" fontWeight="SemiBold">{`${done}/${total}`}</Text>
    </View>
  );
};

/** Leads to the year's finished CPA report, and says how far the user has followed it. */
export const CpaReportProgressCard = () => {
  const isSupported = useIsCpaReportSupported();
  const report = useSelector(getCpaReport);
  const { navigateToCpaReportWebView } = useNavigateToCpaReportWebView();
  // Counts may be absent even in a finished report; they then read as 0/0 below.
  if (!isSupported || report.status !== CPA_REPORT_STATUS.COUNTER_ENDED) return null;
  return (
    <View>
      <SmallText text="Your CPA report" />
      <Touchable logEvent={LOG} onPress={navigateToCpaReportWebView} style={styles.card}>
        <Image
          source={assetIndex.CPAReportWithoutGlow}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text type="BASE" fontWeight="ExtraBold">
            CPA Report
          </Text>
          <Text type="S" fontWeight="SemiBold">
            {report.next_recommended_step}
          </Text>
          <Steps done={report.completed_steps ?? 0} total={report.total_steps ?? 0} />
        </View>
        <Icon type={Icon.TYPE.CIRCLE_CHEVRON_RIGHT} color={themeColor.white} />
      </Touchable>
    </View>
  );
};

/**
 * The track clips its content, so the square filled part takes on the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 20,
    paddingLeft: 28,
    paddingRight: 16,
    backgroundColor: themeColor.black90,
    borderRadius: 12,
  },
  picture: { width: 64, height: 80 },
  texts: { flex: 1, gap: 12 },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: {
    width: BAR_WIDTH,
    height: 8,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: themeColor.black70,
  },
  filled: { height: 8, backgroundColor: themeColor.velmorGreen },
});
