import type { Action } from '@/store/storeRef';

export const freshChatIconAndBottomSheet = (state: any = {}, _action: Action): any => state;
