/*
 * Holds the text being written and hands it to the owner on pressing the send icon, which is
 * active when there is something to send and no answer is pending.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/kit/FormKit/TextInput';
import { themeColor } from '@/kit/theme';

type Props = {
  onSubmit: (input: { message: string }) => void;
  isSubmitting: boolean;
  /** The question that stands in the field at first. */
  defaultMessage: string;
};

/**
 * Enforced by the field itself, so submit does not check the length again.
 */
const MAX_LENGTH = 1000;

export const ChatInput = ({ onSubmit, isSubmitting, defaultMessage }: Props) => {
  // The default seeds the state at mount; a later change of the prop does not overwrite what the
  // user has typed.
  const [message, setMessage] = useState(defaultMessage);
  // Trimming serves this test alone: a text of spaces cannot be sent, but " hello " goes out with
  // its spaces.
  const canSend = message.trim() !== '' && !isSubmitting;
  const submit = () => {
    // The field is emptied without waiting for the request to succeed.
    onSubmit({ message });
    setMessage('');
  };
  return (
    <View style={styles.place}>
      <TextInput
        value={message}
        onChange={setMessage}
        accessibilityLabel="Your message"
        placeholder="Type your question"
        multiline
        numberOfLines={2}
        maxLength={MAX_LENGTH}
        spellCheck
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        variant={canSend ? 'PRIMARY' : 'SECONDARY'}
        rightIcon={
          canSend
            ? {
                type: 'SEND_FILLED',
                spokenName: 'Send',
                color: themeColor.velmorGreen,
                onPress: submit,
              }
            : { type: 'SEND', color: themeColor.silver }
        }
        logEvent={{ shortDesc: 'ask_ai_chat_input' }}
        style={styles.field}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { marginHorizontal: 16, marginTop: 8 },
  field: { maxHeight: 100 },
});
