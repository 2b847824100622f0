/*
 * Shows the result of a swipe as an icon and a title that travel through the card area, along with
 * an EdgeShadow for the same direction. Passing runs the motion and then calls onEnd, which lets
 * the owner go on.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themefonts } from '@/kit/theme';
import { Passing } from '../../components/Passing';
import { getOutcome, type SwipeDirection } from '../data/lessons';
import { EdgeShadow } from './EdgeShadow';

type Props = { swipeDirection: SwipeDirection; onEnd: () => void };

/** Says what the swipe did to the sample deposit. */
export const PostSwipeAnimation = ({ swipeDirection, onEnd }: Props) => {
  // For 'right' the row enters from x -100, rests at 0 and leaves to 100. Moving in, staying and
  // moving out take 500 ms each, so onEnd comes after about 1500.
  const { title, color, icon, from, to } = getOutcome(swipeDirection);
  return (
    <>
      <View aria-live="polite" style={styles.place}>
        <Passing from={from} to={to} stayMs={500} onEnd={onEnd}>
          <View style={styles.row}>
            <Image source={icon()} resizeMode="contain" style={styles.icon} alt="" />
            <Text fontSize={themefonts.font20} fontWeight="SemiBold" color={color}>
              {title}
            </Text>
          </View>
        </Passing>
      </View>
      <EdgeShadow swipeDirection={swipeDirection} />
    </>
  );
};

const styles = StyleSheet.create({
  place: { height: '75%', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 48, height: 48 },
});
