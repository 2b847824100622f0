import { findFocusedRoute, getActionFromState, getStateFromPath } from '@react-navigation/native';
import { anyScreenOf } from './anyScreen';
import { DEEPLINK_CONFIG } from './deepLinkTable';

// The library's own type wants every route of the app spelt out.
const table = DEEPLINK_CONFIG as Parameters<typeof getStateFromPath>[1];

export type LinkState = NonNullable<ReturnType<typeof getStateFromPath>>;

/** How the navigation itself names what to open within a flow. */
const ORDERS = ['screen', 'params', 'state', 'initial', 'path', 'merge', 'pop'];

/** Screens call what they are given as "onDone" and the like, and a link can only give text. */
const isCallback = (name: string) => /^on[A-Z]/.test(name);

/** What follows the "?" of a link becomes parameters; it must not open any screen with anything. */
const withoutOrders = (state?: LinkState) => {
  const { params = {} } = (state && findFocusedRoute(state)) ?? {};
  for (const name of Object.keys(params))
    if (ORDERS.includes(name) || isCallback(name)) Reflect.deleteProperty(params, name);
  return state;
};

/** The screens that a path opens; nothing when this version of the app has none for it. */
export const resolvePath = (path: string): LinkState | undefined => {
  try {
    return anyScreenOf(path) ?? withoutOrders(getStateFromPath(path, table));
  } catch {
    // A broken escape such as "%zz".
    return undefined;
  }
};

type Params = { screen?: string; params?: Params; pop?: boolean } | undefined;

/** Without `pop` the navigation lays a second copy over a screen that is open already. */
const goingBack = (params: Params): Params =>
  params?.screen ? { ...params, pop: true, params: goingBack(params.params) } : params;

export const actionOfState = (state: LinkState) => {
  const action = getActionFromState(state, table);
  if (action?.type !== 'NAVIGATE') return action;
  const payload = action.payload as { name: string; params?: Params };
  return { ...action, payload: { ...payload, pop: true, params: goingBack(payload.params) } };
};
