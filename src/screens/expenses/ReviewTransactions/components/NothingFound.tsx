/*
 * Stands in for a list when an open search leaves it without rows. It holds no state; the caller
 * passes the wording that ends the sentence, such as "reviewed".
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';

export const NothingFound = ({ place }: { place: string }) => (
  <View style={nothingStyles.area}>
    <Image source={assetIndex.emptySearch} style={nothingStyles.picture} />
    <Text center>
      No related expenses in <Text fontWeight="Bold">{place}</Text>
    </Text>
  </View>
);

const nothingStyles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 140, height: 140, resizeMode: 'contain' },
});
