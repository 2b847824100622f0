/*
 * Tests the web side of the backend through whole requests: who may ask, how large a body may be,
 * how answers are compressed, and what the served app page contains. Each test starts its own
 * backend, and those that need a built app write a tiny index.html into a temporary folder. The
 * content policy is read from the response header, and the clock script is taken out of the page
 * and run in a separate context.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { KNOWN_USER } from '../scenarios';
import { startBackend } from '../testing';

/**
 * Valid sign-in data, so that a refusal in the test below can come only from the headers.
 */
const code = { to: KNOWN_USER, otp: '123456' };

// An absent origin passes, as does one equal to the host, one of the bundler, or any that the
// browser marks as same-origin. The text "null" is an origin like others and matches none of
// these.
it.each([
  ['a phone', {}, 200],
  ['its own page', { origin: 'http://192.168.1.20:4180' }, 200],
  [
    'its own page behind a proxy',
    { origin: 'https://preview.test', 'sec-fetch-site': 'same-origin' },
    200,
  ],
  ['the bundler of the developer', { origin: 'http://localhost:8081' }, 200],
  ['another page', { origin: 'https://elsewhere.test', 'sec-fetch-site': 'cross-site' }, 403],
  ['a page that hides its origin', { origin: 'null' }, 403],
  ['a page with a similar name', { origin: 'http://localhost.elsewhere.test' }, 403],
])('answers %s as it should', async (_, headers, status) => {
  const { call } = startBackend();
  const answer = await call('POST', '/users/verify_otp/', code, {
    host: '192.168.1.20:4180',
    ...headers,
  });
  expect(answer.status).toBe(status);
  // A refused sign-in must not hand out a token either.
  expect(answer.headers.has('authorization')).toBe(status === 200);
});

// Names are compared without port and in lower case, so "Workshop.local:4180" matches
// "workshop.local". "127.0.0.1.elsewhere.test" only begins like an address, and "not a host"
// cannot be parsed and counts as an empty name.
it.each([
  ['localhost:4180', 200],
  ['127.0.0.1:4180', 200],
  ['[::1]:4180', 200],
  ['192.168.1.20:4180', 200],
  ['Workshop.local:4180', 200],
  ['elsewhere.test:4180', 403],
  ['127.0.0.1.elsewhere.test', 403],
  ['not a host', 403],
])('answers requests to %s with %i', async (host, status) => {
  const { app } = startBackend({ hostName: 'workshop.local' });
  // One path of the API and one of the site, since the host check has to cover both.
  for (const path of ['/api/app_version/get_app_version_data/', '/website/terms'])
    expect((await app.request(path, { headers: { host } })).status).toBe(status);
});

it('reads no endless bodies, and leaves room for the statements of a year', async () => {
  const { app } = startBackend();
  const send = async (path: string) => {
    // Two megabytes lie between the limits: above the 1 MB for ordinary bodies, below the 101 MB
    // for uploads.
    const form = new FormData();
    form.set('file', new Blob([new Uint8Array(2 * 1024 ** 2)]), 'march.pdf');
    return (await app.request(path, { method: 'POST', body: form })).status;
  };
  expect(await send('/api/users/verify_otp/')).toBe(413);
  expect(await send('/upload/')).toBe(204);
});

it.each([
  ['br', brotliDecompressSync],
  ['gzip', gunzipSync],
])('compresses long answers with %s', async (encoding, decompress) => {
  const { app, signIn } = startBackend();
  const { headers, get } = await signIn(KNOWN_USER);
  const path = '/transaction/list_v2/?year=2026';
  // The unknown encoding "x" comes first, so the backend has to pass over it to the one it can
  // use.
  const response = await app.request(`/api${path}`, {
    headers: { ...headers, 'accept-encoding': `x, ${encoding}` },
  });
  expect(response.headers.get('content-encoding')).toBe(encoding);
  // app.request hands over the bytes as they were sent, so the test unpacks them itself and
  // compares them with the same list fetched the usual way.
  const sent = Buffer.from(await response.arrayBuffer());
  const list = await get(path);
  expect(JSON.parse(decompress(sent).toString())).toEqual(list);
  expect(sent.length).toBeLessThan(JSON.stringify(list).length / 5);
});

