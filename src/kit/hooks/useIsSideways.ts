import { useWindowDimensions } from 'react-native';

const SIDEWAYS_BELOW = 500;

/** A phone held sideways, in a browser: the app itself stays upright. */
export const useIsSideways = () => useWindowDimensions().height < SIDEWAYS_BELOW;
