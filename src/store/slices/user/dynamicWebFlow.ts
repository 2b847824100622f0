import type { Action } from '@/store/storeRef';

export const dynamicWebFlow = (state: any = {}, _action: Action): any => state;
