/*
 * Shows the card in which a user writes to support, with an email field only when no address is
 * known. It keeps what is typed in its own state, starting from the values passed in, and hands
 * both to send. Once send resolves, it calls onSent, but only if it is still mounted. Reporting
 * failures and keeping the unsent text are the parent's part, so send has to resolve even when the
 * request fails.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { validateEmail } from '@/constants/helpers/formats';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { FieldError } from '@/kit/FieldError';
import { Icon } from '@/kit/Icon';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';

export type Typed = { email: string; query: string };

type Props = {
  title: string;
  subTitle: string;
  userEmail?: string | null;
  /**
   * Read only for the initial state: a later change does not touch the fields of a form that is
   * already mounted.
   */
  typed: Typed;
  /**
   * Should not reject: submit has no catch, and a rejection would leave the form locked in its
   * sending state.
   */
  send: (typed: Typed) => Promise<void>;
  /** After a send, unless the user has closed the form in the meantime. */
  onSent: () => void;
  onClose: () => void;
};

const NO_HELP = { autoComplete: 'off', autoCorrect: false, spellCheck: false } as const;
const CLOSE_MARGIN = { top: 20, bottom: 20, left: 20, right: 20 };

export const HelpForm = (props: Props) => {
  const { userEmail, send, onSent } = props;
  const [typedEmail, setTypedEmail] = useState(props.typed.email);
  const [query, setQuery] = useState(props.typed.query);
  const [isEmailValid, setIsEmailValid] = useState(true);
  const [isSending, setIsSending] = useState(false);
  // The address may arrive when the form is already open.
  const email = userEmail || typedEmail;

  // Lets submit find out after its await whether the form is still there. State could not tell,
  // since the running function sees the values of its own render.
  const isShown = useRef(true);
  const opening = useSharedValue(0);
  useEffect(() => {
    // Set again here and not just by useRef, because React may run the cleanup and then the effect
    // again on the same instance, as Strict Mode does in development.
    isShown.current = true;
    opening.value = withTiming(1, { duration: 600, easing: Easing.elastic(1) });
    return () => {
      isShown.current = false;
    };
  }, [opening]);
  // Maps the progress to a scale from half to full size: 0 gives 0.5, 0.5 gives 0.75 and 1 gives
  // 1.
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: 0.5 + opening.value / 2 }] }));

  // A known address is accepted without a format check. For a typed one the verdict changes only
  // here, on blur or on submit, so after a bad address Send stays disabled until the field is left
  // again with a good one.
  const checkEmail = () => {
    const isValid = Boolean(userEmail) || validateEmail(typedEmail.trim());
    setIsEmailValid(isValid);
    return isValid;
  };
  const submit = async () => {
    Keyboard.dismiss();
    if (!checkEmail()) return;
    // Not set back afterwards: onSent is expected to take the form away, after a failure as well.
    setIsSending(true);
    await send({ email: email.trim(), query });
    if (isShown.current) onSent();
  };

  return (
    <KeyboardAwareView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.centred}
    >
      <Animated.View style={[styles.card, growing]}>
        <Touchable
          accessibilityLabel="Close"
          hitSlop={CLOSE_MARGIN}
          onPress={props.onClose}
          style={styles.close}
        >
          <Icon type="CROSS_FILLED" color={themeColor.white} />
        </Touchable>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.title}>
          {props.title}
        </Text>
        <Text type="BASE" center color={themeColor.silver}>
          {props.subTitle}
        </Text>
        {userEmail ? null : (
          <View>
            <TextInputBox
              {...NO_HELP}
              placeholder="Your Email"
              value={typedEmail}
              onChangeText={setTypedEmail}
              onBlur={checkEmail}
              isError={!isEmailValid}
              editable={!isSending}
              keyboardType="email-address"
              returnKeyType="next"
              returnKeyLabel="Next"
              onSubmitEditing={Keyboard.dismiss}
            />
            {isEmailValid ? null : (
              <FieldError text="Kindly check the email format you have entered!" />
            )}
          </View>
        )}
        <TextInputBox
          {...NO_HELP}
          multiline
          autoCapitalize="sentences"
          placeholder="Type your query here..."
          value={query}
          onChangeText={(text: string) => setQuery(text.trimStart())}
          editable={!isSending}
          inputStyles={styles.query}
        />
        <PrimaryButton
          title={isSending ? 'Sending...' : 'Send'}
          disabled={!isEmailValid || !email || !query || isSending}
          onPress={() => void submit()}
        />
      </Animated.View>
    </KeyboardAwareView>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  card: {
    width: '88%',
    gap: 16,
    padding: 20,
    paddingTop: 24,
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  title: { marginHorizontal: 24 },
  query: { height: 150 },
});
