// Starts the real script of a phone's app, with a made-up phone around it and the local backend.
import { strict as assert } from 'node:assert';
import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { KNOWN_USER } from '../../backend/scenarios';
import { createServer } from '../../backend/server';
import { TODAY } from '../../e2e/today';
import { PUSH_TOKEN } from './expoModules';
import { createPhone, deleteApp, type Phone, type System } from './phone';
import { startApp } from './start';

/**
 * Milliseconds that each single step may take, not the whole check.
 */
const LONGEST_WAIT = 60_000;
const HOME = 'Review now';

/**
 * Called with the system first, then the path of the built script.
 */
const [system, file] = process.argv.slice(2) as [System, string];
const script = new Script(readFileSync(file, 'utf8'), { filename: 'app.js' });
/**
 * Added to the present time, this gives noon of TODAY in local time. At 10:00 on that very day it
 * would be two hours, 7,200,000.
 */
const clockOffset = Date.parse(`${TODAY}T12:00:00`) - Date.now();
/**
 * One backend serves all the starts below, with the same clock offset as the app.
 */
const server = createServer({ clockOffset, speed: 20 });

/** Starts the app for somebody, until they are done. Whatever fails in it fails this check. */
const open = async (phone: Phone, use: (person: ReturnType<typeof meet>) => Promise<void>) => {
  const app = startApp(script, phone, server, clockOffset);
  await use(meet(app));
  app.stop();
};

const meet = ({ screen, errors, sent }: ReturnType<typeof startApp>) => {
  // Tries every 25 ms until isDone returns true. For presses and types, isDone also does the deed,
  // so a try that succeeds must end the loop and not be repeated.
  const until = async (what: string, isDone: () => boolean) => {
    // isDone runs before the errors are counted, so an error that a press raises at once still
    // fails the step that caused it.
    for (const end = Date.now() + LONGEST_WAIT; !isDone() || errors.length > 0; ) {
      if (errors.length > 0) throw errors[0];
      assert.ok(Date.now() < end, `Nobody ${what} here: ${screen.read()}`);
      await new Promise((resolve) => setTimeout(resolve, 25));
    }
  };
  return {
    sent,
    until,
    sees: (text: string) => until(`sees "${text}"`, () => screen.read().includes(text)),
    presses: (name: string) => until(`presses "${name}"`, () => screen.press(name)),
    types: (name: string, text: string) =>
      until(`types into "${name}"`, () => screen.type(name, text)),
  };
};

const check = async () => {
  const phone = createPhone(system);

  await open(phone, async ({ presses, sees, sent, types, until }) => {
    await presses('Existing user? Login');
    await types('Phone number or email', KNOWN_USER);
    await presses('Continue');
    await types('Verification code', '123456');
    await presses('Approve & Continue');
    await sees(HOME);
    // The login counts as complete for notifications once the body of some request holds the
    // phone's push token.
    const isRegistered = () => sent.some(({ body }) => body?.includes(PUSH_TOKEN));
    await until('can be sent notifications', isRegistered);
  });
  // The events are compared with their order: on iOS Facebook may start only after the question
  // about tracking.
  const questions =
    system === 'ios'
      ? ['asks for tracking', 'starts Facebook', 'asks for notifications']
      : ['asks for notifications'];
  assert.deepEqual(phone.events, questions);

  // The same phone still holds what the first start stored, so home must appear without another
  // login.
  await open(phone, ({ sees }) => sees(HOME));

  // Some backups hold the app's files without the keychain.
  await open({ ...phone, keychain: new Map() }, ({ sees }) => sees('Phone number or email'));

  // Android loses its keychain here while iOS keeps it, so the next start on iOS meets an old
  // keychain without the app's files.
  deleteApp(phone);
  await open(phone, async ({ sees, sent }) => {
    await sees('Get started');
    // No request may carry an authorization header, not even with what an iPhone's keychain still
    // holds.
    assert.ok(sent.every(({ session }) => !session));
  });
  // On iOS deleteApp leaves the keychain filled, so there the app itself must have emptied it
  // during this start.
  assert.equal(phone.keychain.size, 0);
};

check().then(
  () => process.exit(),
  (error) => {
    // What was thrown need not be an Error, so without a stack the value itself is printed.
    console.error(error?.stack ?? error);
    process.exit(1);
  },
);
