/*
 * Shows that there are no tax recommendations, with a picture, a title and a hint centred under
 * the screen's bar. It keeps no state; the only action is the way back.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { VelmorScreen } from '@/common/VelmorScreen';
import { useWayBack } from '../hooks/useWayBack';

export const NoRecommendations = () => {
  // The hook supplies the handler for the back button, so this screen does not decide where back
  // leads.
  const goBack = useWayBack();
  return (
    <VelmorScreen withBack withoutLogo middleTitle="Tax recommendations" onBackPress={goBack}>
      <View style={styles.middle}>
        <assetIndex.NoRecommendationsImg width="100%" />
        <Text type="L" fontWeight="Medium" center style={styles.title}>
          No tax recommendations
        </Text>
        <Text center color={themeColor.silver}>
          Checkout this space later for more recommendations
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  title: { marginTop: 24, marginBottom: 8 },
});
