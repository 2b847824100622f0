/*
 * Saves the choice to ignore the gap, then clears the eligibility in the store and moves on. A
 * failure is reported and shown, and leaves the store and the step alone.
 */
import { useEffect, useRef } from 'react';
import { useWhenInFront } from '@/kit/hooks';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { setMissingExpensesElligibleForInterventionToFalse } from '@/services/actions/missingExpenses';
import { captureSentryException } from '@/services/analytics/sinks';
import { postIngoreMissingExpenses } from '@/services/api/transactions';
import { dispatch } from '@/store/storeRef';
import { notifyNotSaved } from '../data/notSaved';
import type { StepProps } from '../flow';

const IGNORED = {
  message: 'Ignoring missing expenses',
  icon: 'TICK_FILLED',
  iconColor: themeColor.velmorGreen,
} as const;

/** Lets the filing go on without what is missing, once the backend knows of it. */
export const useIgnore = ({ navigation, route }: StepProps<'MissingExpenses'>) => {
  const whenInFront = useWhenInFront();
  const { showToast } = useToast();
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here because React may run an effect's cleanup and then the effect anew on the
    // same ref.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const comeBack = () => {
    // The toast can outlive this screen; UNDO then does nothing. Otherwise it pops back to this
    // screen.
    if (isOpen.current) navigation.navigate('MissingExpenses', route.params, { pop: true });
  };
  return async () => {
    try {
      await postIngoreMissingExpenses();
    } catch (error) {
      captureSentryException(error, 'postIngoreMissingExpenses');
      notifyNotSaved();
      return;
    }
    dispatch(setMissingExpensesElligibleForInterventionToFalse());
    // If people have left meanwhile, the toast comes without UNDO and the flow is not moved.
    whenInFront(
      () => {
        route.params.onIgnore();
        showToast({ ...IGNORED, actionText: 'UNDO', actionPressHandler: comeBack });
      },
      () => showToast(IGNORED),
    );
  };
};
