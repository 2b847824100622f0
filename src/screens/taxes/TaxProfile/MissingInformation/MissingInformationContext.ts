/*
 * Shares the result of one useMissingInformation call with the screens below its provider; outside
 * of one the default null makes the hook throw.
 */
import { createContext, useContext } from 'react';
import type { useMissingInformation } from './useMissingInformation';

type MissingInformationContextValue = ReturnType<typeof useMissingInformation>;

export const MissingInformationContext = createContext<MissingInformationContextValue | null>(null);

export const useMissingInformationContext = () => {
  const value = useContext(MissingInformationContext);
  if (!value) throw new Error('Only the screens of this flow know what is missing');
  return value;
};
