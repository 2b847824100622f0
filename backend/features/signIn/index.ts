import { type Call, readBody } from '../../contract';
import type { User } from '../../domain/types';
import { createUser, findUserByAddress, findUserByToken, startSession } from '../../domain/users';
import type { Feature } from '../../feature';
import { text } from '../../http';

export const ONE_TIME_CODE = '123456';

/** The identities that the app's own stand-ins for Google and Apple sign in with. */
const IDENTITIES: Record<string, string> = {
  'local-gmail-identity': 'ada.google@velmor.test',
  'local-apple-identity': 'ada.apple@velmor.test',
};
/** Someone who keeps the address hidden has to go on by e-mail code. */
const HIDDEN_IDENTITY = 'local-apple-hidden';

const routes: Feature['openRoutes'] = (router, { store, scenario, log }) => {
  const signIn = (
    c: Pick<Call<'POST /users/'>, 'header' | 'json'>,
    user: User,
    isNew: boolean,
    body: Record<string, unknown>,
  ) => {
    if (isNew) user.channel_id = body.channel_id == null ? null : String(body.channel_id);
    if (typeof body.experiment_buckets === 'object' && body.experiment_buckets !== null) {
      Object.assign(user.experiment_buckets, body.experiment_buckets);
    }
    c.header('authorization', startSession(store, user));
    store.save();
    const { id, email, first_name, last_name } = user.record;
    const experiment_buckets = { webSignupFlow: null, ...user.experiment_buckets };
    return c.json(
      { id, email, first_name, last_name, channel_id: user.channel_id, experiment_buckets },
      isNew ? 201 : 200,
    );
  };

  router.post('/users/send_otp/', async (c) => {
    const body = await readBody(c);
    const to = text(body.to).trim();
    if (!to) return c.json({ detail: 'Enter an e-mail address or a phone number.' }, 400);
    const forSecondAddress = body.use_case === 'VERIFY_ALTERNATE_EMAIL';
    if (forSecondAddress) {
      if (!findUserByToken(store, c.req.header('authorization'))) {
        return c.json({ detail: 'Sign in first.' }, 401);
      }
    } else if (body.new_user !== true && !findUserByAddress(store, to)) {
      return c.json({ detail: 'No account uses this address.' }, 404);
    }
    log(`Code for ${to}: ${ONE_TIME_CODE}`);
    return c.json(to.includes('@') ? { phone: null, email: to } : { phone: to, email: null });
  });

  router.post('/users/verify_otp/', async (c) => {
    const body = await readBody(c);
    const to = text(body.to).trim();
    if (!to || String(body.otp) !== ONE_TIME_CODE) {
      return c.json({ detail: 'The code is not right.' }, 400);
    }
    const signedIn = findUserByToken(store, c.req.header('authorization'));
    if (signedIn?.record.secondary_email === to.toLowerCase()) {
      signedIn.record.is_secondary_email_verified = true;
      store.save();
      return c.json(signedIn.record);
    }
    const known = findUserByAddress(store, to);
    if (known) return signIn(c, known, false, body);
    if (body.new_user !== true) return c.json({ detail: 'No account uses this address.' }, 404);
    return signIn(c, createUser(store, to), true, body);
  });

  router.post('/users/', async (c) => {
    const body = await readBody(c);
    if (body.provider !== 'GMAIL' && body.provider !== 'APPLE') {
      return c.json({ detail: 'Unknown sign-in provider.' }, 400);
    }
    const identity = text(body.provider === 'APPLE' ? body.apple_token : body.id_token);
    if (identity === HIDDEN_IDENTITY) return c.json({ id: 0, email: null }, 206);
    if (!Object.hasOwn(IDENTITIES, identity)) {
      return c.json({ detail: 'This identity is not known here.' }, 400);
    }
    const email = IDENTITIES[identity]!;
    const known = findUserByAddress(store, email);
    if (known) return signIn(c, known, false, body);
    // The app goes on with the address that nobody uses yet.
    const unknown = { detail: 'No account uses this address.', email };
    if (body.dont_create_new === true) return c.json(unknown, 404);
    return signIn(c, createUser(store, email), true, body);
  });

  router.get('/app_version/get_app_version_data/', (c) => {
    // A higher one shows how the app sends people to its store.
    const minimum_supported_version = process.env.VELMOR_MINIMUM_VERSION || '1.0.0';
    // Who has not opened the app for long has an older version of it.
    const latest_version = scenario === 'expired-bank' ? '1.41.0' : '1.40.0';
    const version = { latest_version, minimum_supported_version };
    return c.json({ android: version, ios: version });
  });
};

export const signIn: Feature = { openRoutes: routes };
