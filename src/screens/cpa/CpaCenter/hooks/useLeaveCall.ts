import { useGoBack } from '@/kit/navigation/useGoBack';
import type { CenterNavigation } from '../flow';

/** Leaves a booked call; the form with which it was asked for is done and stays behind. */
export const useLeaveCall = (navigation: CenterNavigation) => {
  const goBack = useGoBack();
  return () => {
    const { routes, index } = navigation.getState();
    if (routes[index - 1]?.name === 'CpaCenterAskCpa')
      navigation.navigate('CpaMessageCenter', undefined, { pop: true });
    else goBack();
  };
};
