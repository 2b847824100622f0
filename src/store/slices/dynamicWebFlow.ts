/*
 * Holds the definition of a flow of screens, the animation documents cached for it and the view
 * that each screen is on. Storing a definition also sets up the views, one for each name in its
 * dynamicScreens; the other actions change a single file or a single screen. A view updated before
 * the definition is stored is lost when the definition comes.
 */
import type {
  DynamicWebFlowDefinition,
  DynamicWebFlowScreenView,
} from '@/contract/records/dynamicWebFlow';
import {
  SET_DYNAMIC_WEB_FLOW,
  SET_DYNAMIC_WEB_FLOW_CACHED_FILES,
  UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW,
} from '../actionTypes';

/** The screen layouts that the app can draw. */
export const DYNAMIC_WEB_TEMPLATE_TYPES = {
  TEMPLATE_1: 'TEMPLATE_1',
  TEMPLATE_2: 'TEMPLATE_2',
} as const;

export const DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE = {
  firstView: 'firstView',
  secondView: 'secondView',
  thirdView: 'thirdView',
} as const;

export const ILLUSTRATION_TYPE = { IMAGE: 'IMAGE', LOTTIE: 'LOTTIE' } as const;

export const CTA_ACTION_TYPES = {
  OPEN_OVERLAY: 'OPEN_OVERLAY',
  MOVE_NEXT: 'MOVE_NEXT',
  CLOSE: 'CLOSE',
} as const;

export const DYNAMIC_WEB_OVERLAY_TYPE = {
  PDF: 'PDF',
  WEBVIEW: 'WEBVIEW',
  CAROUSEL: 'CAROUSEL',
} as const;

/** Where a text box stands beside its illustration. */
export const DYNAMIC_WEB_ELEMENT_POSITIONS = {
  TOP: 'TOP',
  BOTTOM: 'BOTTOM',
  LEFT: 'LEFT',
  RIGHT: 'RIGHT',
} as const;

export type DynamicWebFlowState = {
  data: DynamicWebFlowDefinition;
  /** Animation documents by the address they came from. */
  cachedFiles: Record<string, unknown>;
  screenViews: Record<string, DynamicWebFlowScreenView>;
};

export const initialState: DynamicWebFlowState = { data: {}, cachedFiles: {}, screenViews: {} };

/**
 * The names 'a' and 'b' give { a: 'firstView', b: 'firstView' }. A definition without
 * dynamicScreens falls back to the empty list and gives an empty record.
 */
const firstViews = (screens: string[] = []): DynamicWebFlowState['screenViews'] =>
  Object.fromEntries(screens.map((name) => [name, DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE.firstView]));

export type DynamicWebFlowAction =
  | { type: typeof SET_DYNAMIC_WEB_FLOW; payload: DynamicWebFlowDefinition }
  | { type: typeof SET_DYNAMIC_WEB_FLOW_CACHED_FILES; payload: { key: string; value: unknown } }
  | {
      type: typeof UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW;
      payload: { screenName: string; viewType: DynamicWebFlowScreenView };
    };

export const dynamicWebFlow = (
  state = initialState,
  action: DynamicWebFlowAction,
): DynamicWebFlowState => {
  switch (action.type) {
    case SET_DYNAMIC_WEB_FLOW: {
      const data = action.payload;
      // The views are rebuilt, not merged: screens of the former flow drop out, and a flow that is
      // stored again starts over at its first views. The cached files survive, as they are kept by
      // address.
      return { ...state, data, screenViews: firstViews(data.dynamicScreens) };
    }
    case SET_DYNAMIC_WEB_FLOW_CACHED_FILES: {
      const { key, value } = action.payload;
      // A second document under the same key takes the place of the first; the others stay.
      return { ...state, cachedFiles: { ...state.cachedFiles, [key]: value } };
    }
    case UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW: {
      const { screenName, viewType } = action.payload;
      // The name is not compared with the definition, so an unlisted screen gets an entry too.
      return { ...state, screenViews: { ...state.screenViews, [screenName]: viewType } };
    }
    default:
      return state;
  }
};
