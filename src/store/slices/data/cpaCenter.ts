import type { Action } from '@/store/storeRef';

export const cpaCenter = (state: any = {}, _action: Action): any => state;
