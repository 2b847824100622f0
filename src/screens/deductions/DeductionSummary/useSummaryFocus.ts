import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStable } from '@/kit/hooks/useStable';
import { useDeductionSummaryContext } from './DeductionSummaryContext';

/**
 * Loads what a decision has outdated, at each focus and as soon as it happens in front of the person.
 * `onSeen` runs before each time.
 */
export const useSummaryFocus = (onSeen: () => void) => {
  const { refreshData } = useDeductionSummaryContext();
  const { seen } = useStable({ seen: onSeen });
  useFocusEffect(
    useCallback(() => {
      seen();
      refreshData();
    }, [seen, refreshData]),
  );
};
