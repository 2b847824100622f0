import type { Action } from '@/store/storeRef';

export const bucketInfo = (state: any = {}, _action: Action): any => state;
