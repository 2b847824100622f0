import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { BrokenStateError } from './domain/store';
import { ONE_TIME_CODE } from './features/signIn';
import { isScenario, KNOWN_USER, SCENARIOS } from './scenarios';
import { createServer } from './server';

const stop = (message: string): never => {
  console.error(message);
  process.exit(1);
};

const positive = (name: string, fallback: number): number => {
  const value = process.env[name] ? Number(process.env[name]) : fallback;
  return value > 0 ? value : stop(`${name} must be a number above 0.`);
};

const port = process.env.VELMOR_PORT ? Number(process.env.VELMOR_PORT) : 4180;
// 0 takes any port that is free.
if (!Number.isInteger(port) || port < 0 || port > 65_535)
  stop('VELMOR_PORT must be a whole number up to 65535.');
const speed = positive('VELMOR_SPEED', 1);
const hostname = process.env.VELMOR_HOST || '127.0.0.1';
const scenario = process.env.VELMOR_SCENARIO || 'returning';
if (!isScenario(scenario)) {
  stop(`VELMOR_SCENARIO must be one of: ${Object.keys(SCENARIOS).join(', ')}.`);
}

const date = process.env.VELMOR_DATE;
// Noon is on the same day in all time zones of the country.
const clockOffset = date ? Date.parse(`${date}T12:00:00`) - Date.now() : 0;
if (date && !(/^\d{4}-\d\d-\d\d$/.test(date) && Number.isFinite(clockOffset))) {
  stop('VELMOR_DATE must be a day like 2027-04-02.');
}

// Each scenario and day keeps its own state: trying one never costs the work done in another.
const stateName = `${['state', scenario !== 'returning' && scenario, date].filter(Boolean).join('-')}.json`;
const state = process.env.VELMOR_STATE || join(__dirname, '..', '.velmor', stateName);

const code = `the code is always ${ONE_TIME_CODE}.`;
const knownUser = `Sign in as ${KNOWN_USER}, or sign up with any other address; ${code}`;
const SIGN_IN: Partial<Record<keyof typeof SCENARIOS, string>> = {
  'new-user': `Sign up with any e-mail address; ${code}`,
  failing: 'Every request to it fails, as asked for.',
};

let pagesPort: number | undefined;

const open = () => {
  try {
    return createServer({
      scenario: scenario as keyof typeof SCENARIOS,
      state,
      speed,
      clockOffset,
      hostName: process.env.VELMOR_HOST,
      log: console.log,
      staticFolder: process.env.VELMOR_STATIC,
      pagesPort: () => pagesPort,
    });
  } catch (error) {
    if (error instanceof BrokenStateError) return stop(error.message);
    return stop(`The state file ${state} cannot be used: ${(error as Error).message}`);
  }
};

const app = open();
// In a browser, pages of the same address as the app would share its storage.
const pages = serve({ fetch: app.fetch, port: 0, hostname }, (address) => {
  pagesPort = address.port;
});
pages.unref();
const server = serve({ fetch: app.fetch, port, hostname }, (address) => {
  const shown = hostname === '0.0.0.0' || hostname === '127.0.0.1' ? 'localhost' : hostname;
  // Beside the bundler, which names the app's own address, this one answers only the app.
  const who = process.env.VELMOR_STATIC ? 'Velmor runs' : 'The local backend listens';
  console.log(`${who} at http://${shown}:${address.port}`);
  console.log(SIGN_IN[scenario as keyof typeof SCENARIOS] ?? knownUser);
});

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code === 'EADDRINUSE') {
    stop(
      `Port ${port} is in use. Stop the program that uses it, or choose another port: VELMOR_PORT=${port + 1}`,
    );
  }
  stop(`The backend cannot listen on ${hostname}:${port}: ${error.message}`);
});

// Things also happen while nobody asks.
setInterval(() => {
  try {
    app.catchUp();
    app.flush();
  } catch (error) {
    console.error(error);
  }
}, 1_000).unref();

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    app.flush();
    process.exit(0);
  });
}
