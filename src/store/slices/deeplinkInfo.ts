import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import * as types from '../actionTypes';

/** With this source the campaign is the id of the user who referred this one. */
export const MEDIA_SOURCE = { APP_REFERRAL_FROM_OTHER_USER: 'R' } as const;

export const AFFILIATE_TYPE = { NONE: 'NONE', GIGMOOR: 'GIGMOOR' } as const;

/** What the link that brought the user says; succeeded once it is known. */
export type DeeplinkInfo = {
  path: string;
  campaign: string;
  mediaSource: string;
  experimentValueStr: string;
  /** The partner through whom the user came. */
  affiliateType: string;
  isExistingUser: boolean;
  status: ReduxStatus;
};

export const initialState: DeeplinkInfo = {
  path: '',
  campaign: '',
  mediaSource: '',
  experimentValueStr: '',
  affiliateType: AFFILIATE_TYPE.NONE,
  isExistingUser: false,
  status: REDUX_STATUS.IDLE,
};

export type DeeplinkInfoAction = {
  type: typeof types.SET_DEEPLINK_INFO;
  payload: Partial<Omit<DeeplinkInfo, 'status'>>;
};

export const deeplinkInfo = (
  state: DeeplinkInfo = initialState,
  action: DeeplinkInfoAction,
): DeeplinkInfo =>
  action.type === types.SET_DEEPLINK_INFO
    ? { ...state, ...action.payload, status: REDUX_STATUS.SUCCEEDED }
    : state;
