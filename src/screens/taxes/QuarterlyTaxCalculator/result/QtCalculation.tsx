import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getOverdueQuarters } from '@/constants/helpers/taxDeadlines';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { getQtcResultScreenExtraParams } from './events';
import { QtcFeedbackDrawer } from './QtcFeedbackDrawer';
import { QtcTaxView } from './QtcTaxView';
import { getUrgency } from './quarter';
import { RecalculateButton } from './RecalculateButton';
import { ResultNotice } from './ResultNotice';
import { useFeedbackPrompt } from './useFeedbackPrompt';

const SUMMARY = 'View your tax summary';

const ZERO =
  'Quarterly taxes can be zero if your total annualized deductions are more than your freelance income or if you owe less than $1000 in annual taxes.';
const PAID = 'They are also zero once you have paid them.';
/** What nobody has told about counts as paid. */
const ALL_DUE =
  'They are also zero once all four were due, as most people have paid them. If you have not, your tax summary says what is overdue.';
const URGENT = {
  overdue:
    'Some of this is overdue and may cost interest, so pay it at once. Your tax summary says how much.',
  today: 'This is due today, so pay it at once.',
};

export const QtCalculation = ({ backNavigation }: { backNavigation: () => void }) => {
  const navigation = useAppNavigation<QtcScreens>();
  const { appYear, qtcResult, qtcFlowType, zeroFederalAndStateTaxes } = useQtcFlowContext();
  const { drawer, goBack, startTimer } = useFeedbackPrompt(backNavigation);
  const isAllDue = getOverdueQuarters(appYear, new Date()).every(Boolean);
  const urgency =
    qtcResult && !zeroFederalAndStateTaxes && getUrgency(qtcResult.quarter_info, appYear);

  const openSummary = () => {
    startTimer();
    navigation.navigate('QtcResultBreakDown');
    logClickEvent({
      short_desc: 'qtc_result_details',
      text: SUMMARY,
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: getQtcResultScreenExtraParams({ result: qtcResult, qtcFlowType }),
    });
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={QTC_NAV_HEADER_TEXT}
      scrollableChildren
      buttonCase={qtcResult?.tax_breakdown ? BUTTON_GROUP.ONLY_TERTIARY : BUTTON_GROUP.NO_BUTTONS}
      tertiaryButtonTitle={SUMMARY}
      tertiaryButtonOnPress={openSummary}
    >
      <View style={resultStyles.content}>
        <View style={resultStyles.heading}>
          <Text type="H6" fontWeight="Bold" accessibilityRole="header">
            Your quarterly tax estimates
          </Text>
          <Text type="S" color={themeColor.silver}>
            *Based on the information you provided
          </Text>
        </View>
        {urgency ? <ResultNotice lines={[URGENT[urgency]]} /> : null}
        {qtcResult ? (
          <QtcTaxView
            qtcResult={qtcResult}
            qtcFlowType={qtcFlowType}
            navigation={navigation}
            showButton={!zeroFederalAndStateTaxes}
          />
        ) : null}
        {qtcResult && zeroFederalAndStateTaxes ? (
          <ResultNotice lines={[ZERO, isAllDue ? ALL_DUE : PAID]} />
        ) : null}
        <RecalculateButton eventText="Want to try again? Recalculate" />
      </View>
      <QtcFeedbackDrawer ref={drawer} qtcResult={qtcResult} qtcFlowType={qtcFlowType} />
    </VelmorScreen>
  );
};

const resultStyles = StyleSheet.create({
  content: { gap: 20, paddingVertical: 16 },
  heading: { gap: 4 },
});
