/*
 * Draws a card that invites the user to the CPA report and leads to one of two screens, depending
 * on how far the report has come. Support and status are read from hooks and the store; a card
 * that does not apply renders nothing.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles/commonStyles';
import { EdgeTag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useIsCpaReportSupported } from '@/shared/hooks/cpaReport';
import { CPA_REPORT_STATUS, getCpaReport } from '@/store/slices/cpaReport';
import { useSelector } from '@/store/useSelector';

const { NOT_STARTED, COUNTER_STARTED } = CPA_REPORT_STATUS;
const LOG = { shortDesc: 'CPAReportIntroCard' };

/** Offers the year's CPA report until it is ready. */
export const CPAReportIntroCard = () => {
  const navigation = useAppNavigation();
  const isSupported = useIsCpaReportSupported();
  // Selects the status alone, so other changes to the report do not redraw the card.
  const status = useSelector((state) => getCpaReport(state).status);
  // Decides both the label and the target: COUNTER_STARTED gives "View" and the counter,
  // NOT_STARTED gives "Explore" and the introduction.
  const isPreparing = status === COUNTER_STARTED;
  // Has to come after the hooks, which must run in the same order on every render. Any status
  // besides these two hides the card.
  if (!isSupported || !(isPreparing || status === NOT_STARTED)) return null;
  return (
    <View style={[commonStyles.card, styles.card]}>
      <EdgeTag text="New" />
      <Text type="L" fontWeight="ExtraBold" center accessibilityRole="header" level={2}>
        CPA report
      </Text>
      <Text type="S" center color={themeColor.silver} style={styles.text}>
        Discover tax-saving strategies personalized just for you
      </Text>
      <Image source={assetIndex.CPAReport} resizeMode="contain" style={styles.picture} />
      <PrimaryButton
        title={isPreparing ? 'View' : 'Explore'}
        logEvent={LOG}
        onPress={() =>
          navigation.navigate(
            isPreparing ? 'CpaReport.CpaReportCounter' : 'CpaReport.CpaReportIntroduction',
          )
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 8, paddingTop: 28 },
  // Narrow enough for two even lines.
  text: { paddingHorizontal: 48 },
  picture: { width: '100%', marginTop: 30, marginBottom: 42 },
});
