/*
 * Has the accountants question an uploaded document. An upload schedules a delayed event, which
 * opens a request and attaches the document to it; the user then stays in doubt until that request
 * is resolved. The user's list of questions is the only record of this.
 */
import type { Backend } from '../backend';
import { happening } from '../time';
import { messageOf, raiseRequest } from './cpaTeam';
import type { User } from './types';

const CHECKING = 4_000;
const IN_DOUBT = 'INFO_MISMATCH';

/**
 * Encoding keeps a name with spaces or slashes in one path segment: "my form.pdf" becomes
 * "my%20form.pdf".
 */
const pathOfDocument = (name: string) => `/tax_docs/document/${encodeURIComponent(name)}/`;

const documentDoubted = happening<{ name: string }>(
  'documentDoubted',
  (backend, user, { name }) => {
    const question = raiseRequest(backend, user, {
      query: 'Some of your answers differ from this document. Which is right?',
      app_year: new Date(backend.now()).getFullYear() - 1,
      sub_type: IN_DOUBT,
      extra_data: { file_name: name },
    });
    const attached = messageOf(backend, user, 'This is the document.', 'DOC_ATTACHED');
    question.messages.push({
      ...attached,
      author_type: 'CPA',
      author_name: question.messages[0]?.author_name,
      extra_data: {
        file_name: name,
        file_url: pathOfDocument(name),
        info_mismatch_fields: ['Home address', 'Phone number'],
      },
    });
  },
);

/** Until the user has said which of the two is right. */
export const isInDoubt = (user: User) =>
  user.cpaQuestions.some(({ sub_type, status }) => sub_type === IN_DOUBT && status !== 'RESOLVED');

/** The accountants look at what was uploaded. The first document leaves them in doubt, once. */
export const checkDocuments = (backend: Backend, user: User, [name]: string[]) => {
  // A resolved question counts here too, unlike in `isInDoubt`, so no later upload raises a second
  // one. `isUpcoming` covers the time before the event has added its question.
  const wasInDoubt = user.cpaQuestions.some(({ sub_type }) => sub_type === IN_DOUBT);
  if (name && !wasInDoubt && !documentDoubted.isUpcoming(user))
    documentDoubted.later(backend, user, CHECKING, { name });
};
