/*
 * Shows a picture, a title and one line of advice in the middle of the page. The advice depends on
 * whether some recommendations were put off: if so it points to those, otherwise it asks to come
 * back later.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

/** Fills the page of recommendations when there are none. */
export const NoRecommendations = ({ hasLaterOnes = false }: { hasLaterOnes?: boolean }) => (
  <View style={styles.content}>
    <assetIndex.NoRecommendationsImg width={343} height={200} />
    <Text center fontWeight="Medium" fontSize={themefonts.font20} style={styles.title}>
      No tax recommendations
    </Text>
    <Text center color={themeColor.silver}>
      {hasLaterOnes
        ? 'Review the recommendations you have marked for later.'
        : 'Check out this space later for more recommendations'}
    </Text>
  </View>
);

/**
 * The bottom padding lifts the centred content by about 40.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  title: { marginTop: 24, marginBottom: 8 },
});
