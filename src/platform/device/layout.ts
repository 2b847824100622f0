import { Dimensions, PixelRatio } from 'react-native';
import { device } from '.';

const windowHeight = () => Dimensions.get('window').height;

/** As of the start; later changes of the window do not count. */
export const isSmallDevice = windowHeight() < 736;

export const getOverlayHeightAsPerBreakPoints = (): number => {
  const height = windowHeight();
  if (height >= 850) return 650;
  return height > 750 && height < 800 ? 580 : 600;
};

/** Keeps a text's size when the person enlarges the system's fonts. */
export const placeholderScalingSize = (size: number): number => size / PixelRatio.getFontScale();

export const getToastBarOffsetForVelmorScreen = (offset: number): number =>
  device.isIOS ? offset : offset - 16;
