import type {
  NavigationState,
  NavigatorScreenParams,
  ParamListBase,
  PartialState,
  RouteProp,
} from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';

/** What the root stack lets a route do when it gains focus. */
export type RootStackActions = { setImageRewardValue: () => void };

/** What a route is besides its name and its screen. */
export interface RouteSettings<Params extends object | undefined = undefined> {
  /** The screen-view name logged whenever the route gains focus; none logs nothing. */
  screenView?: string;
  /** Tags the session recording with the screen-view name too. */
  isRecorded?: boolean;
  /** A further tag for the session recording. */
  recordingTag?: string;
  /** Runs at every focus, after the screen view was logged. */
  onFocus?(root: RootStackActions): void;
  options?: StackNavigationOptions;
  initialParams?: Partial<Params>;
  /** It has a navigator of its own, each of whose screens stands in a `ScreenRegion`. */
  holdsScreens?: boolean;
  /** Which parameters make a further instance of a route that is open already. */
  getId?(options: { params?: Params }): string | undefined;
}

export type ParamsOf<Settings> = Settings extends RouteSettings<infer Params> ? Params : undefined;

/** The parameters of each route in a list. */
export type ParamsIn<List> = { [Name in keyof List]: ParamsOf<List[Name]> };

/** The parameters of a route that holds a navigator of its own: which of its screens opens. */
export type FlowParams<Flow extends ParamListBase> = NavigatorScreenParams<Flow> | undefined;

/** Every route of the app with its parameters; `src/app/routes` fills it from all lists. */
export type AppRoutes = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};
export type RouteName = keyof AppRoutes;

/** A route with its parameters, as `navigate` takes them. */
export type Destination<Name extends RouteName> = Name extends unknown
  ? undefined extends AppRoutes[Name]
    ? [name: Name, params?: AppRoutes[Name]]
    : [name: Name, params: AppRoutes[Name]]
  : never;

type ResetRoute<List> = {
  [Name in keyof List]: {
    name: Name;
    state?: PartialState<NavigationState>;
  } & (undefined extends List[Name] ? { params?: List[Name] } : { params: List[Name] });
}[keyof List];

/** What `reset` puts in the place of the open routes. */
export type ResetState<List = AppRoutes> = { index?: number; routes: readonly ResetRoute<List>[] };

type NavigationIn<List extends ParamListBase> = Omit<StackNavigationProp<List>, 'reset'> & {
  reset(state: ResetState<List>): void;
};

/** Opens the routes of the app and, inside a flow with a navigator of its own, the flow's too. */
export type AppNavigation<Flow extends object = object> = NavigationIn<
  Flow & Omit<AppRoutes, keyof Flow>
>;

/** What the navigation gives a screen. */
export type ScreenProps<Name extends RouteName> = {
  navigation: AppNavigation;
  route: RouteProp<AppRoutes, Name>;
};

/** A screen in a list of many, which knows nothing of their parameters. */
// biome-ignore lint/suspicious/noExplicitAny: React takes components of all props by no other type
export type AnyScreen = ComponentType<any>;

/** The screens of a feature, as its `screens.ts` lists them. */
export type ScreensOf<List> = {
  [Name in keyof List]: ComponentType<{
    navigation: AppNavigation;
    route: RouteProp<{ [N in Name]: ParamsOf<List[Name]> }, Name>;
  }>;
};
