import { goTo } from '@/kit/navigation/goTo';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { AppNavigation } from '@/kit/navigation/types';
import type { RatingsFlow } from './flows';

/** Back to the home of the mode from which the person came. */
export const moveToHomeScreen = (navigation: AppNavigation, flow?: RatingsFlow) => {
  if (flow === 'LINK_LATER_PROFILE') goTo(navigation, 'LinkLater');
  else leaveForHome(navigation);
};
