/*
 * Wraps the app in a simulator on development and staging builds, and elsewhere returns it
 * untouched. A press on the corner button asks for a model; the answer overrides the window
 * dimensions, which every reader of them then lays out for, and the wrapper shrinks or grows the
 * app's box to the same size. The button shows the model in force.
 */
import { type ReactElement, useState } from 'react';
import {
  Dimensions,
  PixelRatio,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { device } from '@/platform/device';
import { askForModel } from './askForModel';
import { androidDeviceSizes, type DeviceSize, iosDeviceSizes } from './deviceSizes';

const TITLE = 'Simulate Device Screen Size';
const DEFAULT_NAME = 'Default';

const { environment } = environmentConfig;
const isEnabled = environment === ENVIRONMENTS.DEV || environment === ENVIRONMENTS.STAGING;
/**
 * Read before any resize, so a simulated window keeps the font scale of the real phone.
 */
const fontScale = PixelRatio.getFontScale();
const deviceSizes = device.isIOS ? iosDeviceSizes : androidDeviceSizes;

/** Makes the window report the size of this model, so that everything is laid out for it. */
export const performResize = ({ windowPhysicalPixels }: DeviceSize, deviceName: string) =>
  Dimensions.set({ windowPhysicalPixels: { ...windowPhysicalPixels, fontScale, deviceName } });

const Simulator = ({ children }: { children: ReactElement }) => {
  const [screenSwitcherDeviceName, setDeviceName] = useState(DEFAULT_NAME);
  const { width, height } = useWindowDimensions();
  const choose = (name: string) => {
    // The name must be a key of the sizes for this platform, as the picker's names are.
    performResize(deviceSizes[name], name);
    setDeviceName(name);
  };
  // Until a model is picked the app fills the screen; afterwards its box takes the reported width
  // and height, which may be smaller or larger than the real screen.
  const isDefault = screenSwitcherDeviceName === DEFAULT_NAME;
  return (
    <View style={styles.screen}>
      <View style={isDefault ? styles.filling : { width, height }}>{children}</View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={TITLE}
        style={styles.button}
        onPress={() => askForModel(TITLE, Object.keys(deviceSizes), choose)}
      >
        <Text style={styles.name}>{screenSwitcherDeviceName}</Text>
      </Pressable>
    </View>
  );
};

/** In test builds the app can be laid out as on another phone. */
export const ScreenSwitcher = ({ children }: { children: ReactElement }) =>
  isEnabled ? <Simulator>{children}</Simulator> : children;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#003355' },
  filling: { flex: 1 },
  button: { position: 'absolute', right: 0, bottom: 0, backgroundColor: 'rgba(0,0,0,0.5)' },
  name: { color: '#FFFFFF' },
});
