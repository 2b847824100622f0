export { useBackHandler } from './useBackHandler';
export { usePreviousState } from './usePreviousState';
