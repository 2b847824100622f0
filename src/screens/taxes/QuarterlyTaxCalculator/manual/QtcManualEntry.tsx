import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { setQtcManualCategoryExpense } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { EnterCategoryAmountTable } from './EnterCategoryAmountTable';
import { getManualCategoryTotal } from './manualTotal';

const EVENT = 'qtc_estimate_enter_business_deductions_continue';

/** The year's business deductions as one amount, or by category. */
export const QtcManualEntry = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext } = useQtcFlowContext();
  const [isByCategory, setIsByCategory] = useState(false);
  const [single, setSingle] = useState('');
  const [amounts, setAmounts] = useState(() => getState().qtcFlow.categoryWiseExpenses);
  const amount = isByCategory ? getManualCategoryTotal(amounts) : Number(single);

  const goOn = () => {
    logClickEvent({
      short_desc: EVENT,
      screen: EVENT,
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    dispatch(setQtcManualCategoryExpense(amount, amounts));
    handleNext(navigation, 'QtcManualEntry');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={QTC_NAV_HEADER_TEXT}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonDisabled={!(amount > 0)}
      primaryButtonOnPress={goOn}
      containerStyle={entryStyles.aboveButton}
    >
      <KeyboardAwareView contentContainerStyle={entryStyles.content}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Enter your estimated annual business deductions
        </Text>
        <TextInputBox
          type="CURRENCY"
          accessibilityLabel="Estimated annual business deductions"
          placeholder="Enter amount"
          maxLength={15}
          disabled={isByCategory}
          value={single}
          onChangeText={setSingle}
        />
        <View style={entryStyles.mode}>
          <Switch
            accessibilityLabel="Enter deductions based on IRS categories"
            value={isByCategory}
            onChange={() => setIsByCategory(!isByCategory)}
          />
          <Text>{'Enter deductions based on IRS\ncategories'}</Text>
        </View>
        <EnterCategoryAmountTable
          data={amounts}
          enabled={isByCategory}
          onChangeCategoryAmount={(category, text) =>
            setAmounts((others) => ({ ...others, [category]: text }))
          }
        />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const entryStyles = StyleSheet.create({
  aboveButton: { marginBottom: 16 },
  content: { gap: 20, paddingVertical: 16 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
