import { useState } from 'react';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateTaxFilingStatus } from '@/services/api/taxEngine';
import { notifyNotSaved } from '../data/notSaved';

/** Records a step with the backend. It is false when that failed, of which people are told. */
export const useStatusWrite = () => {
  const [isSaving, setIsSaving] = useState(false);
  const save = async (...status: Parameters<typeof updateTaxFilingStatus>) => {
    setIsSaving(true);
    try {
      await updateTaxFilingStatus(...status);
      return true;
    } catch (error) {
      captureSentryException(error, 'TaxFilingStatusNotSaved');
      notifyNotSaved();
      return false;
    } finally {
      setIsSaving(false);
    }
  };
  return { isSaving, save };
};
