/*
 * Keeps the questions that a user asks the CPA team, each with its conversation. New questions go
 * to the front of the user's list, later messages to the end of the question's own list, and the
 * routes save the store after each change. Answers that describe a question leave its messages
 * out; those are fetched by a route of their own.
 */
import type { CpaMessage, CpaQuestion, User } from '../domain/types';
import { type Backend, createRouter, numbers, readBody, text, yearOf } from './context';

/**
 * Copies everything but the messages; the stored question keeps them.
 */
const describe = ({ messages, ...question }: CpaQuestion) => question;

/**
 * Adds the question to the user but does not save, which is left to the caller.
 */
export const addQuestion = (
  { store, now }: Backend,
  user: User,
  body: Record<string, unknown>,
): CpaQuestion => {
  const created_at = new Date(now()).toISOString();
  const message: CpaMessage = {
    id: store.newId(),
    message: text(body.query),
    author_type: 'END_USER',
    type: 'CHAT',
    created_at,
  };
  // The text is kept twice, as the query and as the first message, so a new conversation is not
  // empty. For txn_ids, null means that no list was sent, while a list is filtered: ["4", "x"]
  // becomes [4].
  const question: CpaQuestion = {
    id: store.newId(),
    query: text(body.query),
    app_year: yearOf(body.app_year, now()),
    type: text(body.type) || 'GENERAL',
    txn_ids: Array.isArray(body.txn_ids) ? numbers(body.txn_ids) : null,
    status: text(body.status) || 'AWAITING_RESPONSE',
    state: 'AWAITING_RESPONSE',
    is_reopened: false,
    created_at,
    messages: [message],
  };
  user.cpaQuestions.unshift(question);
  return question;
};

/** Questions to the CPA team. Nobody answers them here; they are kept as they were asked. */
export const questionRoutes = (backend: Backend) => {
  const { store, now } = backend;
  const router = createRouter();

  const listOf = (user: User, years: string | undefined) => {
    // "2024,2025" becomes [2024, 2025]. Without a value the list is empty, and the filter then
    // lets every year through.
    const wanted = (years ?? '').split(',').filter(Boolean).map(Number);
    return user.cpaQuestions
      .filter(({ app_year }) => wanted.length === 0 || wanted.includes(app_year))
      .map(describe);
  };

  router.post('/cpa_question/', async (c) => {
    const question = addQuestion(backend, c.get('user'), await readBody(c));
    store.save();
    return c.json(describe(question), 201);
  });

  router.get('/cpa_question/list_questions/', (c) =>
    c.json(listOf(c.get('user'), c.req.query('app_year'))),
  );
  router.get('/cpa_question/list_questions_v4/', (c) =>
    c.json(listOf(c.get('user'), c.req.query('app_years'))),
  );

  router.get('/cpa_question/get_conversation_v2/', (c) => {
    const id = Number(c.req.query('cpa_question_id'));
    const question = c.get('user').cpaQuestions.find((one) => one.id === id);
    return question ? c.json(question.messages) : c.json({ detail: 'No such question.' }, 404);
  });

  router.post('/cpa_question/save_message/', async (c) => {
    const body = await readBody(c);
    const question = c
      .get('user')
      .cpaQuestions.find(({ id }) => id === Number(body.cpa_question_id));
    if (!question) return c.json({ detail: 'No such question.' }, 404);
    const message: CpaMessage = {
      id: store.newId(),
      message: text(body.message),
      author_type: 'END_USER',
      type: text(body.type) || 'CHAT',
      created_at: new Date(now()).toISOString(),
    };
    question.messages.push(message);
    store.save();
    return c.json(message, 201);
  });

  router.get('/cpa_question/:id{[0-9]+}/', (c) => {
    const question = c.get('user').cpaQuestions.find(({ id }) => id === Number(c.req.param('id')));
    return question ? c.json(describe(question)) : c.json({ detail: 'No such question.' }, 404);
  });

  router.patch('/cpa_question/:id{[0-9]+}/update_v2/', async (c) => {
    const question = c.get('user').cpaQuestions.find(({ id }) => id === Number(c.req.param('id')));
    if (!question) return c.json({ detail: 'No such question.' }, 404);
    const body = await readBody(c);
    // Missing or empty fields leave the old value, and is_reopened can only be switched on here.
    if (text(body.status)) question.status = text(body.status);
    if (text(body.state)) question.state = text(body.state);
    if (body.is_reopened === true) question.is_reopened = true;
    store.save();
    return c.json(describe(question));
  });

  return router;
};
