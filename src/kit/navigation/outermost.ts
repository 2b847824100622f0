import type { AppNavigation } from './types';

/**
 * The navigation of the root stack, for a screen that may stand in a flow of its own: there `goBack`
 * leaves the flow's last screen, and a name that both know opens the flow's.
 */
export const outermost = (navigation: AppNavigation): AppNavigation => {
  const parent = navigation.getParent<AppNavigation>();
  return parent ? outermost(parent) : navigation;
};
