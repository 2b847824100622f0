/*
 * Derives the shared bottom-button looks and spacing from the window size at load, and passes on
 * the colour theme so that screens need one import.
 */
import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';
import { themeColor } from '@/constants/themeColors';

export { themeColor, themefonts, themeObject } from '@/constants/themeColors';

/**
 * Not read again after a rotation: a 400 by 800 window gives buttons 360 wide and a bottom margin
 * of 48.
 */
const { width, height } = Dimensions.get('window');

const box: ViewStyle = {
  width: width * 0.9,
  height: 58,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  marginTop: 10,
};
const title: TextStyle = { fontSize: 22, padding: 4 };
const boldTitle: TextStyle = { ...title, fontFamily: 'Inter-Bold' };

export const bottomButtonMarginBottom = height * 0.06;

/**
 * Each button look spreads `box` or a title first, so that the colours and fonts after it win.
 */
export const bottomButton = {
  enabled: { ...box, backgroundColor: themeColor.velmorGreen } as ViewStyle,
  enabledHollow: { ...box, backgroundColor: themeColor.defaultBGColor } as ViewStyle,
  disabled: { ...box, backgroundColor: '#2B2D30' } as ViewStyle,
  enabledTitle: { ...title, color: themeColor.black, fontFamily: 'Inter-SemiBold' } as TextStyle,
  enabledHollowTitle: { ...boldTitle, color: '#D3FFF8' } as TextStyle,
  disabledTitle: { ...boldTitle, color: themeColor.black } as TextStyle,
  container: { alignSelf: 'center', marginBottom: bottomButtonMarginBottom } as ViewStyle,
};

export const tappableArea = { imgIcon: { top: 8, bottom: 8, left: 8, right: 8 } };
