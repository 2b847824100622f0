import { trackScreenOpen } from '@/services/analytics/events';
import { commonNavigationScreenOptions } from './options';
import type { AnyScreen } from './types';

export type ScreenEntry = {
  name: string;
  component: AnyScreen;
  /** Runs at each focus in place of the screen view. */
  focus?: () => void;
  firebaseAnalyticsTitle?: string;
};

/** One screen of a navigator that is built from a list. */
export const commonNavigationPropsGenerator = (entry: ScreenEntry, index: number) => {
  const { name, component, focus, firebaseAnalyticsTitle } = entry;
  return {
    key: `${name}-${index}`,
    name,
    component,
    listeners: { focus: focus ?? (() => trackScreenOpen(firebaseAnalyticsTitle || name)) },
    options: commonNavigationScreenOptions,
  };
};
