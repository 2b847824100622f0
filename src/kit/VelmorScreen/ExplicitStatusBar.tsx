/*
 * Sets the system status bar for a screen and, on iOS, also lays a strip along the top edge.
 */
import { StatusBar, type StatusBarProps, StyleSheet, View } from 'react-native';
import { device } from '@/platform/device';
import { themeColor } from '../theme';
import type { FrameProps } from './props';

/**
 * Spread first, so each value holds until a screen's own props name it.
 */
const defaults: StatusBarProps = {
  translucent: false,
  animated: false,
  backgroundColor: themeColor.black80,
  barStyle: 'light-content',
  showHideTransition: 'none',
  hidden: false,
};

export const ExplicitStatusBar = (props: FrameProps) => {
  const { explicitStatusBarAndroidProps, iOSStatusBarStyle, useNewBackground } = props;
  // Explicit props replace the new background's colour and are not merged with it: given only
  // hidden, the bar keeps black80.
  const own =
    explicitStatusBarAndroidProps ??
    (useNewBackground ? { backgroundColor: themeColor.onbRevampBgColor } : undefined);
  return (
    <>
      {device.isIOS ? <View style={[styles.strip, iOSStatusBarStyle]} /> : null}
      <StatusBar {...defaults} {...own} />
    </>
  );
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: themeColor.black80,
  },
});
