import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';

const { UnLinkedScreen } = APP_ROUTE_NAMES.LinkLater;

/** Opens the link of a bank; who leaves it without a bank comes back to this mode. */
export const useLinkNow = () => {
  const { send } = useLevelsSubscriber();
  return () =>
    send('NEXT', { invokeKey: `${UnLinkedScreen}${Date.now()}`, prevState: UnLinkedScreen });
};
