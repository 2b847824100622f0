import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { BANK_ACC_SELECT_SUCCESS } from '@/flows/levels/events';
import type { FlowEventName } from '@/flows/levels/types';
import { goTo } from '@/kit/navigation/goTo';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import type { Destination, RouteName } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import type { Opener } from '@/services/actions/levelsNavigation';

const { LinkMoreAccounts, PlaidLink } = APP_ROUTE_NAMES.Levels;

/** The ways on after a link: by the levels machine during onboarding, by navigation afterwards. */
export const useLinkSteps = () => {
  const navigation = useAppNavigation();
  const { send, service } = useLevelsSubscriber();
  const navigate = <Name extends RouteName>(...to: Destination<Name>) => goTo(navigation, ...to);
  const choose = (duringOnboarding: () => void, afterOnboarding: () => void) =>
    navigateCustom(isOnboardingComplete(), duringOnboarding, afterOnboarding);

  return {
    navigation,
    navigate,
    send,
    choose,
    /** During onboarding, whether the levels machine has opened this screen; a link may have. */
    isLevel: (name: string) => service.getState().value === name,
    toLinkedAccounts: () =>
      choose(
        () => send(BANK_ACC_SELECT_SUCCESS),
        () => navigate(LinkMoreAccounts),
      ),
    /** Every request has a new key, by which an open link window knows that it is asked again. */
    toBankLink: (event: FlowEventName, from: Opener, backTo = from) => {
      const invokeKey = `${from}${Date.now()}`;
      choose(
        () => send(event, { invokeKey, prevState: backTo }),
        () => navigate(PlaidLink, { invokeKey }),
      );
    },
  };
};
