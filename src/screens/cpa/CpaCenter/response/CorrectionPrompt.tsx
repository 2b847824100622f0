/*
 * Offers the two ways out of a mismatch between the user's info and a document. A press is logged
 * first and then handed to the matching callback with the text of the answer; storing the choice
 * and sending it are left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';

/**
 * Only a label and a log text: onNewDocument takes no argument, so this sentence is not sent.
 */
const INFO_IS_CORRECT = 'My info is correct, let me upload a new document.';
/**
 * Passed to onUseDocument, which sends it to the CPA as a message, so a change of wording changes
 * the message too.
 */
const DOCUMENT_IS_CORRECT = 'My document is correct, use it to update my info.';

type Props = { id: number; onNewDocument: () => void; onUseDocument: (answer: string) => void };

/** Asks which of the two is right: what the user told the app, or the document. */
export const CorrectionPrompt = ({ id, onNewDocument, onUseDocument }: Props) => {
  const answer = (text: string, short_desc: string, proceed: (answer: string) => void) => (
    <Touchable
      onPress={() => {
        const extraParams = { short_desc, query_id: id };
        logClickEvent({ short_desc, type: CLICK_EVENT_TYPE.TEXT, text, extraParams });
        proceed(text);
      }}
      style={styles.answer}
    >
      <Text type="BASE" color={themeColor.velmorGreen}>
        {text}
      </Text>
    </Touchable>
  );
  return (
    <View style={styles.box}>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Let’s get it right:
      </Text>
      {answer(INFO_IS_CORRECT, 'correction_needed_correct_info', onNewDocument)}
      {answer(DOCUMENT_IS_CORRECT, 'correction_needed_correct_doc', onUseDocument)}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  answer: { paddingVertical: 8 },
});
