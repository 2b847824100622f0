/*
 * Lets signed-in users read, change and delete their own account. Routes with an id compare it
 * with the session's user and answer 403 for any other. Changes are made directly on the objects
 * in the store, so each route that makes one has to call save before it answers.
 */
import { readBody } from '../../contract';
import { cancelCallsOf } from '../../domain/bookings';
import type { User } from '../../domain/types';
import { findUserByAddress, normalizeAddress, setContactNumber } from '../../domain/users';
import type { Feature } from '../../feature';
import { text } from '../../http';

const NAME_QUESTION = '1';

/** The app shows the names in the tax profile too, but sends them only here. */
const copyNamesToTaxProfile = (user: User, now: number) => {
  // Reads the names from the record, so it must run after the record has been changed. A name that
  // was cleared is stored as an empty string.
  const year = new Date(now).getFullYear();
  for (const key of [year - 1, year]) {
    user.taxAnswers[key] ??= {};
    user.taxAnswers[key][NAME_QUESTION] = {
      first_name_and_middle_initial: user.record.first_name ?? '',
      last_name: user.record.last_name ?? '',
    };
  }
};

const routes: Feature['routes'] = (router, { store, now }) => {
  router.get('/users/', (c) => c.json(c.get('user').record));

  router.patch('/users/update_experiment_buckets/', async (c) => {
    const { experiment_buckets: buckets } = await readBody(c);
    // A null also has the type "object", but Object.assign ignores it.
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
    // Collected first and applied at the end, so a refused e-mail address leaves the names
    // unchanged too.
    const change: Partial<typeof user.record> = {};
    for (const field of ['first_name', 'last_name', 'timezone_name'] as const) {
      // A null clears the field; values of other types are ignored.
      if (typeof body[field] === 'string' || body[field] === null) change[field] = body[field];
    }
    if ('secondary_email' in body) {
      const address = normalizeAddress(text(body.secondary_email));
      // The search through the other users' second addresses skips the user, who may send the
      // present one again.
      const inUse =
        findUserByAddress(store, address) ??
        store.db.users.find((other) => other !== user && other.record.secondary_email === address);
      if (address && inUse) {
        return c.json({ detail: 'This e-mail address is already in use.' }, 422);
      }
      // A different address has to be verified anew, while sending the same one keeps its
      // verification.
      if (address !== user.record.secondary_email) change.is_secondary_email_verified = false;
      change.secondary_email = address || null;
    }
    const { phone_number: phone } = body;
    if (typeof phone === 'string' || phone === null) setContactNumber(user, phone);
    Object.assign(user.record, change);
    // Looks for the field and not its value, so clearing a name reaches the tax profile as well.
    if ('first_name' in change || 'last_name' in change) copyNamesToTaxProfile(user, now());
    store.save();
    return c.json(user.record);
  });

  router.delete('/users/:id{[0-9]+}/delete_user_data/', (c) => {
    const { id } = c.get('user').record;
    if (Number(c.req.param('id')) !== id) {
      return c.json({ detail: 'This is not your account.' }, 403);
    }
    cancelCallsOf(store, c.get('user'));
    store.db.users = store.db.users.filter(({ record }) => record.id !== id);
    // Sessions map a token to a user id. Removing every match ends the sign-ins on all devices,
    // which would otherwise point to a deleted user.
    for (const [token, owner] of Object.entries(store.db.sessions)) {
      if (owner === id) delete store.db.sessions[token];
    }
    store.save();
    return c.body(null, 204);
  });

  router.post('/users/:id{[0-9]+}/save_leave_reason/', (c) => c.json({}));
};

export const users: Feature = {
  routes,
  // The tests of signing in expect the first name that is set here.
  seed: (_, user) => {
    Object.assign(user.record, {
      first_name: 'Dana',
      last_name: 'Moreno',
      phone_number: '5035550142',
      timezone_name: 'America/Los_Angeles',
    });
  },
};
