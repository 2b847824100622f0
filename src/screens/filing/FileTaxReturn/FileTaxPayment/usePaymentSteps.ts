/*
 * Decides what the drawer's button does and saves the chosen payment method. The stored account is
 * fetched into the filing context first, and the press handlers read it from there. A refund needs
 * a complete account and then goes to the next page or ends. A due paid by direct debit needs the
 * account too, and any other way of paying has to be agreed to in the sheet first. Both kinds of
 * due go through handleSavePaymentMethod, which leads on only after the backend has accepted the
 * method.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useOnReturn, useQuery, useWhenInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { getBankAccountDetails, patchTaxPaymentMethod } from '@/services/api/taxEngine';
import { notify } from '@/services/notices';
import { notifyNotSaved } from '../data/notSaved';
import {
  isAccountComplete,
  isAccountFor,
  TAX_DUE_PAYMENT_METHOD as METHOD,
  TAX_PAYMENT_TYPE,
  type TaxDuePaymentMethod,
  type TaxPaymentType,
} from '../data/payments';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { FileTaxScreens } from '../flow';

export type PaymentSteps = {
  paymentType: TaxPaymentType;
  method: TaxDuePaymentMethod;
  buttonTitle: string;
  hasTwoPages: boolean;
  isSaving: boolean;
  setIsSaving: (isSaving: boolean) => void;
  goToNextPayment: () => void;
  onDone: () => void;
};

/**
 * Without a payment method the event carries no extra parameters at all, rather than an empty one.
 */
const logPress = (short_desc: string, text: string, payment_method?: string) =>
  logClickEvent({
    short_desc,
    text,
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams: payment_method ? { payment_method } : undefined,
  });

/** The account that the backend knows already goes into the filing, unless it was for another year's. */
const useStoredAccount = () => {
  const { appYear, saveBankDetails } = useFileTaxReturnContext();
  // Without it the account is asked for.
  const { isLoading, reFetch } = useQuery({
    queryFn: async () => {
      const reply = await getBankAccountDetails();
      // An account that does not fit the filing's year is not stored, so accountDetails stays as
      // it was and the button may lead to the form.
      if (reply.data && isAccountFor(appYear, reply.data)) saveBankDetails(reply.data);
      return reply;
    },
  });
  // The form may have saved it although the answer was lost.
  useOnReturn(reFetch);
  return isLoading;
};

/** What the drawer of the payments leads to. */
export const usePaymentSteps = (props: PaymentSteps) => {
  const { paymentType, method, buttonTitle, hasTwoPages, setIsSaving, onDone } = props;
  const navigation = useAppNavigation<FileTaxScreens>();
  const { appYear, accountDetails, fetchAndSaveFileTaxFlowData } = useFileTaxReturnContext();
  const whenInFront = useWhenInFront();
  const isLoading = useStoredAccount();
  const [showsOtherOptions, setShowsOtherOptions] = useState(false);
  const hasAccount = isAccountComplete(accountDetails);

  // Coming back from the form does not go on by itself: the user sees the account in the drawer
  // and presses the button again. The form for a due, in contrast, saves the method as soon as it
  // is done.
  const openRefundAccount = () =>
    navigation.navigate('FileTaxAccountDetails', {
      onDone: () => navigation.popTo('FileTaxPayment'),
      isForRefund: true,
    });

  const handleSavePaymentMethod = async (tax_payment_method: TaxDuePaymentMethod) => {
    setIsSaving(true);
    try {
      await patchTaxPaymentMethod({ tax_payment_method, year: appYear });
    } catch {
      // Leaves before onDone is reached, so a failed save keeps the user on the payment page, free
      // to try again. The finally block still runs and lowers the saving flag.
      return notifyNotSaved();
    } finally {
      setIsSaving(false);
    }
    whenInFront(onDone, () => {
      notify({ message: 'Your payment method was saved.' });
      // Whoever is back at the status would be asked for it once more.
      fetchAndSaveFileTaxFlowData().catch(() => undefined);
    });
  };

  const refundPaymentButtonPress = () => {
    logPress('tax_payments_refund/tax_payments_due', buttonTitle, 'direct_debit/other');
    // The account comes before the page count: with two pages and no account the form opens, and
    // only a later press turns the page.
    if (!hasAccount) openRefundAccount();
    else if (hasTwoPages) props.goToNextPayment();
    else onDone();
  };
  const duePaymentButtonPress = () => {
    const isDirect = method === METHOD.DIRECT_DEBIT;
    logPress('tax_payments_due', buttonTitle, isDirect ? 'direct_debit' : 'other');
    // Nothing is saved yet at this point. The sheet opens, and the method is sent only when the
    // user agrees there.
    if (!isDirect) {
      setShowsOtherOptions(true);
      return logInfoEvent({
        short_desc: 'other_payment_options',
        screen: 'other_payment_options',
      });
    }
    if (hasAccount) return handleSavePaymentMethod(METHOD.DIRECT_DEBIT);
    navigation.navigate('FileTaxAccountDetails', {
      onDone: () => {
        // Goes back to the payments first, so that the loader and any notice of a failed save
        // belong to the screen the user is looking at.
        navigation.popTo('FileTaxPayment');
        return handleSavePaymentMethod(METHOD.DIRECT_DEBIT);
      },
    });
  };
  const closeOtherOptions = () => setShowsOtherOptions(false);

  return {
    isLoading,
    openRefundAccount,
    goOn:
      paymentType === TAX_PAYMENT_TYPE.REFUND ? refundPaymentButtonPress : duePaymentButtonPress,
    showsOtherOptions,
    closeOtherOptions,
    // The sheet is closed before the save starts, so a failure leaves the user at the drawer and
    // not in the sheet.
    payOtherwise: (text: string) => {
      closeOtherOptions();
      logPress('tax_payments_pay_later', text);
      return handleSavePaymentMethod(METHOD.OTHER);
    },
  };
};
