/*
 * Serves the account: profile, deletion, and small records of what the user has seen or completed.
 * Handlers take the user from the request context, change it in place and save the store. Where a
 * path with an id changes the profile or deletes the account, the id is first compared with the
 * user's own. Names changed in the profile are carried over to the tax answers as well.
 */
import type { User } from '../domain/types';
import { findUserByAddress, normalizeAddress } from '../domain/users';
import { type Backend, createRouter, readBody, text, yearOf } from './context';

const NAME_QUESTION = '1';

/** The app shows the names in the tax profile too, but sends them only here. */
const copyNamesToTaxProfile = (user: User, now: number) => {
  // Called in 2026, this fills 2025 and 2026. Only the name answer is replaced, with empty texts
  // for null; the other answers of those years stay.
  const year = new Date(now).getFullYear();
  for (const key of [year - 1, year]) {
    user.taxAnswers[key] ??= {};
    user.taxAnswers[key][NAME_QUESTION] = {
      first_name_and_middle_initial: user.record.first_name ?? '',
      last_name: user.record.last_name ?? '',
    };
  }
};

export const userRoutes = (backend: Backend) => {
  const { store, now, log } = backend;
  const router = createRouter();

  router.get('/users/', (c) => c.json(c.get('user').record));

  router.patch('/users/update_experiment_buckets/', async (c) => {
    const { experiment_buckets: buckets } = await readBody(c);
    // null counts as an object too, but Object.assign skips it.
    if (typeof buckets === 'object') Object.assign(c.get('user').experiment_buckets, buckets);
    store.save();
    return c.json({});
  });

  router.patch('/users/:id{[0-9]+}/', async (c) => {
    const user = c.get('user');
    if (Number(c.req.param('id')) !== user.record.id) {
      return c.json({ detail: 'This is not your account.' }, 403);
    }
    const body = await readBody(c);
    // Changes are gathered first and applied together below, so a refused address leaves the names
    // as they were.
    const change: Partial<typeof user.record> = {};
    for (const field of ['first_name', 'last_name', 'phone_number', 'timezone_name'] as const) {
      // null clears a field, and values of other types are ignored.
      if (typeof body[field] === 'string' || body[field] === null) change[field] = body[field];
    }
    // Looked at only if it was sent; otherwise a change of name alone would clear the address.
    if ('secondary_email' in body) {
      const address = normalizeAddress(text(body.secondary_email));
      const inUse =
        findUserByAddress(store, address) ??
        store.db.users.find((other) => other !== user && other.record.secondary_email === address);
      // An empty address is not refused, and is stored as null.
      if (address && inUse) {
        return c.json({ detail: 'This e-mail address is already in use.' }, 422);
      }
      // Sending the same address again keeps its verified mark.
      if (address !== user.record.secondary_email) change.is_secondary_email_verified = false;
      change.secondary_email = address || null;
    }
    Object.assign(user.record, change);
    if ('first_name' in change || 'last_name' in change) copyNamesToTaxProfile(user, now());
    store.save();
    return c.json(user.record);
  });

  router.delete('/users/:id{[0-9]+}/delete_user_data/', (c) => {
    const { id } = c.get('user').record;
    if (Number(c.req.param('id')) !== id) {
      return c.json({ detail: 'This is not your account.' }, 403);
    }
    store.db.users = store.db.users.filter(({ record }) => record.id !== id);
    // Sessions map a token to a user id, so this ends the user's sessions everywhere, not just the
    // one that asked.
    for (const [token, owner] of Object.entries(store.db.sessions)) {
      if (owner === id) delete store.db.sessions[token];
    }
    store.save();
    return c.body(null, 204);
  });

  router.post('/users/:id{[0-9]+}/save_leave_reason/', (c) => c.json({}));

  router.get('/users/flow/get_screens_visited/', (c) =>
    c.json(c.get('user').screensVisited.map((screen_name) => ({ screen_name }))),
  );

  router.post('/users/flow/screen_visited/', async (c) => {
    const { screensVisited } = c.get('user');
    const name = text((await readBody(c)).screen_name);
    if (!name) return c.json({ detail: 'screen_name is missing.' }, 400);
    // Each name is kept once, in the order of the first visits.
    if (!screensVisited.includes(name)) screensVisited.push(name);
    store.save();
    return c.json({ screen_name: name });
  });

  router.post('/users/reached_possible_complete/', (c) => {
    const user = c.get('user');
    // Every call that gets here counts, even if the user has been through before.
    user.possibleCompleteCount += 1;
    store.save();
    return c.json({ count: user.possibleCompleteCount });
  });

  router.get('/users/get_referral_link/', (c) => {
    const link = `${new URL(c.req.url).origin}/website/invite/${c.get('user').record.id}`;
    return c.json({ referral_link: link, app_referral_link: link });
  });

  router.post('/users/create_support_request/', async (c) => {
    const body = await readBody(c);
    // Goes to the log only; nothing is stored.
    log(`Support request (${text(body.usecase)}): ${text(body.query)}`);
    return c.json({}, 201);
  });

  // These three are accepted and dropped.
  router.post('/device/', (c) => c.json({}));
  router.post('/app_log/', (c) => c.json({}));
  router.post('/feedback/save_user_feedback/', (c) => c.json({}, 201));

  router.get('/levels_completed/get_levels/', (c) => c.json(c.get('user').levels));

  router.post('/levels_completed/', async (c) => {
    const { levels } = c.get('user');
    const body = await readBody(c);
    const level = text(body.level);
    if (!level) return c.json({ detail: 'level is missing.' }, 400);
    // A level is listed once, unless allow_duplicate is exactly true.
    if (body.allow_duplicate === true || !levels.includes(level)) levels.push(level);
    store.save();
    return c.json({ level }, 201);
  });

  router.get('/onboarding_session/', (c) => c.json([]));
  router.post('/onboarding_session/call_scheduler_opened/', async (c) =>
    c.json({ year: yearOf((await readBody(c)).year, now()) }),
  );

  return router;
};
