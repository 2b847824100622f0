import { SET_ALL_WEB_BUCKET_INFO } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type WebBucketInfoState = {
  /** The web flow through which the user first signed up, as the backend names it. */
  webSignupFlow: string | null;
};

export const initialState: WebBucketInfoState = { webSignupFlow: null };

export const webBucketInfo = (state = initialState, action: Action): WebBucketInfoState =>
  action.type === SET_ALL_WEB_BUCKET_INFO
    ? { webSignupFlow: action.payload?.webSignupFlow ?? null }
    : state;

export const setAllWebBucketInfo = (payload?: Partial<WebBucketInfoState>): Action => ({
  type: SET_ALL_WEB_BUCKET_INFO,
  payload,
});
