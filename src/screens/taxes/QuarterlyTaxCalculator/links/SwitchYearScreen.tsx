/*
 * Shows a loader while useYearSwitch changes the tax year and opens the next screen; apart from
 * Back there is nothing to press, as the hook moves on by timer.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useYearSwitch } from './useYearSwitch';

/** Where links pass that open a screen in a certain tax year. */
export const SwitchYearScreen = (props: ScreenProps<'SwitchYearScreen'>) => {
  // Undefined when the year was refused: the heading is then left out and only the loader shows
  // until the next screen opens.
  const year = useYearSwitch(props);
  return (
    <VelmorScreen withBack withoutLogo>
      <View style={switchStyles.centred}>
        <Image source={assetIndex.yellowLoader} accessible={false} style={switchStyles.loader} />
        {year ? (
          <Text color={themeColor.silver} accessibilityRole="header">
            {`Switching to tax year ${year}`}
          </Text>
        ) : null}
      </View>
    </VelmorScreen>
  );
};

const switchStyles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  loader: { width: 48, height: 48 },
});
