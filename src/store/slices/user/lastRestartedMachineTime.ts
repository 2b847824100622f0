import type { Action } from '@/store/storeRef';

export const lastRestartedMachineTime = (state: any = {}, _action: Action): any => state;
