/*
 * Keeps one switch for the icon animation, on at the start. The payload sets it outright instead
 * of toggling it, so sending the same value twice does no harm.
 */
import { SET_ANIMATION_STATUS } from '../actionTypes';

export type FreshChatIconAndBottomSheetState = { iconAnimation: boolean };

export const initialState: FreshChatIconAndBottomSheetState = { iconAnimation: true };

export type FreshChatIconAndBottomSheetAction = {
  type: typeof SET_ANIMATION_STATUS;
  payload: boolean;
};

export const freshChatIconAndBottomSheet = (
  state = initialState,
  action: FreshChatIconAndBottomSheetAction,
): FreshChatIconAndBottomSheetState =>
  action.type === SET_ANIMATION_STATUS ? { ...state, iconAnimation: action.payload } : state;
