/*
 * Takes a suggestion as free text and sends it as feedback in the income tracker category. The
 * text lives in this component's state, so it lasts as long as the form stays mounted. The parent
 * hears only of success, through onSent, and decides what follows; a failure is reported here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INCOME_FEEDBACK_CATEGORY } from '@/constants/environment';
import { PrimaryButton } from '@/kit/Buttons';
import { TextInput } from '@/kit/FormKit/TextInput';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { sumbitUserRatingAndFeedback } from '@/services/api/device';
import { notifyError } from '@/services/notices';

const LOG = { shortDesc: 'submit_suggest' };

export const SuggestionForm = (props: { description?: string; onSent: () => void }) => {
  const [text, setText] = useState('');
  // On failure it returns before onSent and leaves the text alone, so the user can press Submit
  // again without retyping. Only an empty text disables the button; a single space is enough to
  // enable it.
  const submit = async () => {
    try {
      await sumbitUserRatingAndFeedback({
        feedback_category: INCOME_FEEDBACK_CATEGORY.INCOME_TRACKER,
        custom_feedback: text,
      });
    } catch {
      notifyError('Your feedback could not be sent. Please try again.');
      return;
    }
    props.onSent();
  };
  return (
    <View style={styles.form}>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Have any suggestions?
      </Text>
      {props.description ? (
        <Text type="BASE" color={themeColor.silver}>
          {props.description}
        </Text>
      ) : null}
      <TextInput
        size="L"
        multiline
        placeholder="I suggest..."
        returnKeyType="done"
        returnKeyLabel="Done"
        submitBehavior="blurAndSubmit"
        value={text}
        onChange={setText}
      />
      <PrimaryButton title="Submit" disabled={text === ''} logEvent={LOG} onPress={submit} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { gap: 16 } });
