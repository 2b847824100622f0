import { matchedRoutes } from 'hono/route';
import type { Backend } from './backend';
import { settleShares } from './domain/deductedShares';
import { openStore } from './domain/store';
import { completeUser, createUser, findUserByAddress, findUserByToken } from './domain/users';
import { FEATURES } from './features';
import { createRouter } from './http';
import { answerRepetitions } from './repetitions';
import { KNOWN_USER, type Scenario } from './scenarios';
import { compressAnswers } from './site/compression';
import { openFiles } from './site/openFiles';
import { type SiteOptions, siteRoutes, UPLOAD_PATH } from './site/routes';
import {
  allowBundler,
  limitBodies,
  limitUploads,
  neverGuessTypes,
  onlyKnownHosts,
  onlyOwnPages,
} from './site/safety';
import { catchUp } from './time';

export interface ServerOptions extends SiteOptions {
  scenario?: Scenario;
  /** Where the state is kept; without it the state lives as long as the process. */
  state?: string;
  /** How many times faster than usual waiting times pass. */
  speed?: number;
  now?: () => number;
  /** What else than "localhost" it is called in its network. */
  hostName?: string;
  log?: (line: string) => void;
}

/** The known user, also for whoever has deleted that account since the last start. */
const seed = (backend: Backend, scenario: Scenario) => {
  if (scenario === 'new-user' || scenario === 'failing') return;
  if (findUserByAddress(backend.store, KNOWN_USER)) return;
  const user = createUser(backend.store, KNOWN_USER);
  for (const feature of FEATURES) feature.seed?.(backend, user, scenario);
  backend.store.save();
  backend.store.flush();
};

export const createServer = ({
  scenario = 'returning',
  state,
  speed = 1,
  clockOffset = 0,
  now = () => Date.now() + clockOffset,
  hostName,
  log = () => {},
  staticFolder,
  pagesPort,
}: ServerOptions = {}) => {
  const store = openStore(state);
  const backend: Backend = { store, scenario, now, wait: (time) => time / speed, log };
  seed(backend, scenario);
  for (const user of store.db.users) {
    completeUser(user);
    // Answers that an earlier backend stored without any effect.
    settleShares(user, now());
  }

  const api = createRouter();
  api.use(async (c, next) => {
    if (scenario === 'failing') return c.json({ detail: 'This backend always fails.' }, 500);
    await next();
  });
  for (const { openRoutes } of FEATURES) openRoutes?.(api, backend);
  api.use(async (c, next) => {
    const user = findUserByToken(store, c.req.header('authorization'));
    const isKnownEndpoint = matchedRoutes(c).some(({ method }) => method !== 'ALL');
    if (!user && isKnownEndpoint) return c.json({ detail: 'Sign in first.' }, 401);
    if (user) {
      catchUp(backend, user);
      for (const { visit } of FEATURES) visit?.(backend, user);
      c.set('user', user);
    }
    await next();
  });
  api.use(answerRepetitions(backend));
  for (const { routes } of FEATURES) routes?.(api, backend);
  api.all('*', (c) => {
    log(`No such endpoint: ${c.req.method} ${c.req.path}`);
    return c.json({ detail: 'No such endpoint.' }, 404);
  });

  const app = createRouter();
  app.use(neverGuessTypes, onlyKnownHosts(hostName));
  // Real ones tell the time too, and the app compares its own with it.
  app.use(async (c, next) => {
    await next();
    c.header('date', new Date(now()).toUTCString());
  });
  app.route('/', openFiles());
  app.use(onlyOwnPages, allowBundler, compressAnswers);
  app.onError((error, c) => {
    log(`${c.req.method} ${c.req.path} failed: ${error.stack ?? error.message}`);
    return c.json({ detail: 'The backend failed; its console says why.' }, 500);
  });
  app.use((c, next) => (c.req.path === UPLOAD_PATH ? limitUploads : limitBodies)(c, next));
  // What an answer says has happened must outlive the process.
  app.use(async (_, next) => {
    await next();
    store.flush();
  });
  app.route('/api', api);
  app.route('/', siteRoutes(backend, { staticFolder, clockOffset, pagesPort }));

  /** Lets happen what is due for anybody, also while nobody asks. */
  const catchUpAll = () => {
    for (const user of store.db.users) catchUp(backend, user);
  };
  return Object.assign(app, { flush: store.flush, catchUp: catchUpAll });
};
