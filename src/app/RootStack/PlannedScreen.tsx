import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { useLevelsSubscriber } from '@/flows/levels';

const MachineWalk = () => {
  const { send, service } = useLevelsSubscriber();
  const events = service.acceptedEvents();
  if (events.length === 0) return null;
  return (
    <View style={styles.events}>
      <Text center>Go on with one of the events that onboarding accepts here.</Text>
      {events.map((event) => (
        <SecondaryButton key={event} title={event} size="S" onPress={() => send(event)} />
      ))}
    </View>
  );
};

/** Stands for a screen to come. Outside production, onboarding can still be walked through here. */
export const PlannedScreen = () => {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const inner = (params as { screen?: string } | undefined)?.screen;
  return (
    <VelmorScreen
      withBack={navigation.canGoBack()}
      onBackPress={() => navigation.goBack()}
      scrollableChildren
    >
      <View style={styles.names}>
        <Text type="H6" fontWeight="SemiBold" center>
          Coming Soon!
        </Text>
        <Text center>{inner ? `${name}: ${inner}` : name}</Text>
      </View>
      {environmentConfig.environment === ENVIRONMENTS.PROD ? null : <MachineWalk />}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  names: { gap: 8, marginVertical: 24 },
  events: { gap: 12 },
});
