/*
 * Tests accounts from the outside, by sending requests to a backend started within each test, so
 * that no state passes from one to the next. The first group covers codes, Apple identities,
 * sessions and the headers browsers need; the second covers levels, names, phone numbers and
 * second addresses. The call helper sends requests without a session, while signIn returns a
 * client that acts for one user.
 */
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

describe('signing in', () => {
  // The known address comes with spaces and capitals, so this row also checks that addresses are
  // normalized before the lookup.
  it.each([
    ['an unknown address', { to: 'new@velmor.test', otp: '123456' }, 404],
    ['a new account', { to: 'new@velmor.test', otp: '123456', new_user: true }, 201],
    ['a known address', { to: ' DEMO@velmor.test ', otp: '123456' }, 200],
    ['a wrong code', { to: KNOWN_USER, otp: '111111' }, 400],
  ])('answers %s', async (_, body, status) => {
    const { call } = startBackend();
    const answer = await call('POST', '/users/verify_otp/', body);
    expect(answer.status).toBe(status);
    const token = answer.headers.get('authorization');
    // A token must come with every success and with no refusal.
    expect(token !== null).toBe(status < 300);
  });

  it('sends a code to unknown addresses only for a new account, and prints it', async () => {
    const { call, lines } = startBackend({ scenario: 'new-user' });
    const to = 'ann@velmor.test';
    expect((await call('POST', '/users/send_otp/', { to })).status).toBe(404);
    // A refused request must not print a code either.
    expect(lines).toEqual([]);
    const answer = await call('POST', '/users/send_otp/', { to, new_user: true });
    expect(answer).toMatchObject({ status: 200, data: { email: to, phone: null } });
    expect(lines.join()).toContain('123456');
  });

  // The 206 stands between success and refusal: the identity is accepted, but the person still has
  // to go through the code.
  it.each([
    ['creates an account', {}, 'local-apple-identity', 201],
    ['creates none when asked not to', { dont_create_new: true }, 'local-apple-identity', 404],
    ['sends a hidden address on to the code', {}, 'local-apple-hidden', 206],
    ['refuses an identity it does not know', {}, 'someone-else', 400],
  ])('with Apple %s', async (_, extra, apple_token, status) => {
    const { call } = startBackend();
    const answer = await call('POST', '/users/', { provider: 'APPLE', apple_token, ...extra });
    expect(answer.status).toBe(status);
  });

  it('keeps each account to its own session', async () => {
    const backend = startBackend();
    const demo = await backend.signIn(KNOWN_USER);
    const ann = await backend.signIn('ann@velmor.test');
    // Two users are signed in by now, yet a request without a token is still nobody's.
    expect((await backend.call('GET', '/users/')).status).toBe(401);
    // Ann's session is valid here; it is the id of the other account that must lead to the 403.
    const stolen = await ann.send('PATCH', `/users/${demo.id}/`, { first_name: 'Mallory' });
    expect(stolen.status).toBe(403);
    expect(await ann.get('/transaction/list_v2/?year=2026')).toEqual([]);
    expect(await demo.get('/users/')).toMatchObject({ first_name: 'Dana' });
  });

  // Browsers ask with OPTIONS before a PATCH to another origin, and send it only if the method and
  // its headers are allowed.
  it('lets a browser on another address read the session token', async () => {
    const { app } = startBackend();
    const response = await app.request('/api/users/', {
      method: 'OPTIONS',
      headers: { origin: 'http://localhost:8081', 'access-control-request-method': 'PATCH' },
    });
    // Header names ignore case, so the comparison does too.
    const allowed = response.headers.get('access-control-allow-headers')?.toLowerCase();
    for (const name of ['authorization', 'buildnumber', 'appstatesince', 'source']) {
      expect(allowed).toContain(name);
    }
    expect(response.headers.get('access-control-allow-methods')).toContain('PATCH');
    const answer = await app.request('/api/users/', {
      headers: { origin: 'http://localhost:8081' },
    });
    // Scripts cannot read this header of an answer from another origin unless it is exposed, and
    // the session token travels in it.
    expect(answer.headers.get('access-control-expose-headers')).toContain('authorization');
  });
});

describe('the user', () => {
  it('keeps the levels in the order reached and repeats them only when asked to', async () => {
    const ann = await startBackend().signIn('ann@velmor.test');
    const reach = (level: string, allow_duplicate: boolean) =>
      ann.send('POST', '/levels_completed/', { level, allow_duplicate });
    // The third call is dropped because the level was already reached, while the fourth is kept
    // because it allows a repeat. Four calls therefore leave three levels.
    await reach('EnterName', false);
    await reach('SelectAccount', true);
    await reach('EnterName', false);
    await reach('SelectAccount', true);
    expect(await ann.get('/levels_completed/get_levels/')).toEqual([
      'EnterName',
      'SelectAccount',
      'SelectAccount',
    ]);
  });

  // The names are sent once, to the account only. The backend copies them to its current year and
  // the one before, so the expected years hold only while its clock stands in 2026.
  it('puts the names into the tax profile of both years', async () => {
    const ann = await startBackend().signIn('ann@velmor.test');
    await ann.send('PATCH', `/users/${ann.id}/`, { first_name: 'Ann', last_name: 'Lee' });
    const answer = { first_name_and_middle_initial: 'Ann', last_name: 'Lee' };
    expect(await ann.get('/tax_engine/get_tax_profile_v2/?years=2025&years=2026')).toEqual({
      2025: [{ question_id: 1, answer }],
      2026: [{ question_id: 1, answer }],
    });
  });

  it('lets nobody sign in with a number that is only for calls', async () => {
    const { signIn } = startBackend();
    const ann = await signIn('2025550101');
    const change = { phone_number: '+1 (202) 555-0102' };
    const { data } = await ann.send('PATCH', `/users/${ann.id}/`, change);
    // The number is stored as its ten digits, without country code and punctuation.
    expect(data).toMatchObject({ phone_number: '2025550102' });
    expect((await signIn('2025550101')).id).toBe(ann.id);
    // Signing in with the contact number leads to a different account, while the number Ann signed
    // up with still leads to hers.
    expect((await signIn('2025550102')).id).not.toBe(ann.id);
  });

  it('refuses a second address that is in use', async () => {
    const ann = await startBackend().signIn('ann@velmor.test');
    const change = (secondary_email: string) =>
      ann.send('PATCH', `/users/${ann.id}/`, { secondary_email });
    // The address belongs to another user as the main one, which blocks it as a second address
    // too.
    expect((await change(KNOWN_USER)).status).toBe(422);
    expect((await change('ann@home.test')).status).toBe(200);
    // Entering the code for the second address while signed in marks it as verified.
    await ann.send('POST', '/users/verify_otp/', { to: 'ann@home.test', otp: '123456' });
    expect(await ann.get('/users/')).toMatchObject({ is_secondary_email_verified: true });
  });
});

it('names an endpoint that is missing', async () => {
  const { call, lines } = startBackend();
  expect((await call('PATCH', '/users/nothing/')).status).toBe(404);
  // The logged path carries the /api prefix, which the call above leaves out.
  expect(lines).toEqual(['No such endpoint: PATCH /api/users/nothing/']);
});
