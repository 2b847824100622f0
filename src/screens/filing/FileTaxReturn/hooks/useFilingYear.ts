import { useCallback } from 'react';
import { useToast } from '@/kit/ToastBar';
import { setCurrentYear } from '@/services/actions/session';
import { yearSwitched } from '@/shared/YearSwitcher';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { FILE_TAX_STATUS, TAX_FILING_YEAR } from '../data/vocabulary';
import type { FileTaxScreen } from '../flow';

const FROM_UPLOAD_ON: readonly FileTaxScreen[] = [
  'FileTaxDocumentIntro',
  'FileTaxMailDocuments',
  'FileTaxReturnSummary',
  'ReviewAndEsignViewDoc',
  'FileTaxAskCpaQuery',
  'FileTaxEsignReturn',
  'FileTaxEsignSuccess',
  'FileTaxPayment',
  'FileTaxAccountDetails',
  'FileTaxExtensionIntro',
  'FileTaxBusinessType',
  'FileTaxExtensionDetails',
  'FileTaxExtensionSuccess',
];

const isFromUploadOn = (step: FileTaxScreen, pendingStep: number | undefined) =>
  step === 'FileTaxProgressStatus'
    ? (pendingStep ?? FILE_TAX_STATUS.CPA_FILES_TAX_RETURN) >= FILE_TAX_STATUS.DOCUMENT_UPLOAD
    : FROM_UPLOAD_ON.includes(step);

/** Selects the year whose return is filed, so that the screens of the app show the same one. */
export const useFilingYear = () => {
  const { showToast } = useToast();
  /** False where people have to be asked first: the year counts as filed, yet the step needs it. */
  return useCallback(
    (step: FileTaxScreen, pendingStep?: number): boolean => {
      if (getState().appYear === TAX_FILING_YEAR) return true;
      if (getFiledTaxesAnswerForPrevYear(getState()) && !isFromUploadOn(step, pendingStep))
        return false;
      dispatch(setCurrentYear(TAX_FILING_YEAR));
      showToast(yearSwitched(TAX_FILING_YEAR));
      return true;
    },
    [showToast],
  );
};
