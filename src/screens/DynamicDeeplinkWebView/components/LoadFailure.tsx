/*
 * Full-screen fallback for a page that did not load. It keeps no state of its own: Retry in the
 * error view calls onRetry, and the Close button pinned near the bottom edge calls onLeave. The
 * parent decides what both do and when this view goes away.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BUTTON_TO_EDGE } from '@/common/BottomContainer';
import { TertiaryButton } from '@/common/Buttons';
import { ErrorView } from '@/common/StatusOverlay';
import { themeColor } from '@/common/theme';

type Props = { onRetry: () => void; onLeave: () => void };

/** Nothing else on the screen could lead out of it. */
export const LoadFailure = ({ onRetry, onLeave }: Props) => (
  <SafeAreaView style={styles.page}>
    <ErrorView
      title="An Error Occurred"
      subTitle="The page could not be loaded."
      buttonTitle="Retry"
      onButtonPress={onRetry}
    />
    <TertiaryButton title="Close" onPress={onLeave} containerStyle={styles.close} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: themeColor.defaultBGColor },
  close: { position: 'absolute', bottom: BUTTON_TO_EDGE, alignSelf: 'center' },
});
