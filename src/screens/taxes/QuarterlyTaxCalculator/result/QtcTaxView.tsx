/*
 * Shows the federal tax and below it the state tax, each with a button that leads to its payment
 * page. The estimate, the method and the navigation all come in through props, and a press hands
 * them to `openPayment` together with the payee.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import type { AppNavigation } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { openPayment, type Payee } from './payment';
import { QuarterBadge } from './QuarterBadge';
import { TaxToPay } from './TaxToPay';

type Props = {
  qtcResult: QtcResult;
  qtcFlowType: QtcFlowType;
  /** In a sheet no navigation is at hand. */
  navigation: Pick<AppNavigation, 'dispatch'>;
  /**
   * When false, TaxToPay gets no `onPay` and draws no button.
   */
  showButton?: boolean;
  showTopBadge?: boolean;
  /**
   * Replaces the default ground instead of being added to it, so padding and corners have to be
   * given again if they are wanted.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Also the order on the screen; the dividing line is drawn before the state, so the state has to
 * stay second.
 */
const PAYEES: Payee[] = ['federal', 'state'];

/** What to pay to the IRS and to the state, until when and where. */
export const QtcTaxView = (props: Props) => {
  const { qtcResult, qtcFlowType, navigation, showButton = true, showTopBadge = true } = props;
  const { containerStyle = viewStyles.ground } = props;
  return (
    <View style={[viewStyles.view, containerStyle]}>
      {showTopBadge ? <QuarterBadge quarter={qtcResult.quarter_info} /> : null}
      {PAYEES.map((payee) => (
        <Fragment key={payee}>
          {payee === 'state' ? <View style={viewStyles.line} /> : null}
          <TaxToPay
            payee={payee}
            result={qtcResult}
            onPay={
              showButton
                ? () => openPayment(navigation, { payee, result: qtcResult, qtcFlowType })
                : undefined
            }
          />
        </Fragment>
      ))}
    </View>
  );
};

const viewStyles = StyleSheet.create({
  view: { gap: 16 },
  ground: { padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  line: { height: 1, backgroundColor: themeColor.black70 },
});
