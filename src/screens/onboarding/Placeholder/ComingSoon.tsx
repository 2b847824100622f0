/*
 * Shows a fixed notice with a picture in place of a feature that is not ready yet. It loads
 * nothing and keeps no state; all the user can do is go back.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { useBackHandler } from '@/kit/hooks';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';

export const ComingSoon = () => {
  const goBack = useGoBack();
  // Gets the same function as the header's back button, so both ways of going back do the same.
  useBackHandler(goBack);
  return (
    <VelmorScreen useNewBackground withBack onBackPress={goBack} scrollableChildren>
      <View style={styles.centred}>
        <Text type="H5" fontWeight="SemiBold" center accessibilityRole="header">
          Coming Soon!
        </Text>
        <Image source={assetIndex.comingSoon} style={styles.picture} resizeMode="contain" />
        <Text center>We are glad that you came here to check out this feature.</Text>
        <Text center>Our app is currently in private alpha and this feature is not yet ready.</Text>
        <Text center>We will notify you once this feature is ready!</Text>
      </View>
    </VelmorScreen>
  );
};

/**
 * `flexGrow` centres the content on a tall screen and still lets it outgrow a small one.
 */
const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  picture: { width: 200, height: 200 },
});
