/*
 * Opens the payment page of the IRS or of the state and reports how that went. The payee selects
 * everything: the button's title and the event names from PAYMENTS, and the address from the
 * estimate. An opened page is logged as a click and may be followed by the request for a rating,
 * while an error is reported under the event's name with `Failed` added.
 */
import { StackActions } from '@react-navigation/native';
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import type { QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import type { AppNavigation } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent, webengageTrackEvent } from '@/services/analytics/sinks';
import { openWebPage } from '@/services/openWebPage';
import { canTriggerAppRatingFlow } from '@/services/ratingRules';
import { getQtcResultScreenExtraParams } from './events';

const PAYMENTS = {
  federal: { title: 'Go to the IRS', event: 'ClickPayIRSNow', screen: 'QTCWhatNext' },
  state: {
    title: 'Go to state website',
    event: 'ClickPayStateTaxNow',
    screen: 'QTCalculation',
  },
};
export type Payee = keyof typeof PAYMENTS;

export const getPaymentTitle = (payee: Payee) => PAYMENTS[payee].title;

type Payment = { payee: Payee; result: QtcResult; qtcFlowType: QtcFlowType };

/** Opens the page on which to pay; who comes back from it may be asked for a rating. */
export const openPayment = (navigation: Pick<AppNavigation, 'dispatch'>, payment: Payment) => {
  const { payee, result, qtcFlowType } = payment;
  const { title, event, screen } = PAYMENTS[payee];
  // Reads `federal_tax_payment_url` for `federal`, so the keys of PAYMENTS have to match the
  // prefixes of the fields in QtcResult.
  const url = result[`${payee}_tax_payment_url`];
  const extraParams = getQtcResultScreenExtraParams({ result, qtcFlowType });
  const hasOpened = openWebPage(url, (error) =>
    captureSentryEvent(`${event}Failed`, {
      errorMessage: error instanceof Error ? error.message : String(error),
      qtcResult: { url, ...extraParams },
    }),
  );
  // When no page has opened, no click is counted and no rating is asked for.
  if (!hasOpened) return;
  logClickEvent({ short_desc: event, type: CLICK_EVENT_TYPE.PRIMARY, text: title, extraParams });
  webengageTrackEvent(event, { screen, eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS });
  if (canTriggerAppRatingFlow())
    navigation.dispatch(StackActions.push('AppRateAndFeedback', { flowType: 'QTC' }));
};
