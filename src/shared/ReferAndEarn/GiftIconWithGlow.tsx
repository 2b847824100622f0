import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { assetIndex } from '@/assets/images';
import { themeColor } from '@/kit/theme';

/** Height and way down as parts of the gift's height, width as a part of the screen's. */
const GLOWS = {
  GLOW_1: { height: 1.2, down: 0, width: 0.8 },
  GLOW_2: { height: 1.1, down: 0.3, width: 1 },
};

type Props = { iconWidth: number; iconHeight: number; glowType?: keyof typeof GLOWS };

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

/** The gift box, with a wide glow behind it. */
export const GiftIconWithGlow = ({ iconWidth, iconHeight, glowType }: Props) => {
  const screenWidth = useWindowDimensions().width;
  const glow = glowType && GLOWS[glowType];
  const width = screenWidth * (glow?.width ?? 0);
  return (
    <View style={styles.place}>
      {glow ? (
        <View style={[styles.glow, { top: iconHeight * glow.down, left: (iconWidth - width) / 2 }]}>
          <Glow width={width} height={iconHeight * glow.height} />
        </View>
      ) : null}
      <assetIndex.ReferAndEarnGiftBox width={iconWidth} height={iconHeight} />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  glow: { position: 'absolute', pointerEvents: 'none' },
});
