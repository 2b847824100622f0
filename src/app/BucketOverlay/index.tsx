/*
 * Shows a form with one number field per bucket and a submit button. The hook holds the values and
 * judges them; this component only filters the rows, draws them and disables the button while
 * something is invalid. Pressing it hands the whole set of values to `onSubmit`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { BucketKey } from '@/store/buckets';
import { Input } from './Input';
import { useRemoteConfigOverlay } from './useRemoteConfigOverlay';

/**
 * Receives a value for every bucket, including those whose rows were hidden.
 */
type Props = { onSubmit: (values: Record<BucketKey, number>) => void };

/** Lets testers choose the experiments, in place of the app, until all are decided. */
export const RemoteConfigOverlay = ({ onSubmit }: Props) => {
  // `inputData` also contains hidden rows, so it is filtered before drawing. `isVisible` is taken
  // out of each row there, because the rest is spread into `Input`, and the value becomes text: 0
  // turns into "0", and '' stays empty.
  const { inputData, areAllInputsValid, onPrimaryButtonPress } = useRemoteConfigOverlay({
    onSubmit,
  });
  return (
    <VelmorScreen
      withoutLogo
      withBack={false}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Submit"
      primaryButtonDisabled={!areAllInputsValid}
      primaryButtonOnPress={onPrimaryButtonPress}
    >
      <View style={styles.column}>
        <Text style={styles.title}>Enter A/B test values</Text>
        <ScrollView
          style={styles.rows}
          contentContainerStyle={styles.rowsContent}
          keyboardShouldPersistTaps="handled"
        >
          {inputData
            .filter(({ isVisible }) => isVisible)
            .map(({ id, value, isVisible: _, ...row }) => (
              <Input key={id} {...row} value={String(value)} />
            ))}
        </ScrollView>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', alignItems: 'center' },
  title: { fontSize: themefonts.fontL, color: themeColor.velmorOrange, marginBottom: 16 },
  rows: { flex: 1, width: '100%' },
  // Room for the ring around the field that has the focus.
  rowsContent: { padding: 4, paddingBottom: 24 },
});
