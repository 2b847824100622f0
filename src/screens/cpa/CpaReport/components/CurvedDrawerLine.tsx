import { useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const GREEN = '#2CAE9A';
const ARCH = 'M0 10C62 3.5 124 0.5 187.5 0.5C251 0.5 313 3.5 375 10';

/** The upper edge of the panel: a shallow arch with a gleam on it. */
export const CurvedDrawerLine = () => {
  const { width } = useWindowDimensions();
  // In a browser an id counts for the whole page.
  const id = `gleam${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={width} height={10} viewBox="0 0 375 10" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="375" y1="0" x2="0" y2="0" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor={GREEN} stopOpacity={0} />
          <Stop offset="0.468006" stopColor={GREEN} stopOpacity={1} />
          <Stop offset="1" stopColor={GREEN} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${ARCH}Z`} fill="#121212" />
      <Path d={ARCH} fill="none" stroke={`url(#${id})`} />
    </Svg>
  );
};
