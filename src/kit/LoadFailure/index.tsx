/*
 * Fills the screen with an error message, a retry button and, near the lower edge, a button to
 * leave. It keeps no state and does not load anything: both presses go straight to the owner, who
 * has to load again or take this view away.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BUTTON_TO_EDGE } from '../BottomContainer';
import { TertiaryButton } from '../Buttons';
import { ErrorView } from '../StatusOverlay';
import { themeColor } from '../theme';

/**
 * The texts fall back to their defaults only when left out; an empty string is shown as it is.
 */
type Props = { onRetry: () => void; onLeave: () => void; text?: string; retryTitle?: string };

/** For a web page over the whole screen: nothing else could lead out of it. */
export const LoadFailure = ({
  onRetry,
  onLeave,
  text = 'The page could not be loaded.',
  retryTitle = 'Retry',
}: Props) => (
  <SafeAreaView style={styles.page}>
    <ErrorView
      title="An Error Occurred"
      subTitle={text}
      buttonTitle={retryTitle}
      onButtonPress={onRetry}
    />
    <TertiaryButton title="Close" onPress={onLeave} containerStyle={styles.close} />
  </SafeAreaView>
);

/**
 * The close button is positioned absolutely, so it takes no room in the column and the error stays
 * in the middle of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: themeColor.defaultBGColor },
  close: { position: 'absolute', bottom: BUTTON_TO_EDGE, alignSelf: 'center' },
});
