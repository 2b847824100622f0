import Svg, { Circle } from 'react-native-svg';

const SIZE = 145;
const OUTER = SIZE / 2;
const INNER = 2;
const RADIUS = (OUTER + INNER) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const GAP_ANGLE = 0.03;

export const PIE_COLORS = {
  blue: '#00BBF9',
  yellow: '#FFD466',
  orange: '#FF9D66',
  pink: '#F15BB5',
  green: '#60C16A',
};

/** In per cent of the whole, clockwise from the top. */
const SLICES = [
  { color: PIE_COLORS.blue, start: 0, value: 25 },
  { color: PIE_COLORS.yellow, start: 25, value: 35 },
  { color: PIE_COLORS.orange, start: 60, value: 10 },
  { color: PIE_COLORS.pink, start: 70, value: 15 },
  { color: PIE_COLORS.green, start: 85, value: 15 },
];

/** What the deductions will look like: each slice is a wide dash of a circle. */
export const SamplePie = () => (
  <Svg width={SIZE} height={SIZE} viewBox={`${-OUTER} ${-OUTER} ${SIZE} ${SIZE}`}>
    {SLICES.map(({ color, start, value }) => (
      <Circle
        key={color}
        r={RADIUS}
        fill="none"
        stroke={color}
        strokeWidth={OUTER - INNER}
        strokeDasharray={[(value / 100) * LENGTH - GAP_ANGLE * RADIUS, LENGTH]}
        transform={`rotate(${start * 3.6 - 90})`}
      />
    ))}
  </Svg>
);
