import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { LevelsService } from '@/flows/levels/service';
import { getPrevScreenEvent, type Opener } from '@/services/actions/levelsNavigation';

/** Leads back to the first of these screens that the machine can return to, else to the start. */
export const getBackEvent = (service: LevelsService, screens: readonly Opener[]) => {
  const accepted = service.acceptedEvents();
  return [...screens, APP_ROUTE_NAMES.Levels.ConnectStatementsIntro]
    .map(getPrevScreenEvent)
    .find((event) => accepted.includes(event));
};
