import { cors } from 'hono/cors';
import { matchedRoutes } from 'hono/route';
import { settle } from './domain/linking';
import { openStore } from './domain/store';
import { findUserByToken } from './domain/users';
import { accountRoutes } from './routes/accounts';
import { type Backend, createRouter } from './routes/context';
import { homeRoutes } from './routes/home';
import { questionRoutes } from './routes/questions';
import { signInRoutes } from './routes/signIn';
import { siteRoutes } from './routes/site';
import { statementRoutes } from './routes/statements';
import { taxEngineRoutes } from './routes/taxEngine';
import { transactionRoutes } from './routes/transactions';
import { userRoutes } from './routes/users';
import { type Scenario, seedScenario } from './scenarios';

export interface ServerOptions {
  scenario?: Scenario;
  /** Where the state is kept; without it the state lives as long as the process. */
  state?: string;
  /** How many times faster than usual waiting times pass. */
  speed?: number;
  now?: () => number;
  log?: (line: string) => void;
  /** The folder of the built browser app. */
  staticFolder?: string;
}

const REQUEST_HEADERS = [
  'authorization',
  'content-type',
  'buildNumber',
  'platform',
  'codePushVersion',
  'appState',
  'appStateSince',
  'source',
];

export const createServer = ({
  scenario = 'returning',
  state,
  speed = 1,
  now = Date.now,
  log = () => {},
  staticFolder,
}: ServerOptions = {}) => {
  const store = openStore(state, (empty) => seedScenario(empty, scenario, now()));
  const backend: Backend = { store, now, wait: (time) => time / speed, log };

  const api = createRouter();
  api.use(async (c, next) => {
    if (scenario === 'failing') return c.json({ detail: 'This backend always fails.' }, 500);
    await next();
  });
  api.route('/', signInRoutes(backend));
  api.use(async (c, next) => {
    const user = findUserByToken(store, c.req.header('authorization'));
    const isKnownEndpoint = matchedRoutes(c).some(({ method }) => method !== 'ALL');
    if (!user && isKnownEndpoint) return c.json({ detail: 'Sign in first.' }, 401);
    if (user) {
      settle(store, user, now());
      c.set('user', user);
    }
    await next();
  });
  for (const routes of [
    userRoutes,
    accountRoutes,
    statementRoutes,
    transactionRoutes,
    taxEngineRoutes,
    homeRoutes,
    questionRoutes,
  ]) {
    api.route('/', routes(backend));
  }
  api.all('*', (c) => {
    log(`No such endpoint: ${c.req.method} ${c.req.path}`);
    return c.json({ detail: 'No such endpoint.' }, 404);
  });

  const app = createRouter();
  app.use(
    cors({
      origin: '*',
      allowHeaders: REQUEST_HEADERS,
      allowMethods: ['GET', 'POST', 'PATCH', 'DELETE'],
      exposeHeaders: ['authorization'],
      maxAge: 600,
    }),
  );
  app.onError((error, c) => {
    log(`${c.req.method} ${c.req.path} failed: ${error.stack ?? error.message}`);
    return c.json({ detail: 'The backend failed; its console says why.' }, 500);
  });
  app.route('/api', api);
  app.route('/', siteRoutes(backend, staticFolder));

  return Object.assign(app, { flush: store.flush });
};
