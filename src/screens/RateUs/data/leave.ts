import { goTo } from '@/common/navigation/goTo';
import { leaveForHome } from '@/common/navigation/leaveForHome';
import type { AppNavigation } from '@/common/navigation/types';
import type { RatingsFlow } from './flows';

/** Back to the home of the mode from which the person came. */
export const moveToHomeScreen = (navigation: AppNavigation, flow?: RatingsFlow) => {
  if (flow === 'LINK_LATER_PROFILE') goTo(navigation, 'LinkLater');
  else leaveForHome(navigation);
};