it('draws icons as pictures that phones know', async () => {
  const { app, signIn } = startBackend();
  const { get } = await signIn(KNOWN_USER);
  const { recommendations } = await get<{ recommendations: { illustration_url: string }[] }>(
    '/recomm_engine/get_recommendations/?app_year=2026',
  );
  const picture = await app.request(recommendations[0]!.illustration_url);
  expect(picture.headers.get('content-type')).toBe('image/png');
  // A PNG starts with one byte that is no letter, followed by "PNG"; bytes 1 to 3 are read here.
  expect(Buffer.from(await picture.arrayBuffer()).toString('latin1', 1, 4)).toBe('PNG');
});

it('moves the clock of the app, and allows no scripts but those of the page', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmor-'));
  writeFileSync(join(folder, 'index.html'), '<html><head></head><body></body></html>');
  const DAY = 86_400_000;
  const { app } = startBackend({ staticFolder: folder, clockOffset: 30 * DAY });
  // Without "framed" the answer would be the frame page, which does not come from this folder.
  const response = await app.request('/any/link?framed=1');
  rmSync(folder, { recursive: true });
  const policy = response.headers.get('content-security-policy');
  // Exactly one hash may follow 'self', that of the clock script; an 'unsafe-eval' would break the
  // match.
  expect(policy).toMatch(/script-src 'self' 'sha256-[^' ]+';/);
  expect(policy).toContain("frame-ancestors 'self'");
  const script = /<script>([\s\S]*)<\/script>/.exec(await response.text())![1]!;

  // The script stands in its own block, so its "now" does not clash with the one declared here.
  // The four times cover the ways to ask for the present: Date.now, new Date, Date called as a
  // function, and a subclass. The object in parentheses is the value that runInNewContext returns.
  const seen = runInNewContext(`${script};
    class Day extends Date {}
    const now = new Date();
    ({
      times: [Date.now(), now.getTime(), Date.parse(Date()), new Day().getTime()],
      isDate: now instanceof Date && now.constructor === Date && new Day() instanceof Day,
      given: [new Date(2020, 1, 29).getDate(), new Date(0).getTime(), Date.UTC(1970, 0, 1)],
    })`) as { times: number[]; isDate: boolean; given: number[] };
  // A new context has its own untouched Date, which gives the real time to compare with.
  const realTime: number = runInNewContext('Date.now()');
  for (const time of seen.times) {
    // The tolerance covers the time between the two runs and the milliseconds that the text of
    // Date() drops.
    expect(Math.abs(time - realTime - 30 * DAY)).toBeLessThan(5_000);
  }
  expect(seen.isDate).toBe(true);
  // Dates made from given values must not be shifted: 29 February 2020 stays the 29th, and 0 stays
  // 0.
  expect(seen.given).toEqual([29, 0, 0]);
});

it("lets the windows of a service into the app's page only with an account there", async () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmor-'));
  writeFileSync(join(folder, 'index.html'), '<html><head></head><body></body></html>');
  const { app } = startBackend({ staticFolder: folder });
  const policyOf = async (path: string) =>
    (await app.request(path)).headers.get('content-security-policy');
  expect(await policyOf('/?framed=1')).not.toContain('plaid.com');
  // Set after the start on purpose: serviceSources reads the environment anew for each page.
  process.env.EXPO_PUBLIC_PLAIDLINK_ENV = 'sandbox';
  // Both policies are fetched while the variable is set, so the second shows that other pages stay
  // closed even then.
  const [own, other] = [await policyOf('/?framed=1'), await policyOf('/website/terms')];
  delete process.env.EXPO_PUBLIC_PLAIDLINK_ENV;
  rmSync(folder, { recursive: true });
  expect(own).toMatch(/script-src [^;]*https:\/\/cdn\.plaid\.com\/[^; ]+\.js;/);
  expect(own).toMatch(/connect-src [^;]*https:\/\/sandbox\.plaid\.com\//);
  expect(other).not.toContain('plaid.com');
});
