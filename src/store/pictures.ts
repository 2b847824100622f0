import type { Middleware } from 'redux';
import { captureException, Scope } from '@/platform/crashReporting';
import { preloadImages } from '@/platform/images';
import { LINK_LATER_RECOMMENDATIONS_RECEIVED, RECOMMENDATIONS_RECEIVED } from './actionTypes';
import { illustrationsShownFirst } from './slices/recommendations';
import type { Action } from './storeRef';

/** What comes with pictures: their addresses, and what a failure is called. */
const picturesOf = (action: Action): [addresses: string[], errorName: string] | undefined => {
  switch (action.type) {
    case RECOMMENDATIONS_RECEIVED:
      return [illustrationsShownFirst(action.recommendationsData), 'CatCacheError'];
    case LINK_LATER_RECOMMENDATIONS_RECEIVED: {
      const cards = action.recommendationsData?.recommendations ?? [];
      const addresses = cards.flatMap(({ illustration_url }) => illustration_url || []);
      return [addresses, 'LinkLaterReccReceivedError'];
    }
    default:
      return undefined;
  }
};

/** Loads pictures in the background: what isn't there in time is loaded when it is shown. */
export const loadPictures: Middleware = () => (next) => (action) => {
  const result = next(action);
  const [addresses, errorName] = picturesOf(action as Action) ?? [[], ''];
  if (addresses.length > 0)
    preloadImages(addresses).catch((error) => {
      const scope = new Scope();
      scope.setTag('errorName', errorName);
      scope.setLevel('error');
      captureException(error, scope);
    });
  return result;
};
