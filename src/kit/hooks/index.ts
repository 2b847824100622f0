export { useBackHandler } from './useBackHandler';
export { useIsLow } from './useIsLow';
export { useIsSideways } from './useIsSideways';
export { useOnReturn } from './useOnReturn';
export { usePictureHeight } from './usePictureHeight';
export { usePreviousState } from './usePreviousState';
export { useQuery } from './useQuery';
export { useIfInFront, useWhenInFront } from './useWhenInFront';
