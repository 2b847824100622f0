/*
 * Puts a picture and a line of text into the bar that slides aside, as one button. Hiding the bar
 * stays inside it and is not reported; sending the link is the work of onPress.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { OpenFromScreenEdge } from './OpenFromScreenEdge';

/** Offers to go on reading at a larger screen. */
export const ReviewOnComputer = ({ onPress }: { onPress: () => void }) => (
  <OpenFromScreenEdge>
    <Touchable accessibilityRole="button" style={styles.banner} onPress={onPress}>
      <Image accessible={false} source={assetIndex.reviewOnPC} style={styles.picture} />
      <Text fontSize={14} style={styles.text}>
        {'Want to view on bigger screen? '}
        <Text fontSize={14} color={themeColor.velmorGreen}>
          Get a link to review on computer.
        </Text>
      </Text>
    </Touchable>
  </OpenFromScreenEdge>
);

/**
 * The text takes the width left beside the 48-wide picture, so a long line wraps within the row.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, resizeMode: 'contain' },
  text: { flex: 1 },
});
