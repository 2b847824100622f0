import type { Action } from '@/store/storeRef';

export const appVersion = (state: any = {}, _action: Action): any => state;
