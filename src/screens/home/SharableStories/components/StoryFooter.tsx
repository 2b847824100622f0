/*
 * Draws the bar below a story, with the camera and share buttons on the left and the arrows on the
 * right. It keeps no state and passes each press on to a callback. The arrows stay enabled at the
 * first and last story, because the caller decides what a step beyond the ends means.
 */
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '@/assets/drawings/drawing';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { useHeldLowerEdge } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themefonts } from '@/kit/theme';

const { Camera, Share, LeftArrow } = assetIndex;

/**
 * The result is ignored, so a handler may return a promise or nothing.
 */
type Press = () => unknown;
type ActionProps = { title: string; Icon: Drawing; onPress: Press; disabled?: boolean };

const Action = ({ title, Icon, onPress, disabled }: ActionProps) => (
  <Touchable onPress={onPress} disabled={disabled} style={[styles.action, disabled && styles.off]}>
    <Icon width={25} height={25} />
    <Text fontSize={themefonts.font12}>{title}</Text>
  </Touchable>
);

/**
 * One drawing serves both directions: isNext flips it with a scaleX of -1. There is no text in the
 * button, so the label is all a screen reader has to go by.
 */
const Arrow = ({ label, onPress, isNext }: { label: string; onPress: Press; isNext?: boolean }) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={styles.arrow}>
    <View style={isNext && styles.mirrored}>
      <LeftArrow width={25} height={25} />
    </View>
  </Touchable>
);

type Props = {
  /**
   * When false, the camera button is disabled and half transparent but keeps its place, so the
   * share button does not shift.
   */
  hasCamera: boolean;
  onCamera: Press;
  onShare: Press;
  onPrevious: Press;
  onNext: Press;
};

export const StoryFooter = ({ hasCamera, onCamera, onShare, onPrevious, onNext }: Props) => {
  useHeldLowerEdge();
  return (
    <View style={styles.footer}>
      <View style={styles.group}>
        <Action title="Camera" Icon={Camera} onPress={onCamera} disabled={!hasCamera} />
        <Action title="Share" Icon={Share} onPress={onShare} />
      </View>
      <View style={styles.group}>
        <Arrow label="Previous story" onPress={onPrevious} />
        <Arrow label="Next story" onPress={onNext} isNext />
      </View>
    </View>
  );
};

/**
 * The padding of an arrow makes its 25 points a target of 25 + 2 × 12 = 49.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    paddingVertical: 10,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  action: { alignItems: 'center', gap: 4, minWidth: 64, paddingVertical: 4 },
  off: { opacity: 0.5 },
  arrow: { padding: 12 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
