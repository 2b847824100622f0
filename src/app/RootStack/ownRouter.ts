import type { DefaultRouterOptions, Router } from '@react-navigation/native';

let mounts = 0;

// biome-ignore lint/suspicious/noExplicitAny: the library's type allows no type of state but its own
type StackRouter = Router<any, any>;
type Options = Parameters<StackRouter['getInitialState']>[0] & DefaultRouterOptions;

/**
 * The navigation container hands the routes of a navigator on to the one that takes its place. With a
 * type of its own the new stack does not recognise them, and opens on its initial route.
 */
export const ownRouter = () => {
  mounts += 1;
  const type = `stack-${mounts}`;
  return (original: StackRouter): Partial<StackRouter> => ({
    type,
    getInitialState: (options: Options) => ({ ...original.getInitialState(options), type }),
    getRehydratedState: (state, options) => {
      const hydrated = original.getRehydratedState(state, options);
      return hydrated.type === type ? hydrated : { ...hydrated, type };
    },
  });
};
