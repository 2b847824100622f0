import { createContext, type Dispatch, type SetStateAction, useContext } from 'react';
import type {
  BankAccountDetails,
  EsignReviewData,
  TaxFilingStatusData,
} from '@/contract/records/taxFiling';
import type { FileTaxProgressRow, TaxPaymentRow } from './data/statusData';
import type { ScreenEvent } from './data/vocabulary';
import type { FileTaxScreen, FilingNavigation, StepParams } from './flow';

export type SendFilingEvent = (event: ScreenEvent, params?: StepParams) => void;
export type AccountDetails = Omit<BankAccountDetails, 'year'>;

export type FileTaxReturnValue = {
  /** The year whose return is filed, whichever one is selected in the app. */
  appYear: number;
  /** Each screen passes its own navigation and name, and tells the flow what was pressed. */
  useFileTaxNavigation: (
    navigation: Pick<FilingNavigation, 'canGoBack' | 'goBack'>,
    screenName: FileTaxScreen,
  ) => SendFilingEvent;
  /** Some expenses of the year still wait for a decision. */
  showFinishReview: boolean;
  getFileTaxStartingRoute: () => 'FileTaxProgressStatus' | 'FileTaxReturnIntro';
  /** Reads the status anew. Rejects when that fails; gives nothing for an answer without data. */
  fetchAndSaveFileTaxFlowData: () => Promise<TaxFilingStatusData | undefined>;
  fileTaxProgressStatusData: FileTaxProgressRow[];
  pendingStatusData: TaxFilingStatusData['status_data']['in_progress_status_data'];
  extensionData: TaxFilingStatusData['tax_extension_data'];
  /** The bank account for refunds, as it is being entered. */
  accountDetails: AccountDetails;
  saveBankDetails: (details: Partial<AccountDetails>) => void;
  taxPaymentData: TaxPaymentRow[];
  setTaxPaymentData: Dispatch<SetStateAction<TaxPaymentRow[]>>;
  reviewEsignData: Partial<EsignReviewData>;
  setReviewEsignData: Dispatch<SetStateAction<Partial<EsignReviewData>>>;
};

export const FileTaxReturnContext = createContext<FileTaxReturnValue | undefined>(undefined);

export const useFileTaxReturnContext = (): FileTaxReturnValue => {
  const value = useContext(FileTaxReturnContext);
  if (!value) throw new Error('Only the screens of the filing know its steps');
  return value;
};
