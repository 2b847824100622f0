/*
 * Draws an animation over a grid, inside a long-press area that is given handleDummyAccount.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { Animation } from '@/platform/animation';
import { DummyAccountLottieLongPress } from './DummyAccountLottieLongPress';

export const ILLUSTRATION_HEIGHT = 288;

type Props = { handleDummyAccount: () => void; height?: number; fillsSpace?: boolean };

export const Illustration = (props: Props) => {
  // With fillsSpace the height is only a minimum and the frame may grow; otherwise the frame is
  // exactly that high. The animation stays a square either way, 288 by 288 by default.
  const { handleDummyAccount, height = ILLUSTRATION_HEIGHT, fillsSpace } = props;
  return (
    <DummyAccountLottieLongPress
      handleDummyAccount={handleDummyAccount}
      style={[styles.frame, fillsSpace ? { flexGrow: 1, minHeight: height } : { height }]}
    >
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" />
      </View>
      <Animation source={animationIndex.drone} style={{ width: height, height }} />
    </DummyAccountLottieLongPress>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
