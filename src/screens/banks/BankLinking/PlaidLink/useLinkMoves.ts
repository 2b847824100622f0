import { useEffect, useRef } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import type { FlowEventName } from '@/flows/levels/types';
import { goBack } from '@/kit/NavBar/goBack';
import { goTo } from '@/kit/navigation/goTo';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import type { AppNavigation, Destination, RouteName } from '@/kit/navigation/types';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import type { Opener } from '@/services/actions/levelsNavigation';
import { getBackEvent } from './backEvent';

type Fields = Record<string, unknown>;

/** The ways out of the link: by the levels machine during onboarding, by navigation afterwards. */
export const useLinkMoves = (navigation: AppNavigation, routeKey: string, prevState?: Opener) => {
  const { send, service } = useLevelsSubscriber();
  // A retry opens this route again without saying where the user first came from.
  const origins = useRef<Opener[]>([]);
  useEffect(() => {
    if (prevState) {
      origins.current = [prevState, ...origins.current.filter((name) => name !== prevState)];
    }
  }, [prevState]);

  const navigate = <Name extends RouteName>(...to: Destination<Name>) => goTo(navigation, ...to);
  const popRoute = () => goBack(navigation, APP_ROUTE_NAMES.Levels.PlaidLink);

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
    const back = `BACK_TO_${opener.name.toUpperCase()}`;
    const event = service.acceptedEvents().find((one) => one === back);
    if (event) send(event, { merge: true });
  };

  return {
    /** Where the user first came from. */
    getOrigin: () => prevState ?? origins.current[0],
    to: <Name extends RouteName>(event: FlowEventName, fields: Fields, ...to: Destination<Name>) =>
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
