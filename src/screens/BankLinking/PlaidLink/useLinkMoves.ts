import { useEffect, useRef } from 'react';
import { goBack } from '@/common/NavBar/goBack';
import { goTo } from '@/common/navigation/goTo';
import { navigateCustom } from '@/common/navigation/navigateCustom';
import type { AppNavigation, Destination, RouteName } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { getBackEvent } from './backEvent';

type Fields = Record<string, unknown>;

/** The ways out of the link: by the levels machine during onboarding, by navigation afterwards. */
export const useLinkMoves = (navigation: AppNavigation, routeKey: string, prevState?: string) => {
  const { send, service } = useLevelsSubscriber();
  // A retry opens this route again without saying where the user first came from.
  const origins = useRef<string[]>([]);
  useEffect(() => {
    if (prevState) {
      origins.current = [prevState, ...origins.current.filter((name) => name !== prevState)];
    }
  }, [prevState]);

  const navigate = <Name extends RouteName>(...to: Destination<Name>) => goTo(navigation, ...to);
  const popRoute = () => goBack(navigation as never, APP_ROUTE_NAMES.Levels.PlaidLink);

  const backToOpener = () => {
    const event = getBackEvent(service, origins.current);
    // The machine may have gone on without this route, which then only lies on top.
    if (event) send(event);
    else popRoute();
  };

  const popToRelinkOpener = () => {
    const { routes } = navigation.getState();
    const opener = routes[routes.findIndex(({ key }) => key === routeKey) - 1];
    // A login found to have expired while a bank was linked: back to where that was asked for.
    if (!opener || origins.current.length > 0) return backToOpener();
    popRoute();
    // Otherwise the machine would still wait for the link, and the opener's buttons do nothing.
    send(getPrevScreenEvent(opener.name), { merge: true });
  };

  return {
    /** Where the user first came from. */
    getOrigin: () => prevState ?? origins.current[0],
    to: <Name extends RouteName>(event: string, fields: Fields, ...to: Destination<Name>) =>
      navigateCustom(
        isOnboardingComplete(),
        () => send(event, fields),
        () => navigate(...to),
      ),
    send,
    navigate,
    back: () => navigateCustom(isOnboardingComplete(), backToOpener, popRoute),
    backFromRelink: () => navigateCustom(isOnboardingComplete(), popToRelinkOpener, popRoute),
  };
};

export type LinkMoves = ReturnType<typeof useLinkMoves>;
