import type { Action } from '@/store/storeRef';

export const transactionUpdateTime = (state: any = {}, _action: Action): any => state;
