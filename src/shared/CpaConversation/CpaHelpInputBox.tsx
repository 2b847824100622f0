/*
 * Lets the user write a follow-up question and send it, or cancel. The draft lives in this
 * component's state, while sending and closing belong to the caller. What the caller answers
 * decides whether the draft is cleared, so a message that did not arrive can be sent again without
 * retyping.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { useHeldLowerEdge } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { getName } from '@/services/userName';
import { useSelector } from '@/store/useSelector';
import { AuthorBadge } from './AuthorLine';

type Props = {
  closeBox: () => void;
  /** Tells whether the message has arrived: until then the text stays. */
  submitMessage: (text: string) => Promise<boolean>;
};

export const CpaHelpInputBox = ({ closeBox, submitMessage }: Props) => {
  // Holds the text without leading blanks, which is why comparing with '' is enough to disable
  // Submit. Trailing blanks stay and are sent.
  const [text, setText] = useState('');
  const { firstName } = useSelector(getName);
  useHeldLowerEdge();
  const submit = async () => {
    // Clears the field if it still holds what was sent. If "Why?" was sent and the user has
    // meanwhile typed "Why? And when?", the longer text stays.
    if (await submitMessage(text)) setText((typed) => (typed === text ? '' : typed));
  };
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <AuthorBadge name={firstName} isUser />
        <Text type="S" fontWeight="SemiBold" style={styles.name}>
          You
        </Text>
        <Touchable onPress={closeBox} hitSlop={12}>
          <Text type="S" color={themeColor.errorRed}>
            Cancel
          </Text>
        </Touchable>
      </View>
      <TextInputBox
        autoFocus
        multiline
        spellCheck
        placeholder="Write a follow-up question..."
        value={text}
        onChangeText={(typed) => setText(typed.trimStart())}
        returnKeyType="done"
        returnKeyLabel="Done"
        submitBehavior="blurAndSubmit"
        inputStyles={styles.input}
      />
      <PrimaryButton title="Submit" disabled={text === ''} onPress={submit} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: 12, paddingVertical: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  input: { minHeight: 120 },
});
