/*
 * Answers the support endpoints without storing anything: the referral link joins the origin of
 * the request with the user's record id, a support request ends in the log, and the other posts
 * are acknowledged with an empty object, their bodies unread.
 */
import { readBody } from '../../contract';
import type { Feature } from '../../feature';
import { text } from '../../http';

const routes: Feature['routes'] = (router, { log }) => {
  router.get('/users/get_referral_link/', (c) => {
    const link = `${new URL(c.req.url).origin}/website/invite/${c.get('user').record.id}`;
    return c.json({ referral_link: link, app_referral_link: `${link}?to=app` });
  });

  router.post('/users/create_support_request/', async (c) => {
    const body = await readBody(c);
    log(`Support request (${text(body.usecase)}): ${text(body.query)}`);
    return c.json({}, 201);
  });

  router.post('/device/', (c) => c.json({}));
  router.post('/app_log/', (c) => c.json({}));
  router.post('/feedback/save_user_feedback/', (c) => c.json({}, 201));
};

export const support: Feature = { routes };
