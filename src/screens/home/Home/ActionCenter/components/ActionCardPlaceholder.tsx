import { StyleSheet, View } from 'react-native';
import { Shimmer, TextShimmer } from '@/kit/Shimmer';
import { ACTION_CARD_HEIGHT } from '../../data/actionCardRules';

/** Takes the room of a card and its caption, so that nothing below moves when they come. */
export const ActionCardPlaceholder = () => (
  <View>
    <TextShimmer type="XS" style={styles.caption} />
    <Shimmer style={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  caption: { width: 120, marginBottom: 12 },
  card: { height: ACTION_CARD_HEIGHT, borderRadius: 20 },
});
