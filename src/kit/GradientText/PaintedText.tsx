import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { PaintedTextProps } from './types';

/** The hidden copy of the text gives the gradient its size; the mask cuts the letters out of it. */
export const PaintedText = ({ text, colors, orientation }: PaintedTextProps) => {
  const [first = 'white', ...others] = colors;
  const end = orientation === 'VERTICAL' ? { x: 0, y: 0 } : { x: 1, y: 1 };
  return (
    <MaskedView maskElement={text(undefined)}>
      <LinearGradient
        colors={others.length > 0 ? [first, ...(others as [string])] : [first, first]}
        start={{ x: 0, y: 1 }}
        end={end}
      >
        {text({ opacity: 0 })}
      </LinearGradient>
    </MaskedView>
  );
};
