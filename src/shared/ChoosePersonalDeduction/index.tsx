/*
 * Puts the standard and the itemized deduction side by side as two cards and passes the chosen one
 * to the caller. The amounts come from the expense summary, which also goes to the surrounding
 * screen. Both cards get their buttons from one helper, so a choice is logged and handed on in the
 * same way whichever card is pressed. Nothing is stored here: saving, and the loader shown
 * meanwhile, belong to the caller.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { DEDUCTION_OPTIONS, type DeductionOption } from '@/constants/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { useExpenseSummary } from '../ExpenseSummary';
import { DeductionScreen, personalOptions } from '../PersonalDeduction';
import { DeductionCard } from './DeductionCard';

const SCREEN = 'itemvsstandselection';
/**
 * Looked up by the chosen option, so the keys have to equal the option values; a further option
 * needs its own entry.
 */
const CLICKS = { STANDARDIZE: 'stand_selection', SCHEDULE_A: 'itemized_selection' };

type Props = {
  appFlow: 'FileTaxReturn' | 'QtcFlow';
  /** The caller is saving the choice. */
  showLoader?: boolean;
  onPressDeductionOption: (option: DeductionOption) => unknown;
  showViewDetails?: boolean;
  onPressViewDetails?: (option: DeductionOption) => void;
};

/** Lets people take the standard deduction or the itemized one, and says which is higher. */
export const ChoosePersonalDeduction = (props: Props) => {
  const { appFlow, showViewDetails = true, onPressViewDetails } = props;
  const summary = useExpenseSummary();
  // The cards compare these two strictly: with 15000 standard and 18000 itemized the itemized card
  // is recommended, and with equal amounts neither is.
  const { Standard, Itemized } = personalOptions(summary.summaryItemizedData);
  // The stable callback keeps a re-render from tracking the screen again while it has focus;
  // coming back to the screen does track it.
  useFocusEffect(useCallback(() => trackScreenOpen(SCREEN), []));

  const actionsOf = (option: DeductionOption, buttonTitle: string) => ({
    buttonTitle,
    onProceed: () => {
      logClickEvent({
        short_desc: CLICKS[option],
        type: CLICK_EVENT_TYPE.PRIMARY,
        text: buttonTitle,
        screen: SCREEN,
        extraParams: { deduction_method: option, flow: appFlow },
      });
      // Returned rather than just called, so that a promise from the caller reaches the button
      // through onProceed.
      return props.onPressDeductionOption(option);
    },
    onViewDetails: showViewDetails ? () => onPressViewDetails?.(option) : undefined,
  });
  return (
    <DeductionScreen
      summary={summary}
      logName={SCREEN}
      middleTitle="Personal deduction"
      showLoader={props.showLoader}
    >
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" style={styles.heading}>
        Choose either standard or itemized deductions
      </Text>
      <DeductionCard
        title="Standard deduction"
        amount={Standard}
        isRecommended={Standard > Itemized}
        {...actionsOf(DEDUCTION_OPTIONS.STANDARDIZE, 'Proceed with Standard')}
      />
      <Text center color={themeColor.silver} style={styles.or}>
        OR
      </Text>
      <DeductionCard
        title="Schedule A (itemized) deductions"
        amount={Itemized}
        isRecommended={Itemized > Standard}
        {...actionsOf(DEDUCTION_OPTIONS.SCHEDULE_A, 'Proceed with Itemized')}
      />
    </DeductionScreen>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 32 },
  or: { marginVertical: 20 },
});
