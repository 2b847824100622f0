import { useWindowDimensions } from 'react-native';

export const useIsShortWindow = () => useWindowDimensions().height < 800;
