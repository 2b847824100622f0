import { useState } from 'react';
import { TAX_EXTENSION_STATUS } from '@/constants/taxProfileVocabulary';
import { postTaxExtensionStatus } from '@/services/api/taxEngine';
import { notify } from '@/services/notices';
import { setTaxExtension } from '@/store/slices/fileTaxReturn';
import { dispatch } from '@/store/storeRef';
import { notifyNotSaved } from '../data/notSaved';
import { TAX_FILING_YEAR } from '../data/vocabulary';

export const requestExtension = async () => {
  const status = TAX_EXTENSION_STATUS.REQUEST;
  await postTaxExtensionStatus({ tax_extension_status: status, year: TAX_FILING_YEAR });
  // The status may not be readable now, and the upload would lead here once more.
  dispatch(setTaxExtension({ status }));
};

/** For who has left before the request was accepted. */
export const notifyRequested = () => notify({ message: 'Your tax extension was requested.' });

/** Sends what a step of the extension asks for; goes on only once all of it was accepted. */
export const useExtensionRequest = () => {
  const [isSaving, setIsSaving] = useState(false);
  const send = async (request: Promise<unknown>, goOn: () => void) => {
    setIsSaving(true);
    try {
      await request;
      goOn();
    } catch {
      notifyNotSaved();
    } finally {
      setIsSaving(false);
    }
  };
  return { isSaving, send };
};
