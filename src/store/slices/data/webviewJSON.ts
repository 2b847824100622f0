import * as types from '@/store/actionTypes';
import { withEntries } from '@/store/changes';
import type { Action } from '@/store/storeRef';

/** Values that the welcome web page keeps between launches, under keys of its own choice. */
export type WebviewJSONState = Record<string, unknown>;

export const initialState: WebviewJSONState = {};

export const webviewJSON = (
  state: WebviewJSONState = initialState,
  action: Action,
): WebviewJSONState => {
  switch (action.type) {
    case types.SET_WEBVIEW_JSON_KEYS:
      return withEntries(state, Object.entries(action.payload));
    case types.SET_WEBVIEW_JSON_KEY_VALUE_PAIR:
      return withEntries(state, [[action.payload.key, action.payload.value]]);
    default:
      return state;
  }
};
