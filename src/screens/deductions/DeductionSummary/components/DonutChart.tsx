import Svg, { Circle, G } from 'react-native-svg';
import type { DonutSection } from '../data/donut';

type Props = {
  sections: readonly DonutSection[];
  outerRadius: number;
  innerRadius: number;
  /** Of the gaps between sections, in points. */
  dividerSize: number;
  /** Shows in the gaps and where the sections do not reach. */
  trackColor: string;
};

/** A ring of sections, beginning at the top and running clockwise. */
export const DonutChart = (props: Props) => {
  const { sections, outerRadius, innerRadius, dividerSize, trackColor } = props;
  const size = 2 * outerRadius;
  const radius = (outerRadius + innerRadius) / 2;
  const length = 2 * Math.PI * radius;
  const gap = sections.length > 1 ? dividerSize : 0;
  const ring = {
    cx: outerRadius,
    cy: outerRadius,
    r: radius,
    fill: 'none',
    strokeWidth: outerRadius - innerRadius,
  };
  let start = 0;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Circle {...ring} stroke={trackColor} />
      <G transform={`rotate(-90 ${outerRadius} ${outerRadius})`}>
        {sections.map(({ percentage, color }) => {
          const part = (percentage / 100) * length;
          const offset = -(start + gap / 2);
          start += part;
          const drawn = Math.max(0, part - gap);
          return (
            <Circle
              key={color}
              {...ring}
              stroke={color}
              strokeDasharray={[drawn, length - drawn]}
              strokeDashoffset={offset}
            />
          );
        })}
      </G>
    </Svg>
  );
};
