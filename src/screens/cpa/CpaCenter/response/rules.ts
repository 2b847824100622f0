/*
 * Holds the decisions about a conversation as plain functions of the question and its messages,
 * without state or effects. The sub type of the question decides the title and most of the
 * buttons, while the last message can change the buttons of a tax return review and the status a
 * reopened question gets. The callbacks for the buttons come in from the screen.
 */
import { CPAQuestionStatus, CPAQuestionsSubType, CPAQuestionType } from '@/constants/cpa';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import type { CpaMessage, CpaQuery } from '@/contract/records/cpa';
import { BUTTON_GROUP } from '@/kit/BottomContainer';

/**
 * What remains in DOCUMENT after these three are taken out are the sub types that ask for a
 * document. They have no branch of their own in getBottomButtons and reach its last return, as
 * would a sub type added to the constants.
 */
const { GENERAL, INFO_MISMATCH, TAX_RETURN_REVIEW, ...DOCUMENT } = CPAQuestionsSubType;

export const conversationTitles: LookupTable<string> = lookupTable({
  [DOCUMENT.ADDITIONAL_DOC]: 'Add additional documents',
  [INFO_MISMATCH]: 'Correction needed',
  [DOCUMENT.WRONG_DOC]: 'Invalid document',
  [DOCUMENT.DOC_NOT_CLEAR]: 'CPA team needs a more readable version of this document',
  [TAX_RETURN_REVIEW]: 'Tax return review',
  [DOCUMENT.INCOMPLETE_DOC]: 'CPA team needs a complete version of this document',
});

/** Answers after which the user may upload documents. */
export const UPLOAD_ANSWER = {
  MISSING_EXPENSES: 'I will upload documents for missing expenses',
  NEW_DOCUMENT: 'I will upload a new document',
} as const;

/**
 * Typed as plain strings so that includes accepts the text of any message.
 */
const uploadAnswers: readonly string[] = Object.values(UPLOAD_ANSWER);

/** The document that the conversation is about: the last one attached. */
export const getAttachedDocument = (messages: readonly CpaMessage[]) =>
  messages.findLast(({ type, extra_data }) => type === 'DOC_ATTACHED' && extra_data)?.extra_data ??
  undefined;

type Situation = {
  question: CpaQuery | undefined;
  lastMessage: CpaMessage | undefined;
  /** As the way here named it. */
  queryType: string | undefined;
  isInputOpen: boolean;
  /** The user wants to replace a document that does not match. */
  isNewDocumentChosen: boolean;
};
type Ways = { openInput: () => void; upload: () => void };

/**
 * A single button that opens the input box; only its title differs between the cases.
 */
const respond = (title: string, { openInput }: Ways) => ({
  buttonCase: BUTTON_GROUP.ONLY_TERTIARY,
  tertiaryButtonTitle: title,
  tertiaryButtonOnPress: openInput,
});

/**
 * Recognises an upload answer by its exact text. The ready answers send the same UPLOAD_ANSWER
 * constants, so the two sides stay in step as long as both use them.
 */
const isWaitingForDocument = ({ type, message }: CpaMessage) =>
  type === 'DOCUMENT_PROOF' || uploadAnswers.includes(message);

/** The buttons below a conversation. */
export const getBottomButtons = (situation: Situation, ways: Ways) => {
  const { question, lastMessage, queryType, isInputOpen, isNewDocumentChosen } = situation;
  const { openInput, upload } = ways;
  // Comes before the other cases: an open input box or a resolved question leaves no buttons,
  // whatever the sub type.
  if (isInputOpen || question?.status === CPAQuestionStatus.RESOLVED)
    return { buttonCase: BUTTON_GROUP.NO_BUTTONS };
  const subType = question?.sub_type;
  // The check of question keeps one that has not loaded from counting as one without a sub type.
  const hasNoSubType = question && !subType;
  if (queryType === CPAQuestionType.QTC || hasNoSubType) return respond('Respond to CPA', ways);
  if (subType === GENERAL)
    return {
      buttonCase: BUTTON_GROUP.PRIMARY_TERTIARY,
      primaryButtonTitle: 'Type your response',
      primaryButtonOnPress: openInput,
      tertiaryButtonTitle: 'Upload documents',
      tertiaryButtonOnPress: upload,
    };
  // Once the user has chosen to send a new document, a mismatch passes this line and gets the
  // upload buttons at the end.
  if (subType === INFO_MISMATCH && !isNewDocumentChosen) return respond('Respond to CPA', ways);
  // A review offers uploads only after a message that calls for them. If the last message is 'I
  // will upload a new document', isWaitingForDocument is true and the upload buttons follow; after
  // ordinary chat, or with no message, it is 'Need CPA help?'.
  if (subType === TAX_RETURN_REVIEW && !(lastMessage && isWaitingForDocument(lastMessage)))
    return respond('Need CPA help?', ways);
  return {
    buttonCase: BUTTON_GROUP.PRIMARY_TERTIARY,
    primaryButtonTitle: 'Upload documents',
    primaryButtonOnPress: upload,
    tertiaryButtonTitle: 'Respond to CPA',
    tertiaryButtonOnPress: openInput,
  };
};

/** The status of a question that the user opens again. */
export const getReopenedStatus = (lastMessage: CpaMessage | undefined) =>
  lastMessage?.author_type === 'END_USER'
    ? CPAQuestionStatus.AWAITING_RESPONSE
    : CPAQuestionStatus.PENDING_ACTION;

/**
 * Such a question has no bottom buttons, as it is resolved; the way to reopen it stands in the
 * conversation itself.
 */
export const canReopen = ({ sub_type, status }: CpaQuery) =>
  sub_type === TAX_RETURN_REVIEW && status === CPAQuestionStatus.RESOLVED;

export const isMismatch = (question: CpaQuery | undefined) => question?.sub_type === INFO_MISMATCH;
