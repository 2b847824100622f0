import type { Action } from '@/store/storeRef';

export const expenseActionTaken = (state: any = {}, _action: Action): any => state;
