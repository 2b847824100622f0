import type { AnyScreen, ParamsIn, RouteName, RouteSettings } from '@/kit/navigation/types';
import * as features from './features';

type Features = typeof features;
type Merged<Union> = (Union extends unknown ? (one: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never;
type Built = Merged<Features[keyof Features]['routes']>;
type EveryRoute = ParamsIn<Built>;

declare global {
  namespace ReactNavigation {
    // What `navigate` and its siblings accept everywhere.
    interface RootParamList extends EveryRoute {}
  }
}

// Each route fits the screen that its own feature gives it; a list of them all knows no parameters.
type AnySettings = RouteSettings<object | undefined>;
type Screens = { [name: string]: AnyScreen };
type Feature = { routes: Record<string, AnySettings>; load: () => Promise<{ screens: Screens }> };

export type Registration = AnySettings & {
  name: RouteName;
  load: () => Promise<{ default: AnyScreen }>;
};

const registrationsOf = ({ routes, load }: Feature): Registration[] =>
  Object.entries(routes).map(([name, settings]) => ({
    ...settings,
    name: name as RouteName,
    load: async () => ({ default: (await load()).screens[name] }),
  }));

/** Every route of the root stack. */
export const registrations: readonly Registration[] =
  Object.values<Feature>(features).flatMap(registrationsOf);
