/*
 * Shares the value of useMedicalHelper with the flow's screens. Reading it outside the provider
 * throws at once instead of handing on undefined.
 */
import { createContext, useContext } from 'react';
import type { MedicalFlowValue } from './hooks/useMedicalHelper';

export const MedicalFlowContext = createContext<MedicalFlowValue | undefined>(undefined);

export const useMedicalFlowContext = (): MedicalFlowValue => {
  const value = useContext(MedicalFlowContext);
  if (!value) throw new Error('Only the screens of the medical flow know its expenses');
  return value;
};
