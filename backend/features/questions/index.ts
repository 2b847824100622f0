/*
 * Lets users put questions to the CPA team, follow the conversations and ask the assistant.
 * Questions live in the user's cpaQuestions, and their messages travel only through the
 * conversation route; the lists and the single question leave them out. Each route looks only
 * among the signed-in user's own questions, so an id of someone else's is answered with 404.
 * Changes to a question are made in place and then saved.
 */
import { readBody } from '../../contract';
import { answerLater, askQuestion, messageOf } from '../../domain/cpaTeam';
import type { CpaQuestion, User } from '../../domain/types';
import type { Feature } from '../../feature';
import { text } from '../../http';
import { answerAsAssistant } from './assistant';

/**
 * Takes the messages out of what is sent, without touching the stored question.
 */
const describe = ({ messages, ...question }: CpaQuestion) => question;

const listOf = (user: User, years: string | undefined) => {
  // Empty pieces must go before the conversion, because Number('') is 0: "2025,,2026" gives 2025
  // and 2026. Without a parameter the list stays empty, which stands for no limit on the year.
  const wanted = (years ?? '').split(',').filter(Boolean).map(Number);
  // A question without a year is compared as 0, so it shows up in the full list but not under a
  // year like 2026.
  return user.cpaQuestions
    .filter(({ app_year }) => wanted.length === 0 || wanted.includes(app_year ?? 0))
    .map(describe);
};

const routes: Feature['routes'] = (router, backend) => {
  const { store } = backend;

  router.post('/cpa_question/', async (c) => {
    const { id } = askQuestion(backend, c.get('user'), await readBody(c));
    store.save();
    return c.json(id, 201);
  });

  router.get('/cpa_question/list_questions/', (c) =>
    c.json(listOf(c.get('user'), c.req.query('app_year'))),
  );
  // Differs from the route above only in the name of the parameter; both take several years,
  // separated by commas.
  router.get('/cpa_question/list_questions_v4/', (c) =>
    c.json(listOf(c.get('user'), c.req.query('app_years'))),
  );

  router.get('/cpa_question/get_conversation_v2/', (c) => {
    // A missing parameter becomes NaN, which equals no id and so ends in the 404.
    const id = Number(c.req.query('cpa_question_id'));
    const question = c.get('user').cpaQuestions.find((one) => one.id === id);
    return question ? c.json(question.messages) : c.json({ detail: 'No such question.' }, 404);
  });

  router.post('/cpa_question/save_message/', async (c) => {
    const body = await readBody(c);
    const user = c.get('user');
    const question = user.cpaQuestions.find(({ id }) => id === Number(body.cpa_question_id));
    if (!question) return c.json({ detail: 'No such question.' }, 404);
    const type = text(body.type) || 'CHAT';
    // The user's message joins the conversation before answerLater receives the question, and both
    // come before the save.
    question.messages.push(messageOf(backend, user, text(body.message), type));
    answerLater(backend, user, question);
    store.save();
    return c.json({}, 201);
  });

  // The pattern admits digits only, which keeps paths such as list_questions out of this route.
  router.get('/cpa_question/:id{[0-9]+}/', (c) => {
    const question = c.get('user').cpaQuestions.find(({ id }) => id === Number(c.req.param('id')));
    return question ? c.json(describe(question)) : c.json({ detail: 'No such question.' }, 404);
  });

  router.patch('/cpa_question/:id{[0-9]+}/update_v2/', async (c) => {
    const question = c.get('user').cpaQuestions.find(({ id }) => id === Number(c.req.param('id')));
    if (!question) return c.json({ detail: 'No such question.' }, 404);
    const body = await readBody(c);
    // The undo of a swipe sends the new status under the other name.
    question.status = text(body.status) || text(body.state) || question.status;
    // Can only be switched on here; sending false changes nothing.
    if (body.is_reopened === true) question.is_reopened = true;
    store.save();
    return c.json({});
  });

  router.post('/users/ask_ai/', async (c) => {
    // An undefined answer means that the assistant failed, and becomes status 500 below.
    const answer = answerAsAssistant((await readBody(c)).conversation_thread);
    return answer
      ? c.json({ new_ai_message: answer })
      : c.json({ detail: 'The assistant is out of order.' }, 500);
  });
};

export const questions: Feature = { routes };
