import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { subscribeToReturns } from '@/platform/appState/returns';
import { useEffectEvent } from '@/platform/effectEvent';
import { checkExpenseCountAndMoveForward } from '@/services/actions/levelsServices';
import { captureSentryException } from '@/services/analytics/sinks';

/**
 * Leaves the mode once the backend has found expenses, say in statements sent by e-mail: it asks
 * whenever the screen gets the focus and whenever the app comes back to the front.
 */
export const useExpenseCheck = () => {
  const { send } = useLevelsSubscriber();
  const [isChecking, setIsChecking] = useState(true);

  const onFocus = useEffectEvent(() => {
    const check = () => {
      setIsChecking(true);
      void checkExpenseCountAndMoveForward({
        onSuccess: () => send('GO_TO_WELCOME_BACK', { actionToPerform: 'ALMOST_DONE' }),
        onError: (error) => captureSentryException(error, 'LinkLaterGetHistoricalTxnsStatusError'),
        onFinally: () => setIsChecking(false),
      });
    };
    check();
    return subscribeToReturns(check);
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  return isChecking;
};
