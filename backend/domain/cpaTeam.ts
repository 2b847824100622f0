/*
 * Plays the accountants in the user's question threads. A question of the user is stored and an
 * answer scheduled; when it is due, the thread is looked up by id, a reply chosen from its expense
 * and its earlier messages, and the status changed. After every second such thread answered, a
 * request for a document is scheduled too, which opens a thread from the accountants' side. The
 * threads stand in user.cpaQuestions, where new ones are put in front.
 */
import type { CpaMessage } from '../../src/contract/records/cpa';
import type { Backend } from '../backend';
import { numbers, text, yearOf } from '../http';
import { happening } from '../time';
import type { CpaQuestion, Transaction, User } from './types';

const ANSWERING = 8_000;
const ASKING_BACK = 5_000;
const ACCOUNTANT = 'Maya Okafor';

/** After every second question answered, the accountant needs one of these. */
const WANTED_DOCUMENTS = [
  { doc_type: 'LAST_YEAR_TAX_RETURN_FORM_1040', name: "last year's tax return" },
  { doc_type: 'FORM_1099_NEC_K_MISC', name: 'your 1099 forms' },
  { doc_type: 'ESTIMATED_TAX_PAYMENT_PROOF', name: 'the receipts of your estimated taxes' },
];

/**
 * The text is gone through once, so the ampersands written here are not escaped again.
 */
const escapeHtml = (value: string) =>
  value.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

export const messageOf = (
  { now }: Backend,
  user: User,
  message: string,
  type = 'CHAT',
): CpaMessage => ({
  message,
  author_name: user.record.first_name ?? '',
  author_type: 'END_USER',
  type,
  extra_data: null,
  created_at: new Date(now()).toISOString(),
});

const isFromAccountant = ({ author_type }: CpaMessage) => author_type === 'CPA';

/** A way on within the app, below a message. */
const TO_DEDUCTIONS: CpaMessage['extra_data'] = {
  button_details: {
    button_text: 'Review possible deductions',
    deeplink: 'POSSIBLE/notificationTxnId',
    is_disabled: false,
  },
};

/** The accountants write their messages as HTML. */
const fromAccountant = (backend: Backend, user: User, paragraphs: string[]): CpaMessage => ({
  ...messageOf(backend, user, paragraphs.map((one) => `<p>${one}</p>`).join('')),
  author_name: ACCOUNTANT,
  author_type: 'CPA',
});

const describeExpense = ({
  merchant_name,
  recommended_classification_status,
  suggested_categories,
}: Transaction) => {
  // fromAccountant puts paragraphs between tags as they are, so names have to be escaped before
  // they get there.
  const name = escapeHtml(merchant_name);
  // 'Any' names no category, so a list of 'Any' and 'Travel' gives 'Travel'. Such a category is
  // enough for a yes, even when the recommendation is not 'DE'.
  const category = suggested_categories.find((one) => one !== 'Any');
  return recommended_classification_status === 'DE' || category
    ? `Yes, you can deduct ${name} as far as you bought it for your work${category ? `. It belongs to "${escapeHtml(category)}"` : ''}.`
    : `${name} looks like a private expense, so I would not deduct it.`;
};

const answerTo = (user: User, { txn_ids, messages }: CpaQuestion): string[] => {
  if (messages.some(isFromAccountant))
    return ['Thank you, that helps. I have added it to my notes.'];
  // Takes the first match in the order of the user's transactions, not of txn_ids; without ids or
  // a match the general rule is the answer.
  const expense = user.transactions.find(({ id }) => txn_ids?.includes(id));
  return [
    `Hi ${escapeHtml(user.record.first_name || 'there')}, thank you for your question.`,
    expense
      ? describeExpense(expense)
      : 'As a rule, a cost counts when it is ordinary in your line of work and necessary for it. Keep the receipt, and note what it was for.',
  ];
};

/** Something that the accountants want of the user for the tax return. */
export const raiseRequest = (
  backend: Backend,
  user: User,
  request: Pick<CpaQuestion, 'sub_type' | 'extra_data'> & { query: string; app_year: number },
) => {
  const message = fromAccountant(backend, user, [request.query]);
  const question: CpaQuestion = {
    ...request,
    id: backend.store.newId(),
    title: request.query,
    type: 'TAX_FILING',
    call_status: 'NA',
    txn_ids: null,
    status: 'UNREAD',
    is_reopened: false,
    created_at: message.created_at,
    messages: [message],
  };
  user.cpaQuestions.unshift(question);
  return question;
};

const documentAsked = happening('documentAsked', (backend, user) => {
  const isRequest = ({ sub_type }: CpaQuestion) => sub_type === 'ADDITIONAL_DOC';
  const earlier = user.cpaQuestions.filter(isRequest).length;
  // Counted before the new request is added: 0 earlier ones give the tax return, 2 the receipts,
  // and 3 start the list again.
  const { doc_type, name } = WANTED_DOCUMENTS[earlier % WANTED_DOCUMENTS.length]!;
  raiseRequest(backend, user, {
    query: `Please upload ${name}.`,
    app_year: new Date(backend.now()).getFullYear() - 1,
    sub_type: 'ADDITIONAL_DOC',
    extra_data: { doc_type },
  });
});

const questionAnswered = happening<{ id: number }>('questionAnswered', (backend, user, { id }) => {
  const question = user.cpaQuestions.find((one) => one.id === id);
  // A question that is gone or no longer waiting gets no reply, so two answers scheduled for one
  // message lead to one: the first changes the status.
  if (question?.status !== 'AWAITING_RESPONSE') return;
  // Has to be found out before the reply is pushed, which would make it false.
  const isFirstAnswer = !question.messages.some(isFromAccountant);
  question.messages.push({
    ...fromAccountant(backend, user, answerTo(user, question)),
    ...(isFirstAnswer && question.type === 'GENERAL' && { extra_data: TO_DEDUCTIONS }),
  });
  // With the user's answer the accountants know which of the two is right.
  question.status = question.sub_type === 'INFO_MISMATCH' ? 'RESOLVED' : 'UNREAD';
  // Counted after the push, so this question is included. A later reply in the same thread leaves
  // the number as it is, and isFirstAnswer then keeps it from asking for another document.
  const answered = user.cpaQuestions.filter(
    ({ type, messages }) => type !== 'TAX_FILING' && messages.some(isFromAccountant),
  );
  if (isFirstAnswer && answered.includes(question) && answered.length % 2 === 0)
    documentAsked.later(backend, user, ASKING_BACK, null);
});

export const answerLater = (backend: Backend, user: User, { id }: CpaQuestion) =>
  questionAnswered.later(backend, user, ANSWERING, { id });

export const askQuestion = (
  backend: Backend,
  user: User,
  body: Record<string, unknown>,
): CpaQuestion => {
  const { store, now } = backend;
  const message = messageOf(backend, user, text(body.query));
  const question: CpaQuestion = {
    id: store.newId(),
    query: text(body.query),
    title: text(body.query),
    app_year: yearOf(body.app_year, now()),
    type: text(body.type) || 'GENERAL',
    sub_type: text(body.sub_type) || 'GENERAL',
    extra_data: null,
    call_status: 'NA',
    txn_ids: Array.isArray(body.txn_ids) ? numbers(body.txn_ids) : null,
    status: text(body.status) || 'AWAITING_RESPONSE',
    is_reopened: false,
    created_at: message.created_at,
    messages: [message],
  };
  user.cpaQuestions.unshift(question);
  // A status sent in the body is kept, and as long as it is not AWAITING_RESPONSE the answer
  // scheduled here does nothing.
  answerLater(backend, user, question);
  return question;
};
