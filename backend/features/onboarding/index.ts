/*
 * Keeps track of how far a user has come through the onboarding, and tells the app what to show
 * around it. The routes read and change the one progress record that progressOf gives for the
 * user, and save the store after a change. What one route records steers another: visited screens
 * and the count of finished reviews decide what stepAfterReview offers. The seed fills in the
 * levels that a scenario starts with.
 */
import { readBody } from '../../contract';
import { requestCpaReport } from '../../domain/cpaReport';
import { progressOf } from '../../domain/progress';
import type { Feature } from '../../feature';
import { iconUrl, text, yearOf } from '../../http';
import { isBeforeLinking } from '../../scenarios';
import { stepAfterReview } from './afterReview';
import { sampleWebFlow } from './sampleWebFlow';

/** The way of someone who linked a bank, up to the home screen. */
const LEVELS = [
  'EnterName',
  'PostSignUpQuestions',
  'ConnectStatementsIntro',
  'SelectAccount',
  'LinkMoreAccounts',
  'FetchingExpenses',
  'TaxInfoQuestions',
  'AnalyzingExpenses',
  'ClassificationComplete',
  'PossibleCards',
  'tabBarScreens',
];

const routes: Feature['routes'] = (router, backend) => {
  const { store } = backend;
  router.get('/levels_completed/get_levels/', (c) => c.json(progressOf(c.get('user')).levels));

  router.post('/levels_completed/', async (c) => {
    const { levels } = progressOf(c.get('user'));
    const body = await readBody(c);
    const level = text(body.level);
    if (!level) return c.json({ detail: 'level is missing.' }, 400);
    // A level is listed once unless the request sends the boolean true; a string "true" does not
    // count.
    if (body.allow_duplicate === true || !levels.includes(level)) levels.push(level);
    store.save();
    return c.json({}, 201);
  });

  router.get('/users/flow/get_screens_visited/', (c) =>
    c.json(progressOf(c.get('user')).screensVisited.map((screen_name) => ({ screen_name }))),
  );

  router.post('/users/flow/screen_visited/', async (c) => {
    const user = c.get('user');
    const { screensVisited } = progressOf(user);
    const name = text((await readBody(c)).screen_name);
    if (!name) return c.json({ detail: 'screen_name is missing.' }, 400);
    // Repeated visits leave the list as it is, in the order of first visits. stepAfterReview looks
    // here for REVIEW_COMPLETE to tell the first review from later ones.
    if (!screensVisited.includes(name)) screensVisited.push(name);
    // Stands outside the check for duplicates, so a repeated visit requests the report again.
    if (name === 'CPA_REPORT_TIMER') requestCpaReport(backend, user);
    store.save();
    return c.json({});
  });

  router.post('/users/reached_possible_complete/', (c) => {
    const progress = progressOf(c.get('user'));
    // While this is zero, stepAfterReview gives no invitation.
    progress.possibleCompleteCount += 1;
    store.save();
    return c.json({ possible_complete_count: progress.possibleCompleteCount });
  });

  router.get('/users/flow/dynamic_web_flow/', (c) => {
    // An empty record skips the flow; an address that begins with "webflow" gets the sample.
    const isSample = c.get('user').record.email?.startsWith('webflow') === true;
    return c.json(isSample ? sampleWebFlow(iconUrl(c)) : {});
  });

  router.get('/users/flow/post_possible_flow/', (c) => {
    const year = yearOf(c.req.query('app_year'), backend.now());
    const step = stepAfterReview(c.get('user'), year, backend.now());
    // Although this is a GET, stepAfterReview marks its offers as made, and without saving they
    // could come up again.
    store.save();
    return c.json(step);
  });
};

export const onboarding: Feature = {
  routes,
  seed: (_, user, scenario) => {
    const reached = isBeforeLinking(scenario) ? 'ConnectStatementsIntro' : 'tabBarScreens';
    // The level reached is included: ConnectStatementsIntro has index 2, so the first three levels
    // are taken, and tabBarScreens yields all eleven. The slice is also a copy, so levels that a
    // user adds later do not end up in LEVELS.
    const levels = LEVELS.slice(0, LEVELS.indexOf(reached) + 1);
    progressOf(user).levels = scenario === 'link-later' ? [...levels, 'LinkLater'] : levels;
  },
};
