/*
 * Holds whether the chat icon is animated, which it is until an action says otherwise. The payload
 * is stored as the new flag.
 */
import { SET_ANIMATION_STATUS } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type FreshChatIconAndBottomSheetState = { iconAnimation: boolean };

export const initialState: FreshChatIconAndBottomSheetState = { iconAnimation: true };

export const freshChatIconAndBottomSheet = (
  state = initialState,
  action: Action,
): FreshChatIconAndBottomSheetState =>
  action.type === SET_ANIMATION_STATUS ? { ...state, iconAnimation: action.payload } : state;
