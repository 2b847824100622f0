import { SET_ALL_WEB_BUCKET_INFO } from '../actionTypes';

export type WebBucketInfoState = {
  /** The web flow through which the user first signed up, as the backend names it. */
  webSignupFlow: string | null;
};

export const initialState: WebBucketInfoState = { webSignupFlow: null };

export type WebBucketInfoAction = {
  type: typeof SET_ALL_WEB_BUCKET_INFO;
  payload?: Partial<WebBucketInfoState>;
};

export const webBucketInfo = (
  state = initialState,
  action: WebBucketInfoAction,
): WebBucketInfoState =>
  action.type === SET_ALL_WEB_BUCKET_INFO
    ? { webSignupFlow: action.payload?.webSignupFlow ?? null }
    : state;

export const setAllWebBucketInfo = (
  payload?: Partial<WebBucketInfoState>,
): WebBucketInfoAction => ({
  type: SET_ALL_WEB_BUCKET_INFO,
  payload,
});
