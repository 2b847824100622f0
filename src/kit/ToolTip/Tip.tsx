import Svg, { Path } from 'react-native-svg';

const SIDES = 'M2 0L13.2 17.2Q16 21 18.8 17.2L30 0';

/** Points at the anchor; its open top hides the card's border where both meet. */
export const Tip = ({ fill, stroke }: { fill: string; stroke: string }) => (
  <Svg width={32} height={21} viewBox="0 0 32 21">
    <Path d={`${SIDES}Z`} fill={fill} />
    <Path d={SIDES} fill="none" stroke={stroke} />
  </Svg>
);
