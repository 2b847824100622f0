import type { Action } from '@/store/storeRef';

export const internetStatus = (state: any = {}, _action: Action): any => state;
