import { useWindowDimensions } from 'react-native';
import { useIsLow } from './useIsLow';

const TWO_HALVES = 560;

/** A phone held sideways, in a browser: what else stands below one another has room side by side. */
export const useIsSideways = () => {
  const { width, height } = useWindowDimensions();
  return useIsLow() && width > height && width >= TWO_HALVES;
};
