import type { ComponentType } from 'react';
import { type Lateness, LatePage, useLateCode } from '../LateCode';
import type { AnyScreen } from './types';

/**
 * A screen whose code comes with its first visit, or earlier by `preload`. React's `lazy` would do,
 * but what had to wait for code it shows no sooner than 300 ms after the empty place, and a failure
 * takes away all that stands around.
 */
export const loadedAtFirstVisit = (
  load: () => Promise<{ default: AnyScreen }>,
  Late: ComponentType<Lateness> = LatePage,
) => {
  let Screen: AnyScreen | undefined;
  const code = {
    isThere: () => Screen !== undefined,
    load: async () => {
      Screen ??= (await load()).default;
    },
  };
  const Visited: AnyScreen = (props) => {
    const { hasFailed, retry } = useLateCode(code);
    return Screen ? <Screen {...props} /> : <Late hasFailed={hasFailed} retry={retry} />;
  };
  return { component: Visited, preload: code.load };
};
