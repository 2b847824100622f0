import type { RouteSettings } from './types';

/** One route in a feature's `routes.ts`; the type in angle brackets is that of its parameters. */
export const route = <Params extends object | undefined = undefined>(
  settings: RouteSettings<Params> = {},
): RouteSettings<Params> => settings;
