import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDecNoSym as withSeparators } from '@/constants/helpers/money';
import { QTC_FLOW_TYPE, QTC_NAV_HEADER_TEXT, type QtcFlowType } from '@/constants/quarterlyTax';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { RadioCheckBox } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { getExpenseStats } from '@/services/transactions/selectors';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { setQtcFlowType } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { BadgeWrapper } from '../intro/BadgeWrapper';
import { DeductionsSoFar } from './DeductionsSoFar';

const { REVIEW_EXPENSE, MANUAL_DEDUCTION } = QTC_FLOW_TYPE;

const REVIEW = 'Review remaining expenses';
const BY_HAND = 'Manually enter business deductions';

/** The rest of the year's expenses can be reviewed, or their deductions entered by hand. */
export const QtcReviewExpenseOptions = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext, totalDeductionsAmount, appYear, qtcFlowType } = useQtcFlowContext();
  const [chosen, setChosen] = useState<QtcFlowType>(
    qtcFlowType === MANUAL_DEDUCTION ? MANUAL_DEDUCTION : REVIEW_EXPENSE,
  );
  const expenses = useSelector(
    ({ transactionsData }) => transactionsData.allYearsExpenses[appYear],
  );
  const total = expenses.length;
  const pending = Object.values(getExpenseStats(expenses)).reduce(
    (sum, { count }) => sum + count,
    0,
  );

  const goOn = () => {
    dispatch(setQtcFlowType(chosen));
    logClickEvent({
      type: CLICK_EVENT_TYPE.OPTION,
      ...(chosen === MANUAL_DEDUCTION
        ? { short_desc: 'qtc_precise_add_manual_business_deductions', text: BY_HAND }
        : {
            short_desc: 'qtc_precise_review_expenses',
            text: REVIEW,
            extraParams: {
              remaining_expenses: pending,
              total_expenses: total,
              total_business_deductions: totalDeductionsAmount,
            },
          }),
    });
    handleNext(navigation, 'QtcReviewExpenseOptions', { qtcFlowType: chosen });
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={QTC_NAV_HEADER_TEXT}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
    >
      <DeductionsSoFar amount={totalDeductionsAmount} appYear={appYear} />
      <View role="radiogroup" style={optionStyles.options}>
        <BadgeWrapper badge="Recommended">
          <RadioCheckBox
            optionId={REVIEW_EXPENSE}
            checked={chosen === REVIEW_EXPENSE}
            onPress={setChosen}
          >
            <Text fontWeight="SemiBold">{REVIEW}</Text>
            <Text type="S">
              {`(${withSeparators(pending)} of ${withSeparators(total)} pending)`}
            </Text>
            <Text type="S" color={themeColor.silver} style={optionStyles.hint}>
              Estimate is more accurate if you have linked all your accounts
            </Text>
          </RadioCheckBox>
        </BadgeWrapper>
        <RadioCheckBox
          optionId={MANUAL_DEDUCTION}
          checked={chosen === MANUAL_DEDUCTION}
          onPress={setChosen}
        >
          <Text fontWeight="SemiBold">{BY_HAND}</Text>
          <Text type="S" color={themeColor.silver} style={optionStyles.hint}>
            You can estimate annual deductions based on individual category
          </Text>
        </RadioCheckBox>
      </View>
    </VelmorScreen>
  );
};

const optionStyles = StyleSheet.create({
  options: { gap: 16, marginTop: 32, marginBottom: 24 },
  hint: { marginTop: 8 },
});
