/*
 * Draws the drone animation as a square, centred in the area whose long press runs
 * handleDummyAccount.
 */
import { StyleSheet } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Animation } from '@/platform/animation';
import { DummyAccountLottieLongPress } from './DummyAccountLottieLongPress';

export const ILLUSTRATION_HEIGHT = 288;

type Props = { handleDummyAccount: () => void; height?: number; fillsSpace?: boolean };

export const Illustration = (props: Props) => {
  // Without fillsSpace the frame is exactly height tall, 288 by default. With it, height is only
  // the minimum and the frame grows, while the animation keeps its size.
  const { handleDummyAccount, height = ILLUSTRATION_HEIGHT, fillsSpace } = props;
  return (
    <DummyAccountLottieLongPress
      handleDummyAccount={handleDummyAccount}
      style={[styles.frame, fillsSpace ? { flexGrow: 1, minHeight: height } : { height }]}
    >
      <Animation source={animationIndex.drone} style={{ width: height, height }} />
    </DummyAccountLottieLongPress>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
});
