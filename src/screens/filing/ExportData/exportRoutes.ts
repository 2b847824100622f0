import { CommonActions, type NavigationState } from '@react-navigation/native';
import { APP_FLOWS, TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { outermost } from '@/kit/navigation/outermost';
import type { AppNavigation } from '@/kit/navigation/types';
import type { ExportDataScreen } from './flow';

type Step = { name: string; params?: object };

let opened = 0;
const newRoute = (step: Step) => {
  opened += 1;
  return { ...step, key: `${step.name}-step-${opened}` };
};

const showing = <State extends NavigationState>(state: State, routes: State['routes']): State => ({
  ...state,
  routes,
  index: routes.length - 1,
});

/**
 * Puts the next step on top of the export: a screen of its own, or another flow. Of the export only
 * the introduction stays below, since what is done is nothing to go back to.
 */
export const openNextStep = (
  navigation: AppNavigation,
  next: { own: ExportDataScreen } | { flow: Step },
) => {
  const inner: NavigationState = navigation.getState();
  const intro = inner.routes.find(({ name }) => name === 'ExportDataIntro') ?? inner.routes[0];
  const innerRoutes = 'own' in next ? [intro, newRoute({ name: next.own })] : [intro];

  const root = outermost(navigation);
  const state: NavigationState = root.getState();
  const index = state.routes.findLastIndex(({ name }) => name === APP_FLOWS.ExportData);
  if (index === -1) return;
  const rootRoutes = [
    ...state.routes.slice(0, index),
    { ...state.routes[index], state: showing(inner, innerRoutes) },
    ...('flow' in next ? [newRoute(next.flow)] : []),
  ];
  root.dispatch(CommonActions.reset(showing(state, rootRoutes)));
};

/** Leaves nothing open but one of the last screens, and the tab from which people export below it. */
export const showAlone = (
  navigation: AppNavigation,
  screen: 'SendExportSummary' | 'ExportSuccess',
) =>
  outermost(navigation).reset({
    index: 1,
    routes: [
      { name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.more }] } },
      { name: 'ExportData', state: { routes: [{ name: screen }] } },
    ],
  });
