import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ClickLogEvent, PrimaryButton } from '@/kit/Buttons';
import { TextInput } from '@/kit/FormKit/TextInput';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  defaultCpaQueryValue?: string;
  /** Gets the question without the blanks around it; the button is busy until it is done. */
  onDone: (question: string) => unknown;
  logEvent?: ClickLogEvent;
};

/** The form for a question to the CPA team, in a sheet or on a screen. */
export const AskCPA = ({ defaultCpaQueryValue = '', onDone, logEvent }: Props) => {
  const [text, setText] = useState(defaultCpaQueryValue);
  const question = text.trim();
  return (
    <View style={formStyles.form}>
      <Text type="BASE" color={themeColor.silver}>
        Our CPA team will respond to your question within 24 hours.
      </Text>
      <TextInput
        value={text}
        onChange={setText}
        placeholder="Type your question in a detailed way..."
        accessibilityLabel="Your question"
        size="L"
        multiline
        numberOfLines={4}
        spellCheck
        returnKeyType="done"
        returnKeyLabel="Done"
        submitBehavior="blurAndSubmit"
      />
      <PrimaryButton
        title="Submit"
        disabled={question === ''}
        onPress={() => onDone(question)}
        logEvent={logEvent}
      />
    </View>
  );
};

const formStyles = StyleSheet.create({
  form: { gap: 20, paddingBottom: 8 },
});
