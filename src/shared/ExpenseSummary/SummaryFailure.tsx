import { StyleSheet, View } from 'react-native';
import { ErrorView } from '@/kit/StatusOverlay';

/** In the place of figures that did not come; the way back stays open. */
export const SummaryFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.place}>
    <ErrorView
      title="An Error Occurred"
      subTitle="We could not load your deductions. Your decisions are safe."
      buttonTitle="Retry"
      onButtonPress={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
});
