/*
 * Lets the user write to the support team. The text is local state, and its trimmed form decides
 * whether Send is enabled and is what goes out. useSupportRequest does the sending and supplies
 * the flags for the loader and the error overlay. After a success the screen thanks with a toast,
 * empties the field and goes back; after a failure it stays as it was, so the same text can be
 * sent again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useSupportRequest } from './useSupportRequest';

const HEADING = 'Help & Feedback';
const DESCRIPTION =
  'Contact us if you need any help or to share your feedback about the app. We respond back on email usually within the next business day.';
const THANKS = 'Thanks for your feedback/question. We will get back to you over email.';

export const ContactUs = ({ route }: ScreenProps<'ContactUs'>) => {
  const whenInFront = useWhenInFront();
  // The route may be opened without params, and each text falls back on its own: with only h1
  // given, h2 is still DESCRIPTION.
  const { h1 = HEADING, h2 = DESCRIPTION } = route.params ?? {};
  const [text, setText] = useState('');
  const { isSending, hasFailed, send, forgetFailure } = useSupportRequest();
  const { showToast } = useToast();
  const leave = useGoBack();
  // '  Help ' gives 'Help', while the field goes on showing what was typed. Blanks alone give an
  // empty query, which disables Send.
  const query = text.trim();

  // Shared by the button in the header and the back handler, so both ways out are logged and leave
  // alike.
  const back = () => {
    logClickEvent({ short_desc: 'ContactUsOnClickBack', type: CLICK_EVENT_TYPE.BACK, text: '' });
    leave();
  };
  useBackHandler(back);

  // The button is disabled while isSending is set, which keeps a second press from sending the
  // question twice.
  const submit = async () => {
    logClickEvent({
      short_desc: 'ContactUsOnClickSend',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Send',
      extraParams: { query },
    });
    // On failure the hook has already seen to the message, so all that is left is to stop before
    // the text is cleared.
    if (!(await send(query))) return;
    showToast({ message: THANKS });
    setText('');
    // The user may have gone back during the await. Calling leave directly would then close the
    // screen they went to.
    whenInFront(leave);
  };

  return (
    <VelmorScreen
      screen="ContactUs"
      withBack
      onBackPress={back}
      withoutLogo
      middleTitle="Contact us"
      showLoader={isSending}
      headerContainerStyle={styles.header}
      overlayProps={{
        isVisible: hasFailed,
        overlayType: OVERLAY_TYPE.ERROR,
        buttonTitle: 'Go Back',
        onButtonPress: forgetFailure,
      }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Send"
      primaryButtonDisabled={!query || isSending}
      primaryButtonOnPress={submit}
    >
      <KeyboardAwareView
        enableOnAndroid={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text type="H6" fontWeight="ExtraBold" accessibilityRole="header" level={2}>
          {h1}
        </Text>
        <Text color={themeColor.silver}>{h2}</Text>
        <TextInputBox
          title="Your feedback/question"
          placeholder="Type here"
          value={text}
          onChangeText={setText}
          editable={!isSending}
          multiline
          numberOfLines={4}
          spellCheck
          inputStyles={styles.field}
        />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: themeColor.cardBlack },
  content: { gap: 16, paddingVertical: 24 },
  field: { height: 208, textAlignVertical: 'top' },
});
