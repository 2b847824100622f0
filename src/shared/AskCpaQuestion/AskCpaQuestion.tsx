/*
 * Shows a form for a question to the CPA team and sees it through to its end. The text lives here,
 * while sending, progress and failure come from useQuestionPost. On success the field is emptied
 * and the user is led on; on failure the text stays for another try. A caller that passes its own
 * submit handler bypasses all of this and gets just the text.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CPAQuestionType } from '@/constants/cpa';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { PrimaryButton } from '@/kit/Buttons';
import { TextInput } from '@/kit/FormKit/TextInput';
import { useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { AppNavigation } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { notify } from '@/services/notices';
import { useQuestionPost } from './useQuestionPost';

/**
 * Blanks typed in front are cut before they are stored, so they don't count: '  Is this
 * deductible?' is kept as 19 characters, and the button stays disabled.
 */
const SHORTEST_QUESTION = 20;

export type AskCpaQuestionProps = {
  /**
   * Only these three are needed, so any navigator that has them will do.
   */
  navigation: Pick<
    AppNavigation<{ CpaCenterAskCpaFeedback: undefined }>,
    'canGoBack' | 'goBack' | 'replace'
  >;
  userQueryType: CPAQuestionType;
  screenTitle?: string;
  subTitle?: string;
  buttonTitle?: string;
  /** Takes the text over, instead of the form's own post. */
  handleQuerySubmit?: (text: string) => unknown;
  /** Runs when the form's own post has arrived; else the CPA centre says thank you. */
  handlePostQuerySuccess?: () => void;
};

/** A whole screen on which people write to the CPA team. */
export const AskCpaQuestion = (props: AskCpaQuestionProps) => {
  // The default for success uses `navigation` from the same pattern, so it must be named after it.
  const {
    navigation,
    userQueryType,
    screenTitle = 'Ask a tax CPA',
    subTitle = 'Our CPA team will respond to your question within 1 business day.',
    buttonTitle = 'Submit',
    handleQuerySubmit,
    handlePostQuerySuccess = () => navigation.replace('CpaCenterAskCpaFeedback'),
  } = props;
  const canGoBack = useCanGoBack();
  const whenInFront = useWhenInFront();
  const [text, setText] = useState('');
  // While isPosting is true the loader shows and both field and button are locked, which prevents
  // a second post and edits to a text under way. With handleQuerySubmit it stays false, so the
  // caller has to show progress itself.
  const { isPosting, hasFailed, post, forgetFailure } = useQuestionPost(userQueryType);
  useEffect(() => logInfoEvent({ short_desc: 'ask_tax_cpa', screen: 'ask_tax_cpa' }), []);

  const submit = async () => {
    // post reports a failure by false and does not throw, so no catch is needed; the error overlay
    // follows from hasFailed.
    if (!(await post(text))) return;
    setText('');
    // The user may have moved to another screen while the post was under way. The second function
    // then only gives a notice, so that nobody is pulled away from where they are.
    whenInFront(handlePostQuerySuccess, () =>
      notify({ message: 'Your question was sent to the CPA team.' }),
    );
  };
  return (
    <VelmorScreen
      screen="AskCPA"
      withBack={canGoBack}
      onBackPress={() => navigation.goBack()}
      withoutLogo
      middleTitle={screenTitle}
      showLoader={isPosting}
      overlayProps={{
        isVisible: hasFailed,
        overlayType: OVERLAY_TYPE.ERROR,
        buttonTitle: 'Go Back',
        onButtonPress: forgetFailure,
      }}
    >
      <KeyboardAwareView keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          <Text>{subTitle}</Text>
          <View style={styles.field}>
            <TextInput
              value={text}
              onChange={(typed) => setText(typed.trimStart())}
              placeholder="Type your question in a detailed way..."
              accessibilityLabel="Your question"
              size="L"
              multiline
              numberOfLines={6}
              editable={!isPosting}
            />
            <Text fontSize={12} color={themeColor.silver} style={styles.hint}>
              {`${SHORTEST_QUESTION} characters required`}
            </Text>
          </View>
          <PrimaryButton
            title={buttonTitle}
            disabled={text.length < SHORTEST_QUESTION || isPosting}
            onPress={() => (handleQuerySubmit ? handleQuerySubmit(text) : submit())}
          />
        </View>
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  form: { gap: 24, paddingVertical: 16 },
  field: { gap: 8 },
  hint: { textAlign: 'right' },
});
