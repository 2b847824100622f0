import { readBody } from '../../contract';
import { callsOf, claimCall } from '../../domain/bookings';
import type { Feature } from '../../feature';
import { text } from '../../http';
import { operateCall } from './operations';

const routes: Feature['routes'] = (router, backend) => {
  const { store, now, log } = backend;
  const pageAt = (c: { req: { url: string } }, path: string) => ({
    calendly_link: `${new URL(c.req.url).origin}/scheduling/${path}`,
  });
  router.get('/users/get_calendly_link/', (c) => {
    const kind = c.req.query('call_type') ?? '';
    if (kind !== 'TAX_PLANNING') return c.json({ detail: 'No such call.' }, 400);
    return c.json(pageAt(c, 'tax-planning'));
  });
  router.get('/users/get_cpa_review_expenses_calendly_link/', (c) =>
    c.json(pageAt(c, 'expense-review')),
  );

  router.post('/calendly/', async (c) => {
    const { invitee_email, flow } = await readBody(c);
    const isKnown = claimCall(store, c.get('user'), text(invitee_email), text(flow) || undefined);
    return isKnown ? c.json({}) : c.json({ detail: 'No such call.' }, 404);
  });

  router.post('/cpa_question/query_call_operations/', async (c) => {
    const answer = operateCall(backend, c.get('user'), await readBody(c));
    if (!answer) return c.json({ detail: 'No such call.' }, 404);
    store.save();
    return c.json(answer);
  });

  /** Calls about a tax return or quarterly taxes; others have nothing to do with these. */
  router.get('/onboarding_session/', (c) =>
    c.json(
      callsOf(store, c.get('user'), now())
        .filter(({ flow }) => flow !== 'TAX_PLANNING')
        .map(({ calendly_event_uuid, calendly_invitee_uuid, start_time, end_time }) => ({
          calendly_event_uuid,
          calendly_invitee_uuid,
          start_time,
          end_time,
          is_scheduled: true,
        })),
    ),
  );
  router.post('/onboarding_session/call_scheduler_opened/', (c) => c.json({}));

  router.post('/users/send_slack_message/', async (c) => {
    const { slack_channel, message } = await readBody(c);
    log(`Message to ${text(slack_channel)}: ${text(message)}`);
    return c.json({});
  });
};

export const calls: Feature = { routes };
