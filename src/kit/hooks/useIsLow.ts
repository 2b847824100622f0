import { useWindowDimensions } from 'react-native';

const LOW_BELOW = 580;

/** A laptop's browser or a phone held sideways: low headers and small margins leave room for the rest. */
export const useIsLow = () => useWindowDimensions().height < LOW_BELOW;
