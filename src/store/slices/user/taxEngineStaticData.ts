/*
 * Begins with an empty object and lets every action pass without effect.
 */
import type { Action } from '@/store/storeRef';

export const taxEngineStaticData = (state: any = {}, _action: Action): any => state;
