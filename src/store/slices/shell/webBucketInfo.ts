import type { Action } from '@/store/storeRef';

export const webBucketInfo = (state: any = {}, _action: Action): any => state;
