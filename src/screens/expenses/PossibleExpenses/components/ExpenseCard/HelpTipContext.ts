import { createContext, useContext } from 'react';
import type { TransactionId } from '@/contract/records/transactions';
import type { HelpTip } from '../CardScreen/useHelpToolTip';

/**
 * The tip that points at the way to ask, and the card it stands on. Cards that were swiped away keep
 * the properties they left with, so that a tip among those would never end.
 */
export const HelpTipContext = createContext<{ tip?: HelpTip; card?: TransactionId }>({});

export const useHelpTip = (id: TransactionId) => {
  const { tip, card } = useContext(HelpTipContext);
  return card === id ? tip : undefined;
};
