/*
 * Middleware that answers a repeated form submission with the first successful answer, without
 * running the handler again. Submissions count as the same when user, method, path and form id
 * agree; without a form id or a user they pass straight through. Copies that arrive while the
 * first is still being worked on wait for it.
 */
import type { MiddlewareHandler } from 'hono';
import { FORM_ID_HEADER } from '../src/contract/formId';
import type { Backend } from './backend';
import { userState } from './domain/userState';
import type { Env } from './http';

const KEPT = 100;

type FirstAnswer = { request: string; status: number; body: string };

const answersOf = userState((): { firstAnswers: FirstAnswer[] } => ({ firstAnswers: [] }));

/** Adds nothing twice: after a lost answer people send the same again, and browsers by themselves. */
export const answerRepetitions = ({ store }: Backend): MiddlewareHandler<Env> => {
  const underWay = new Map<string, Promise<void>>();
  return async (c, next) => {
    const formId = c.req.header(FORM_ID_HEADER);
    const user = c.get('user');
    if (!formId || !user) return next();

    const request = `${c.req.method} ${c.req.path} ${formId}`;
    const key = `${user.record.id} ${request}`;
    // A loop, because all waiters wake together and the first to go on may enter the map again.
    while (underWay.has(key)) await underWay.get(key);
    const answers = answersOf(user);
    const first = answers.firstAnswers.find((answer) => answer.request === request);
    if (first) {
      const headers = { 'content-type': 'application/json' };
      return new Response(first.body || null, { status: first.status, headers });
    }

    const answer = async () => {
      await next();
      // Failures are not kept, so sending the form again gives it another try.
      if (!c.res.ok) return;
      const given = { request, status: c.res.status, body: await c.res.clone().text() };
      answers.firstAnswers = [given, ...answers.firstAnswers.slice(0, KEPT - 1)];
      store.save();
    };
    const answered = answer().finally(() => underWay.delete(key));
    underWay.set(
      key,
      answered.catch(() => undefined),
    );
    await answered;
  };
};
