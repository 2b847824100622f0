/*
 * Draws the gift box and, when asked, a soft radial glow behind it. The glow is positioned
 * absolutely, so it can spread as wide as the window without changing the layout size of the
 * container, which follows the icon alone. Its gradient and the ellipse that uses it are tied
 * together by an id made for each glow.
 */
import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { assetIndex } from '@/assets/images';
import { themeColor } from '../theme';

type Props = { iconWidth: number; iconHeight: number; hasGlow?: boolean };

const Glow = ({ width, height }: { width: number; height: number }) => {
  // In a browser an id counts for the whole page, and several glows can be on it.
  const id = `gift${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={width} height={height}>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" rx="50%" ry="50%">
          <Stop offset="0" stopColor={themeColor.velmorGreen} stopOpacity={0.35} />
          <Stop offset="1" stopColor={themeColor.velmorGreen} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Ellipse cx="50%" cy="50%" rx="50%" ry="50%" fill={`url(#${id})`} />
    </Svg>
  );
};

/** The gift box, with a glow as wide as the screen behind it. */
export const GiftIconWithGlow = ({ iconWidth, iconHeight, hasGlow }: Props) => {
  // With a container as wide as the icon, the offset centres the glow: an icon of 100 in a window
  // of 400 gives left -150, so the glow runs from -150 to 250 around the icon's middle at 50.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.place}>
      {hasGlow ? (
        <View style={[styles.glow, { top: iconHeight * 0.3, left: (iconWidth - width) / 2 }]}>
          <Glow width={width} height={iconHeight * 1.1} />
        </View>
      ) : null}
      <assetIndex.ReferAndEarnGiftBox width={iconWidth} height={iconHeight} />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  glow: { position: 'absolute', pointerEvents: 'none' },
});
