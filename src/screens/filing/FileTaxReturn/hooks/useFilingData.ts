/*
 * Fetches the state of the filing and keeps it for the steps, together with the bank details they
 * enter. One fetch fills three places: the extension goes to the store, while the progress rows
 * with the pending step and the payments go to local state. Requests are numbered so that answers
 * may arrive in any order. The result is memoised and keeps its identity until one of its values
 * changes.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { logDebugEvent } from '@/services/analytics/events';
import { getTaxFilingData } from '@/services/api/taxEngine';
import { setTaxExtension } from '@/store/slices/fileTaxReturn';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import {
  type FileTaxProgressRow,
  getFileTaxProgressStatusData,
  getTaxReturnData,
  type TaxPaymentRow,
} from '../data/statusData';
import { FILE_TAX_STATUS, TAX_FILING_YEAR } from '../data/vocabulary';
import type { AccountDetails, FileTaxReturnValue } from '../FileTaxReturnContext';

/**
 * Reads the store directly instead of subscribing to it, so it gives the number as it is at the
 * moment of the call.
 */
const phoneOfProfile = (): string => {
  const answers = getState().taxProfile[TAX_FILING_YEAR]?.details;
  return textOf(answers?.[TAX_PROFILE_QUESTIONS.PHONE_NUMBER]?.answer);
};

/**
 * Serves as the initialiser of the account details: the phone number is taken from the profile on
 * the first render, and later changes of the profile do not reach it.
 */
const enterNothing = (): AccountDetails => ({
  routing_number: '',
  account_number: '',
  account_type: '',
  phone_number: phoneOfProfile(),
});

/** What several steps of one filing share; it lives as long as the filing is open. */
export const useFilingData = () => {
  const [fileTaxProgressStatusData, setProgress] = useState<FileTaxProgressRow[]>([]);
  const [pendingStatusData, setPending] = useState<FileTaxReturnValue['pendingStatusData']>(null);
  const extensionData = useSelector((state) => state.fileTaxReturn.extension);
  const [taxPaymentData, setTaxPaymentData] = useState<TaxPaymentRow[]>([]);
  const [reviewEsignData, setReviewEsignData] = useState<FileTaxReturnValue['reviewEsignData']>({});
  const [accountDetails, setAccountDetails] = useState(enterNothing);

  // The counters live in a ref, so raising them renders nothing and the callback that uses them
  // stays the same. Here sent numbers the requests, and shown is the number of the newest answer
  // accepted so far.
  const requests = useRef({ sent: 0, shown: 0 }).current;
  const fetchAndSaveFileTaxFlowData = useCallback(async () => {
    requests.sent += 1;
    const own = requests.sent;
    const { status, data } = await getTaxFilingData({
      app_year: TAX_FILING_YEAR,
      exclude_autocomplete_statuses: [FILE_TAX_STATUS.COMPLETE_TAX_PROFILE],
    });
    // Another status is logged and gives undefined instead of throwing, so a caller that only
    // catches errors takes it for a success. The values shown before stay.
    if (status !== 200) {
      logDebugEvent({
        short_desc: 'InvalidTaxFilingStatusResponse',
        screen: 'FileTaxProgressStatus',
        extraParams: { status, data },
      });
      return undefined;
    }
    // An answer that lacks a part is a failed one, and changes nothing.
    if (!data.tax_extension_data) throw new Error('The filing came without its extension');
    // An answer that comes late knows less than the one that is shown.
    if (own < requests.shown) return data;
    // Example: requests 1 and 2 are under way and 2 answers first, so shown becomes 2. When 1
    // arrives, 1 < 2 holds and its data goes back to its caller without being saved.
    requests.shown = own;
    // Rows and payments are worked out before anything is saved, so an error in either leaves the
    // store and the state as they were.
    const rows = getFileTaxProgressStatusData(data.status_data);
    const payments = getTaxReturnData(data.file_tax_return_data);
    dispatch(setTaxExtension(data.tax_extension_data));
    setPending(data.status_data.in_progress_status_data);
    setProgress(rows);
    setTaxPaymentData(payments);
    return data;
  }, [requests]);

  // Merges into the details held at that moment, so a step can save only its own fields, and two
  // calls in a row do not undo each other.
  const saveBankDetails = useCallback(
    (details: Partial<AccountDetails>) => setAccountDetails((held) => ({ ...held, ...details })),
    [],
  );

  // The two plain state setters are missing from the dependencies because React never changes
  // their identity.
  return useMemo(
    () => ({
      fetchAndSaveFileTaxFlowData,
      fileTaxProgressStatusData,
      pendingStatusData,
      extensionData,
      accountDetails,
      saveBankDetails,
      taxPaymentData,
      setTaxPaymentData,
      reviewEsignData,
      setReviewEsignData,
    }),
    [
      fetchAndSaveFileTaxFlowData,
      fileTaxProgressStatusData,
      pendingStatusData,
      extensionData,
      accountDetails,
      saveBankDetails,
      taxPaymentData,
      reviewEsignData,
    ],
  );
};
