/*
 * Draws the current step of the log-out, which lives in `logOutSteps` outside React. The dialog
 * subscribes to that store and shows a spinner while decisions are being saved, or a question when
 * some of them remain unsaved. A press on either button goes back through the `answer` that the
 * step carries, and so decides what `logOut` does next. Nothing is kept in the component itself.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { pluralizeWord } from '@/constants/helpers/texts';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Spinner } from '@/kit/Buttons/Spinner';
import { DialogCard, Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logOutSteps } from '@/services/actions/logOut';

type QuestionProps = { unsaved: number; answer: (logsOut: boolean) => void };

const Question = ({ unsaved, answer }: QuestionProps) => {
  const decisions = pluralizeWord({
    count: unsaved,
    singularWord: 'decision',
    pluralWord: 'decisions',
  });
  // Keeps the grammar right: 1 gives "1 decision is not saved yet" and "it will be lost", 3 gives
  // "3 decisions are" and "they".
  const [is, they] = unsaved === 1 ? ['is', 'it'] : ['are', 'they'];
  return (
    <>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        {`${unsaved} ${decisions} ${is} not saved yet`}
      </Text>
      <Text center color={themeColor.silver}>
        {`If you log out now, ${they} will be lost.`}
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton title="Stay logged in" onPress={() => answer(false)} />
        <SecondaryButton title="Log out anyway" onPress={() => answer(true)} />
      </View>
    </>
  );
};

/** Mounted once, near the root: shows what `logOut` waits for and asks. */
export const LogOutDialog = () => {
  const step = useSyncExternalStore(
    logOutSteps.subscribe,
    logOutSteps.current,
    logOutSteps.current,
  );
  // Closing the overlay counts as staying logged in. During the saving there is no question to
  // answer, so no close handler is passed.
  const stay = step.name === 'asking' ? () => step.answer(false) : undefined;
  return (
    <Overlay isOpen={step.name !== 'none'} onClose={stay}>
      <DialogCard accessibilityLiveRegion="polite">
        {step.name === 'saving' ? (
          <>
            <View style={styles.spinner}>
              <Spinner color={themeColor.velmorGreen} size={32} />
            </View>
            <Text center>Saving your latest decisions…</Text>
          </>
        ) : null}
        {step.name === 'asking' ? <Question {...step} /> : null}
      </DialogCard>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  spinner: { alignItems: 'center' },
  buttons: { gap: 12, marginTop: 8 },
});
