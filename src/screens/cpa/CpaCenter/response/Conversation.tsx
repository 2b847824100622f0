/*
 * Shows one question to the CPA with its messages, its document and the ways to answer.
 * useConversation loads the data and sends answers, the functions from the rules choose title and
 * buttons from it, and useCorrection tells whether a mismatch still needs a decision. Typed text,
 * ready answers and the confirmation of a document all go through submit, so they are logged and
 * sent alike. One loader state is shared by loading, sending and downloading: 'fullScreen' covers
 * the screen, 'navbar' only dims and blocks the body.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CALL_ACTION } from '@/constants/cpa';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useIfInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { openLink } from '@/platform/links';
import { notifyError } from '@/services/notices';
import {
  CpaCallBanner,
  CpaCenterChatBox,
  CpaHelpInputBox,
  ReOpenQuery,
  ReviewEsignQueryOptions,
} from '@/shared/CpaConversation';
import type { CenterNavigation } from '../flow';
import { AttachedDocument, MismatchedFields } from './AttachedDocument';
import { CorrectionPrompt } from './CorrectionPrompt';
import { openDocument } from './openDocument';
import { getReadyAnswers } from './readyAnswers';
import {
  canReopen,
  conversationTitles,
  getAttachedDocument,
  getBottomButtons,
  getReopenedStatus,
  isMismatch,
} from './rules';
import { logUploadOpened, useActionEvents } from './useActionEvents';
import { useConversation } from './useConversation';
import { useCorrection } from './useCorrection';
import { useUpload } from './useUpload';

const SCREEN = 'CpaCenterResponse';

/**
 * queryType matters only for the choice of the bottom buttons. It is known before the question has
 * loaded, and may be undefined.
 */
type Props = { id: number; queryType: string | undefined; navigation: CenterNavigation };

export const Conversation = ({ id, queryType, navigation }: Props) => {
  // Until the first load succeeds there is no question and messages falls back to an empty list,
  // so the code below must cope with both.
  const { question, messages = [], loader, setLoader, send, reload } = useConversation(id);
  const [isInputOpen, setIsInputOpen] = useState(false);
  const { openUpload, uploadPage } = useUpload(navigation);
  const goBack = useGoBack();
  const ifInFront = useIfInFront();
  const document = getAttachedDocument(messages);
  const lastMessage = messages.at(-1);
  const events = useActionEvents(id, question, document);
  const correction = useCorrection(id, question);

  // Resolves to true once the message has arrived. The input box closes in the callback, which
  // runs only after the question's status was updated too; if sending fails, the box stays open.
  const submit = (text: string) => {
    events.logSubmit();
    return send(text, () => setIsInputOpen(false));
  };
  const download = async () => {
    setLoader('navbar');
    // The download is logged when the backend has named an address, not at the press. A failed
    // request and an address that openDocument refuses both end in the same notice.
    await openDocument(document?.file_url ?? '', events.logDownload, (address) =>
      ifInFront(() => openLink(address)),
    ).catch(() =>
      ifInFront(() => notifyError('The document could not be opened. Please try again.')),
    );
    // Reached after a failure as well, because the catch above has settled it; otherwise the body
    // would stay dimmed and deaf to touches.
    setLoader('none');
  };
  // The result is spread into VelmorScreen as props, so its keys must be the names of that
  // component's button props.
  const buttons = getBottomButtons(
    {
      question,
      lastMessage,
      queryType,
      isInputOpen,
      isNewDocumentChosen: correction.isNewDocumentChosen,
    },
    {
      openInput: () => {
        events.logInput();
        setIsInputOpen(true);
      },
      upload: () => {
        events.logUpload();
        openUpload();
      },
    },
  );
  const title = conversationTitles[question?.sub_type ?? ''];
  // The loader starts as 'fullScreen', so 'none' without a question means that the first load has
  // ended in failure. A later failure keeps the old question and does not bring up this overlay.
  const hasFailed = loader === 'none' && !question;
  const isBusy = loader === 'navbar';

  return (
    <VelmorScreen
      screen={SCREEN}
      middleTitle="CPA response"
      withBack
      withoutLogo
      onBackPress={goBack}
      showLoader={isBusy}
      runsToLowerEdge
      overlayProps={{
        overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: hasFailed || loader === 'fullScreen',
        buttonTitle: 'Go Back',
        onButtonPress: goBack,
      }}
      {...buttons}
    >
      {uploadPage}
      <CpaCallBanner
        queryId={id}
        callStatus={question?.call_status}
        onViewDetails={() =>
          navigation.push('CpaCenterCallStatus', { callStatusType: CALL_ACTION.VIEW_DETAILS })
        }
      />
      <View style={[styles.body, isBusy && styles.busy]}>
        {title ? (
          <Text fontWeight="Bold" accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {isMismatch(question) ? <MismatchedFields {...document} /> : null}
        {document && Object.keys(document).length > 0 ? (
          <AttachedDocument
            document={document}
            taxYear={question?.app_year}
            onDownload={download}
          />
        ) : null}
        <KeyboardAwareView dontDismissKeyboard staysAtEnd showsVerticalScrollIndicator={false}>
          <CpaCenterChatBox conversation={messages} taxYear={question?.app_year} />
          {isInputOpen ? (
            <CpaHelpInputBox closeBox={() => setIsInputOpen(false)} submitMessage={submit} />
          ) : null}
          <ReviewEsignQueryOptions
            options={getReadyAnswers(lastMessage?.type, { navigation, send: submit, openUpload })}
          />
          {correction.isAsked && !isInputOpen ? (
            <CorrectionPrompt
              id={id}
              onNewDocument={() => {
                // Storing the choice makes isAsked false, which removes the prompt, and turns the
                // bottom buttons into those for uploading.
                correction.chooseNewDocument();
                // CorrectionPrompt has already logged the press itself, so only the opening of the
                // upload page is logged here, not the click on an upload button.
                logUploadOpened();
                openUpload();
              }}
              onUseDocument={async (answer) => {
                // The confirmation is stored only after the answer has arrived. If sending fails,
                // the prompt stays and the user can press again.
                if (await submit(answer)) correction.confirmDocument();
              }}
            />
          ) : null}
          {question && canReopen(question) ? (
            <ReOpenQuery id={id} status={getReopenedStatus(lastMessage)} onSuccess={reload} />
          ) : null}
          <View style={styles.end} />
        </KeyboardAwareView>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  title: { marginTop: 12, marginBottom: 12 },
  end: { height: 44 },
});
