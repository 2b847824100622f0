import type { Action } from '@/store/storeRef';

export const appUpdatePopupStatus = (state: any = {}, _action: Action): any => state;
