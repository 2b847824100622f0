import type { Action } from '@/store/storeRef';

export const uploadStatements = (state: any = {}, _action: Action): any => state;
