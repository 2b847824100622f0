import { useState } from 'react';
import { postTaxExtensionStatus } from '@/services/api/taxEngine';
import { notify } from '@/services/notices';
import { notifyNotSaved } from '../data/notSaved';
import { TAX_FILING_YEAR } from '../data/vocabulary';

export const requestExtension = () =>
  postTaxExtensionStatus({ tax_extension_status: 'REQUEST', year: TAX_FILING_YEAR });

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
