import Svg, { G, Path } from 'react-native-svg';

export type EndProps = { color: string; semiCircleColor: string };

const WIDTH = 12;

// A ribbon laid over an edge: the dark part is its back, seen where it folds away.
const End = ({ color, semiCircleColor, mirrored }: EndProps & { mirrored?: boolean }) => (
  <Svg width={WIDTH} height={18} viewBox={`0 0 ${WIDTH} 18`}>
    <G transform={mirrored ? `translate(${WIDTH} 0) scale(-1 1)` : undefined}>
      <Path d="M0 5A4.1 5 0 0 1 8.2 5Z" fill={semiCircleColor} />
      <Path d="M4.1 0H12V18H8.1A4 4 0 0 1 4.1 14Z" fill={color} />
    </G>
  </Svg>
);

export const Left = (props: EndProps) => <End {...props} />;
export const Right = (props: EndProps) => <End {...props} mirrored />;
