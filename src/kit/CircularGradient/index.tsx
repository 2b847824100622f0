import { useId } from 'react';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

/** Fills its box with a glow: faint in the middle, stronger towards the rim. */
export const CircularGradient = ({
  colors,
}: {
  colors: readonly [inner: string, outer: string];
}) => {
  // In a browser an id counts for the whole page, and several glows can be on it.
  const id = `grad${useId().replace(/\W/g, '')}`;
  const [inner, outer] = colors;
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor={inner} stopOpacity={0.1} />
          <Stop offset="1" stopColor={outer} stopOpacity={0.4} />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
};
