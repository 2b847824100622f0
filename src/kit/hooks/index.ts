export { useBackHandler } from './useBackHandler';
export { usePreviousState } from './usePreviousState';
export { useQuery } from './useQuery';
export { useIfInFront, useWhenInFront } from './useWhenInFront';
