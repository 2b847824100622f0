import { Dimensions } from 'react-native';

const SMALL_DEVICE_BELOW = 800;

/** Measured once: an open keyboard or a turned phone does not make the device another one. */
export const isSmallDevice = Dimensions.get('window').height < SMALL_DEVICE_BELOW;
