/*
 * Draws shares of a whole as arcs of one ring. Each section is a full circle whose dash shows just
 * its share, shifted by the lengths of the sections before it.
 */
import Svg, { Circle } from 'react-native-svg';
import { themeColor } from '@/kit/theme';

const OUTER_RADIUS = 100;
const INNER_RADIUS = 75;
const GAP = 3;

const WIDTH = OUTER_RADIUS - INNER_RADIUS;
/**
 * A stroke is centred on its path, so a width of 25 at radius 87.5 fills the band from 75 to 100.
 */
const RADIUS = INNER_RADIUS + WIDTH / 2;
const LENGTH = 2 * Math.PI * RADIUS;

type RingSection = { percentage: number; color: string };

export const RingChart = ({ sections }: { sections: readonly RingSection[] }) => {
  const gap = sections.length === 3 ? GAP : 0;
  const ring = { cx: OUTER_RADIUS, cy: OUTER_RADIUS, r: RADIUS, strokeWidth: WIDTH, fill: 'none' };
  const lengths = sections.map(({ percentage }) => (percentage / 100) * LENGTH);
  return (
    <Svg
      width={OUTER_RADIUS * 2}
      height={OUTER_RADIUS * 2}
      // From the top on.
      style={{ transform: [{ rotate: '-90deg' }] }}
    >
      <Circle {...ring} stroke={themeColor.black90} />
      {sections.map(({ color }, index) => {
        const start = lengths.slice(0, index).reduce((sum, length) => sum + length, 0);
        // With three sections, 25% of the length of about 549.8 is 137.4, drawn as 134.4; a share
        // shorter than the gap becomes 0, not negative.
        const drawn = Math.max(lengths[index] - gap, 0);
        return (
          <Circle
            key={index}
            {...ring}
            stroke={color}
            strokeDasharray={[drawn, LENGTH - drawn]}
            strokeDashoffset={-start}
          />
        );
      })}
    </Svg>
  );
};
