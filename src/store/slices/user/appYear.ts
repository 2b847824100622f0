import type { Action } from '@/store/storeRef';

export const appYear = (state: any = {}, _action: Action): any => state;
