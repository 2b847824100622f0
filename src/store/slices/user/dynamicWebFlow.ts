/*
 * Holds the definition of a flow of screens, the view each screen is showing and a cache of
 * animation files. Setting a flow puts its screens back to their first view; later actions change
 * one screen or one cached file at a time. The constants name the values that a definition may
 * use.
 */
import {
  SET_DYNAMIC_WEB_FLOW,
  SET_DYNAMIC_WEB_FLOW_CACHED_FILES,
  UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW,
} from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

/** The screen layouts that the app can draw. */
export const DYNAMIC_WEB_TEMPLATE_TYPES = {
  TEMPLATE_1: 'TEMPLATE_1',
  TEMPLATE_2: 'TEMPLATE_2',
} as const;

/**
 * The keys equal their values, so the type derived from the keys also describes the stored values.
 */
export const DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE = {
  firstView: 'firstView',
  secondView: 'secondView',
  thirdView: 'thirdView',
} as const;
export type DynamicWebFlowScreenView = keyof typeof DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE;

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

/**
 * Each view is optional, and its content is untyped, so readers must check that a view exists.
 */
export type DynamicWebScreen = {
  templateType: keyof typeof DYNAMIC_WEB_TEMPLATE_TYPES;
} & Partial<Record<DynamicWebFlowScreenView, Record<string, any>>>;

export type DynamicWebFlowDefinition = {
  flowName?: string;
  /** The screen names in order. */
  dynamicScreens?: string[];
  screensData?: Record<string, DynamicWebScreen>;
};

export type DynamicWebFlowState = {
  data: DynamicWebFlowDefinition;
  /** Animation documents by the address they came from. */
  cachedFiles: Record<string, unknown>;
  screenViews: Record<string, DynamicWebFlowScreenView>;
};

export const initialState: DynamicWebFlowState = { data: {}, cachedFiles: {}, screenViews: {} };

/**
 * The screens ['a', 'b'] give { a: 'firstView', b: 'firstView' }; a flow without screens gives {}.
 */
const firstViews = (screens: string[] = []): DynamicWebFlowState['screenViews'] =>
  Object.fromEntries(screens.map((name) => [name, DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE.firstView]));

export const dynamicWebFlow = (state = initialState, action: Action): DynamicWebFlowState => {
  const { type, payload } = action;
  switch (type) {
    case SET_DYNAMIC_WEB_FLOW:
      // Views of the previous flow are dropped as a whole, while cached files outlive it. The
      // payload must be an object, as its dynamicScreens are read at once.
      return { ...state, data: payload, screenViews: firstViews(payload.dynamicScreens) };
    case SET_DYNAMIC_WEB_FLOW_CACHED_FILES:
      return { ...state, cachedFiles: { ...state.cachedFiles, [payload.key]: payload.value } };
    case UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW:
      return {
        ...state,
        screenViews: { ...state.screenViews, [payload.screenName]: payload.viewType },
      };
    default:
      return state;
  }
};
