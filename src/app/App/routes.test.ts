/*
 * Checks what a change of route leaves behind: onboarding levels, levels before the login and the
 * permission to restart for an update. The first table calls the level rules directly; the other
 * tests send a made-up navigation state through onStateChange and read the store, the requests and
 * the crash reports. The store is shared and is not reset between tests, so those that need a
 * fresh person log out first.
 */
import { updateNavigation } from '@/flows/levels/navigation';
import { recordedCalls } from '@/platform/recorder';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { answerRequests } from '@/services/api/testing';
import { store } from '@/store';
import { setPreSignupBucketId } from '@/store/buckets';
import { levelsAfterVisit, onStateChange } from './routeBookkeeping';

/**
 * The empty text stands for no levels yet; the store holds the same after a logout.
 */
const during = (levelsReached: string[] | '') => ({
  levelsReached,
  isOnboardingComplete: false,
  preLoginLevels: [],
});
const after = (levelsReached: string[]) => ({
  ...during(levelsReached),
  isOnboardingComplete: true,
});

// SelectAccount and LinkLater may be added again, unless they are already the last level. They
// count as repeated even on a first visit: after ['EnterName'], SelectAccount gives true. Once
// onboarding is complete, coming back adds nothing.
test.each([
  ['EnterName', during(''), { levels: ['EnterName'], isRepeated: false }],
  ['EnterName', during(['EnterName']), undefined],
  [
    'SelectAccount',
    during(['EnterName']),
    { levels: ['EnterName', 'SelectAccount'], isRepeated: true },
  ],
  ['SelectAccount', during(['SelectAccount']), undefined],
  [
    'SelectAccount',
    during(['SelectAccount', 'EnterName']),
    { levels: ['SelectAccount', 'EnterName', 'SelectAccount'], isRepeated: true },
  ],
  [
    'LinkLater',
    during(['LinkLater', 'ConnectStatementsIntro']),
    { levels: ['LinkLater', 'ConnectStatementsIntro', 'LinkLater'], isRepeated: true },
  ],
  ['SelectAccount', after(['SelectAccount', 'tabBarScreens']), undefined],
  ['Profile', during(''), undefined],
])('a visit of %s with %j', (name, progress, reached) => {
  expect(levelsAfterVisit(name, progress)).toEqual(reached);
});

const signIn = () => store.dispatch(setProfileMultipleFields({ id: 7 }));

/**
 * Only index and the route's name are read, so the cast stands in for the rest of the state.
 */
const visit = (name: string) =>
  onStateChange({ index: 0, routes: [{ name, key: name }] } as Parameters<typeof onStateChange>[0]);

/** The levels machine leads there. */
const standAt = (value: string) =>
  updateNavigation({}, store.dispatch, { value, event: { type: 'NEXT' } });

test('a visited route decides whether an update may restart the app', () => {
  answerRequests(() => ({}));
  const allowed = ['PlaidLink', 'tabBarScreens', 'SelectAccount', 'Welcome'].map((name) => {
    visit(name);
    return store.getState().app.codepushAllowRestart;
  });
  expect(allowed).toEqual([false, true, false, true]);
});

test.each([
  [13, ['Welcome']],
  [6, ['Welcome', 'Login']],
  [9, []],
])('in pre-sign-up bucket %i the levels before the login are %j', (bucket, levels) => {
  answerRequests(() => ({}));
  // Without the logout the levels of one row would stay for the next, and bucket 9 could not end
  // up empty.
  store.dispatch({ type: 'USER_LOGOUT' });
  store.dispatch(setPreSignupBucketId(bucket));
  // The second Welcome shows that a level is kept once: bucket 6 ends with two entries after three
  // visits.
  for (const name of ['Welcome', 'Login', 'Welcome']) visit(name);
  expect(store.getState().levelsReached.preLoginLevels).toEqual(levels);
});

test('only the levels of a signed-in person count, and only those the machine leads to', () => {
  const sent = answerRequests(() => ({}));
  store.dispatch({ type: 'USER_LOGOUT' });
  // The machine already allows this step, so the missing sign-in alone keeps it from being stored
  // or posted.
  standAt('SelectAccount');
  visit('SelectAccount');
  expect(store.getState().levelsReached.levelsReached).toBe('');
  expect(sent).toEqual([]);
  signIn();
  visit('SelectAccount');
  // The machine still stands at SelectAccount, so this visit adds nothing.
  visit('EmailSent');
  expect(store.getState().levelsReached.levelsReached).toEqual(['SelectAccount']);

  // From here on the screens lead on by themselves.
  standAt('JourneySetup');
  visit('tabBarScreens');
  expect(store.getState().levelsReached.isOnboardingComplete).toBe(true);
});

test('a level that cannot be posted is reported', async () => {
  signIn();
  answerRequests(() => ({ status: 500 }));
  standAt('JourneySetup');
  // JourneySetup must not have been recorded yet, since a level that adds nothing is not posted
  // and could not fail. The test before moved the machine there without visiting it.
  visit('JourneySetup');
  const reports = () =>
    recordedCalls('crashReporting').filter(({ operation }) => operation === 'captureException');
  // onStateChange does not wait for the post, so the test polls until the failure is recorded.
  while (reports().length === 0) await new Promise(setImmediate);
  expect(reports().at(-1)?.args[1]).toMatchObject({
    tags: { errorName: 'postLevelApiError-Appjs' },
  });
});
