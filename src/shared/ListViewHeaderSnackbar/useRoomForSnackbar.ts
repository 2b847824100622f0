import { useWindowDimensions } from 'react-native';
import { ROOM_FOR_SNACKBAR } from './AnimatedSnackbar';

const ROOM_FROM = 450;

/** In the lowest windows the card needs it: there the bar covers the line below the header for a moment. */
export const useRoomForSnackbar = () =>
  useWindowDimensions().height < ROOM_FROM ? 0 : ROOM_FOR_SNACKBAR;
