/*
 * Tells the user that a reminder is set, within the shared `Confirmation` layout. It only shows
 * the message and stores nothing itself. The arrow returns to the screen before, while "Done" goes
 * to the list of recommendations.
 */
import { StyleSheet } from 'react-native';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { Confirmation } from './components/Confirmation';

export const SetReminderScreen = ({ navigation }: ScreenProps<'SetReminderScreen'>) => (
  <Confirmation onBack={navigation.goBack} onDone={() => goTo(navigation, 'RecommendationEngine')}>
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.title}>
      Reminder set
    </Text>
    <Text fontWeight="Light" center style={styles.text}>
      We will remind you to add category when you're ready to file taxes.
    </Text>
  </Confirmation>
);

const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 8 },
  text: { lineHeight: 22 },
});
