import type { Action } from '@/store/storeRef';

export const webviewJSON = (state: any = {}, _action: Action): any => state;
