/*
 * Fetches the flow, starts loading its files ahead and stores it. The order matters: `filesOf`
 * walks all listed screens before anything is dispatched, so a broken definition throws and the
 * earlier state stays. Animations and pictures load in the background and fail on their own,
 * without holding back the flow. Errors are reported and not passed on to the caller.
 */
import type {
  DynamicWebFlowDefinition,
  DynamicWebFlowScreenView,
  DynamicWebScreenView,
} from '@/contract/records/dynamicWebFlow';
import { preloadImages } from '@/platform/images';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getExternalUrl } from '@/services/api/http';
import { getDynamicWebFlow } from '@/services/api/users';
import {
  SET_DYNAMIC_WEB_FLOW,
  SET_DYNAMIC_WEB_FLOW_CACHED_FILES,
  UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW,
} from '@/store/actionTypes';
import { DYNAMIC_WEB_TEMPLATE_TYPES, ILLUSTRATION_TYPE } from '@/store/slices/dynamicWebFlow';
import type { Action, Dispatch, Thunk } from '@/store/storeRef';

export const updateDynamicWebFlowScreenView = (
  screenName: string,
  viewType: DynamicWebFlowScreenView,
): Action => ({ type: UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW, payload: { screenName, viewType } });

/** Fails for a screen that is listed but not described, so that such a flow is never shown. */
const filesOf = ({ dynamicScreens = [], screensData }: DynamicWebFlowDefinition) => {
  const pictures: string[] = [];
  // A set, because views may share an animation and one download is enough for them.
  const animations = new Set<string>();
  for (const name of dynamicScreens) {
    const screen = screensData?.[name];
    if (!screen) throw new Error(`The screen ${name} is not described`);
    // Whatever is left beside the template type is treated as a view, so a null under any other
    // key throws when it is destructured below.
    const { templateType: _, ...views } = screen;
    for (const view of Object.values(views) as DynamicWebScreenView[]) {
      const { illustrationType, illustration, textBoxData } = view;
      if (illustration && illustrationType === ILLUSTRATION_TYPE.IMAGE) pictures.push(illustration);
      if (illustration && illustrationType === ILLUSTRATION_TYPE.LOTTIE)
        animations.add(illustration);
      if (textBoxData?.icon) pictures.push(textBoxData.icon);
    }
  }
  return { pictures, animations };
};

/**
 * Catches its own errors, which lets the caller start it without awaiting it. The result is stored
 * under its address, the key that later fetches look up.
 */
const loadAnimation = async (url: string, dispatch: Dispatch) => {
  try {
    const { data } = await getExternalUrl(url);
    // A text answer, such as an error page, would otherwise be cached as an animation and not
    // requested again.
    if (typeof data !== 'object' || data === null) throw new Error('This is no animation file');
    dispatch({ type: SET_DYNAMIC_WEB_FLOW_CACHED_FILES, payload: { key: url, value: data } });
  } catch (error) {
    logDebugEvent({ short_desc: 'getLottiesFailed' });
    captureSentryException(error, 'getLottiesFailed');
  }
};

/** Loads the screens that the backend adds to the onboarding, and starts loading their pictures. */
export const fetchDynamicWebFlowData =
  (): Thunk<Promise<void>> =>
  async (dispatch, getState): Promise<void> => {
    try {
      const supported_templates = JSON.stringify(Object.keys(DYNAMIC_WEB_TEMPLATE_TYPES));
      // The default replaces only an undefined `data`; null goes on to `filesOf` and throws there.
      const { data = {} } = await getDynamicWebFlow({ supported_templates });
      const { pictures, animations } = filesOf(data);
      const { cachedFiles } = getState().dynamicWebFlow;
      // A failed download leaves no entry, so the next fetch tries that address again.
      for (const url of animations)
        if (!Object.hasOwn(cachedFiles, url)) void loadAnimation(url, dispatch);
      // A picture that does not arrive now is loaded when it is shown.
      if (pictures.length > 0) preloadImages(pictures).catch(() => false);
      dispatch({ type: SET_DYNAMIC_WEB_FLOW, payload: data });
    } catch (error) {
      captureSentryException(error, 'getDynamicWebFlow_failed');
    }
  };

/**
 * The check is made at each dispatch, so the same call stops asking once the onboarding is
 * complete.
 */
export const fetchDynamicWebFlowDataIfNeeded = (): Thunk<Promise<void>> => async (dispatch) => {
  if (!isOnboardingComplete()) await dispatch(fetchDynamicWebFlowData());
};
