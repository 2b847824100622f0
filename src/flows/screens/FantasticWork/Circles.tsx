/*
 * Draws three rings around one centre, in a layer that fills the parent and lets touches through.
 * Each ring is handed its own scale, while one shared opacity goes to the fills of all three.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { themeColor } from '@/kit/theme';
import { Moving } from './Moving';

export const CIRCLE_1_SIZE = 195;
export const CIRCLE_2_SIZE = 225;
export const CIRCLE_3_SIZE = 257;
const SIZES = [CIRCLE_1_SIZE, CIRCLE_2_SIZE, CIRCLE_3_SIZE];

/** From the top edge of what the rings surround to their centre. */
const CENTRE = 59;

/**
 * The fill finds its gradient by `id`, which each ring builds from its size. The colour grows
 * denser from the centre, 0.2, to the edge, 0.5.
 */
const Disc = ({ id }: { id: string }) => (
  <Svg width="100%" height="100%">
    <Defs>
      <RadialGradient id={id} cx="50%" cy="50%" r="50%">
        <Stop offset="0" stopColor={themeColor.velmorGreen20} stopOpacity={0.2} />
        <Stop offset="1" stopColor={themeColor.velmorGreen20} stopOpacity={0.5} />
      </RadialGradient>
    </Defs>
    <Rect width="100%" height="100%" fill={`url(#${id})`} />
  </Svg>
);

/**
 * `scales` is matched to the sizes by position, smallest ring first, so it needs three entries.
 */
type Props = { scales: SharedValue<number>[]; glowOpacity: SharedValue<number> };

/** Three rings around the middle of their parent's upper part. */
export const Circles = ({ scales, glowOpacity }: Props) => (
  <View style={styles.layer}>
    {SIZES.map((size, index) => {
      // Half the size is taken off the centre line: 59 - 97.5 = -38.5 for the smallest ring and 59
      // - 128.5 = -69.5 for the largest, so all start above the parent's top edge.
      const place = { top: CENTRE - size / 2, width: size, height: size, borderRadius: size / 2 };
      return (
        <Moving key={size} scale={scales[index]} style={[styles.ring, place]}>
          <Moving opacity={glowOpacity} style={styles.fill}>
            <Disc id={`ring${size}`} />
          </Moving>
        </Moving>
      );
    })}
  </View>
);

/**
 * `overflow` cuts the square gradient to the round border. That border belongs to the outer
 * element, apart from the fill that receives `glowOpacity`.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  ring: { position: 'absolute', overflow: 'hidden', borderWidth: 1, borderColor: '#FFFFFF26' },
  fill: { width: '100%', height: '100%' },
});
