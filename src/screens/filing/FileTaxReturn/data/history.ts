import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { AppNavigation } from '@/kit/navigation/types';
import type { FileTaxScreen, FileTaxScreens } from '../flow';

type StepRoute = { name: string; key?: string; params?: object };
type Next = {
  [Name in FileTaxScreen]: undefined extends FileTaxScreens[Name]
    ? [name: Name, params?: FileTaxScreens[Name]]
    : [name: Name, params: FileTaxScreens[Name]];
}[FileTaxScreen];

/**
 * The open steps of one filing, changed from wherever a step ends: that may be a flow above the
 * filing. `root` is the navigation of the route that holds them, `groupKey` its key.
 */
export const createFilingHistory = (
  root: Pick<AppNavigation, 'getState' | 'dispatch'>,
  groupKey: string,
  getStartingRoute: () => FileTaxScreen,
) => {
  const read = () =>
    root.getState().routes.find(({ key }) => key === groupKey)?.state as
      | NavigationState
      | undefined;

  const change = (next: (state: NavigationState) => StepRoute[]) => {
    const write = (state: NavigationState) => {
      const routes = next(state);
      root.dispatch({
        ...CommonActions.reset({ routes, index: routes.length - 1 }),
        target: state.key,
      });
    };
    const state = read();
    if (state) return write(state);
    // The first step may lead on while it is being drawn, before the steps are known outside.
    queueMicrotask(() => {
      const known = read();
      if (known) write(known);
    });
  };

  const without = (state: NavigationState, done: readonly FileTaxScreen[]): StepRoute[] => {
    const left = state.routes.filter(({ name }) => !done.some((one) => one === name));
    return left.length > 0 ? left : [{ name: getStartingRoute() }];
  };

  return {
    getCurrent: () => {
      const state = read();
      return state?.routes[state.index]?.name as FileTaxScreen | undefined;
    },
    /** Steps that are done are nothing to go back to. */
    remove: (done: readonly FileTaxScreen[]) => change((state) => without(state, done)),
    /** Opens a step, or goes back to it, and removes what is done in the same change. */
    open: ([name, params]: Next, done: readonly FileTaxScreen[] = []) =>
      change((state) => {
        const routes = without(state, done);
        const index = routes.findIndex((route) => route.name === name);
        const next = { ...routes[index], name, params };
        return [...(index === -1 ? routes : routes.slice(0, index)), next];
      }),
    /** Leaves nothing but one step. */
    reset: (name: FileTaxScreen) => change(() => [{ name }]),
  };
};
export type FilingHistory = ReturnType<typeof createFilingHistory>;
