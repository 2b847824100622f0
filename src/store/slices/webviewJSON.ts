/*
 * Takes in key-value pairs for the web page, either a whole record or one pair at a time. Both
 * actions are brought into the same form, a list of pairs, and go through `withEntries` together
 * with the current state.
 */
import * as types from '../actionTypes';
import { withEntries } from '../changes';

/** Values that the welcome web page keeps between launches, under keys of its own choice. */
export type WebviewJSONState = Record<string, unknown>;

export const initialState: WebviewJSONState = {};

export type WebviewJSONAction =
  | { type: typeof types.SET_WEBVIEW_JSON_KEYS; payload: Record<string, unknown> }
  | {
      type: typeof types.SET_WEBVIEW_JSON_KEY_VALUE_PAIR;
      payload: { key: string; value: unknown };
    };

export const webviewJSON = (
  state: WebviewJSONState = initialState,
  action: WebviewJSONAction,
): WebviewJSONState => {
  switch (action.type) {
    case types.SET_WEBVIEW_JSON_KEYS:
      return withEntries(state, Object.entries(action.payload));
    case types.SET_WEBVIEW_JSON_KEY_VALUE_PAIR:
      // The outer brackets make a list of one pair, the shape that `Object.entries` gives above.
      return withEntries(state, [[action.payload.key, action.payload.value]]);
    default:
      return state;
  }
};
