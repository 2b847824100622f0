import type { Action } from '@/store/storeRef';

export const userVisitedScreens = (state: any = {}, _action: Action): any => state;
