/*
 * Keeps the usual screen frame with its title and way back, and centres a short notice where the
 * details of an expense would be.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';

/** In the place of an expense that is gone. */
export const NoExpense = ({ title }: { title: string }) => (
  <VelmorScreen useNewBackground withBack withoutLogo middleTitle={title}>
    <View style={noneStyles.place}>
      <Text center>This expense could not be found.</Text>
    </View>
  </VelmorScreen>
);

const noneStyles = StyleSheet.create({ place: { flex: 1, justifyContent: 'center' } });
