/*
 * Runs the error screen inside a levels flow and checks three things: the header shown, the clicks
 * recorded and the route reached. The helper fail walks from the start to the error screen, press
 * and pressBackKey act on it, and clicks reads back what was reported. Clock, app version, store
 * and recorder are shared by the tests, so they are set anew before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { device } from '@/platform/device';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { setLevelReached } from '@/services/actions/bookkeeping';
import type { Opener } from '@/services/actions/levelsNavigation';
import { store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { PlaidDropOffErrorScreen } from './PlaidDropOffErrorScreen';

// The back-key module is replaced by the bare handler list, so that runHandlers can stand in for
// the hardware key. Jest lifts this call above the imports, which is why the factory loads what it
// needs by itself.
jest.mock('@/platform/hardwareBack', () => {
  const { addHandler } = jest.requireActual('@/platform/hardwareBack/handlers');
  return {
    onHardwareBack: addHandler,
    onHardwareBackInModal: (handler: () => boolean) => addHandler(handler, true),
  };
});

const NAME = 'PlaidDropOffErrorScreen';

/**
 * Only the screen under test is passed as a component; the other levels are given by name alone.
 */
const openApp = () =>
  renderLevels({
    start: 'ConnectStatementsIntro',
    screens: { [NAME]: PlaidDropOffErrorScreen },
    others: [
      'ConnectStatementsIntro',
      'PlaidLink',
      'UploadStatementSteps',
      'ShareStatement',
      'LinkLater',
      'tabBarScreens',
    ],
  });

/** A link that was tried and failed. */
const fail = async (failure: PlaidDropErrorParams) => {
  const app = openApp();
  await app.send('NEXT');
  await app.send('PLAID_DROP_ERROR', failure);
  // Fails early when the events did not lead to the error screen, so that later failures concern
  // the screen and not the way to it.
  expect(app.route()?.name).toBe(NAME);
  return app;
};

/**
 * The lookup goes by role and accessible name and throws when nothing, or more than one element,
 * matches. A press therefore also proves that the control is there.
 */
const press = async (name: string, role: 'button' | 'link' = 'button') => {
  await act(async () => {
    fireEvent.press(screen.getByRole(role, { name }));
  });
  // Lets timers and promises started by the press finish. The clock moves only after the press, so
  // a first press still sees the starting time that the expected invokeKey contains.
  await act(async () => jest.advanceTimersByTimeAsync(600));
};
const pressBackKey = () => act(async () => void runHandlers());

/**
 * Flattens the arguments of all recorded analytics calls and keeps those with a short_desc, so
 * plain strings and events without one drop out. A back press on a locked account comes out as
 * "accountlocked_back BACK".
 */
const clicks = () =>
  recordedCalls('firebaseAnalytics')
    .flatMap(({ args }) => args as { short_desc?: string; type?: string }[])
    .filter((params) => params?.short_desc)
    .map(({ short_desc, type }) => `${short_desc} ${type}`);

beforeEach(() => {
  // A fixed time makes the Date.now() part of invokeKey predictable.
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  // With this version the screens offer uploading; tests for the email variant replace it with
  // 1.14.1.
  jest.replaceProperty(device, 'appVersion', '2.0.0');
  store.dispatch({ type: USER_LOGOUT });
  // Comes after the dispatch, so that anything recorded during the reset is forgotten too.
  forgetRecordedCalls();
});
afterEach(() => {
  // Also puts back the app version that replaceProperty changed.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const BANK_ISSUE = 'Bank connectivity issue';
const PLAID_ISSUE = 'Plaid connectivity issue';
const NOT_SUPPORTED = 'The accounts in PNC are not supported by Plaid';
const ANOTHER = 'Try another institution';
const CONNECT = 'Connect your statements';

// The columns are error code, expected header, title of the retry button and expected report. Each
// row gets the same detailMsg, but only SUBTYPE_NOT_SUPPORTED shows it as its header.
test.each([
  [undefined, BANK_ISSUE, ANOTHER, 'PlaidDropOffErrorScreenDefault_tryanother'],
  ['NO_ACCOUNTS', 'No valid accounts were found', ANOTHER, 'novalidaccounts_tryanother'],
  [
    'USER_SETUP_REQUIRED',
    'The account has not been fully set up.',
    CONNECT,
    'accountnotsetup_connect',
  ],
  ['ITEM_LOCKED', 'The account is locked', ANOTHER, 'accountlocked_tryanother'],
  ['SUBTYPE_NOT_SUPPORTED', 'Only a pension.', ANOTHER, 'subtypenotsupported_tryanother'],
  [
    'INSTITUTION_NO_LONGER_SUPPORTED',
    NOT_SUPPORTED,
    ANOTHER,
    'institutionnolongersupported_tryanother',
  ],
  ['ITEM_NOT_SUPPORTED', NOT_SUPPORTED, ANOTHER, 'itemnotsupported_tryanother'],
  ['INVALID_MFA', 'Verification code mismatch', CONNECT, 'mfamismatch_connect'],
  ['MFA_NOT_SUPPORTED', PLAID_ISSUE, ANOTHER, 'mfanotsupported_tryanother'],
  ['INSTITUTION_NOT_RESPONDING', BANK_ISSUE, ANOTHER, 'bankfailure_tryanother'],
  ['RATE_LIMIT', BANK_ISSUE, ANOTHER, 'plaidfailure_tryanother'],
  ['INSUFFICIENT_CREDENTIALS', BANK_ISSUE, ANOTHER, 'plaidfailure_tryanother'],
  ['ITEM_LOGIN_REQUIRED', PLAID_ISSUE, 'Try again', 'plaidfailure_connect'],
  [
    'INVALID_CREDENTIALS',
    'Finding it difficult to connect your institution?',
    ANOTHER,
    'invalidcredentials_tryanother',
  ],
  ['DuplicateLink', 'This account is already connected', ANOTHER, 'duplicatelink_tryanother'],
])('%s is explained, and the link can be tried again', async (errorCode, title, retry, report) => {
  // No prevScreen is given, so invokeKey falls back on the error code: ITEM_LOCKED gives
  // PlaidDropOffErrorScreen-ITEM_LOCKED-1700000000000. In the first row the missing code turns
  // into the word "undefined" on both sides of the comparison.
  const { route } = await fail({ errorCode, bankName: 'PNC', detailMsg: 'Only a pension.' });
  expect(screen.getByRole('header', { name: title })).toBeTruthy();
  await press(retry);
  expect(clicks()).toEqual([`${report} PRIMARY`]);
  expect(route()).toMatchObject({
    name: 'PlaidLink',
    params: { invokeKey: `${NAME}-${errorCode}-1700000000000` },
  });
});

describe('back', () => {
  // BankSearch is not among the names given to openApp, which makes it the opener that cannot be
  // entered again.
  test.each<[string, Opener | undefined, string]>([
    ['to the level that opened the link', 'LinkLater', 'LinkLater'],
    ['to the start, if that level cannot be entered again', 'BankSearch', 'ConnectStatementsIntro'],
    ['to the start, if nobody said where the link began', undefined, 'ConnectStatementsIntro'],
  ])('%s', async (_, prevScreen, expected) => {
    // One code for each of the three pages the screen can choose, since each must handle the back
    // key. Unmounting ends one app before the next starts, while the recorder runs on, so the
    // three reports are checked together and in order.
    for (const errorCode of ['ITEM_LOCKED', 'INVALID_CREDENTIALS', 'DuplicateLink']) {
      const { route } = await fail({ errorCode, prevScreen });
      await pressBackKey();
      expect(route()?.name).toBe(expected);
      screen.unmount();
    }
    expect(clicks()).toEqual([
      'accountlocked_back BACK',
      'invalidcredentials_back BACK',
      'duplicatelink_back BACK',
    ]);
  });

  test('after onboarding skips the failed link, and a retry returns to it', async () => {
    // Reaching tabBarScreens counts as finished onboarding, which makes the moves change the
    // navigation stack directly instead of sending level events.
    store.dispatch(setLevelReached(['tabBarScreens']));
    const { container, route } = openApp();
    const open = () =>
      act(async () => {
        // Puts PlaidLink below the error screen, as after a real failed link. On the second call
        // pop returns to the PlaidLink already there, so the stack does not grow.
        container.navigate('PlaidLink', { invokeKey: 'first' }, { pop: true });
        container.navigate(NAME, { errorCode: 'DuplicateLink' });
      });
    await open();
    await press(ANOTHER);
    expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'ConnectStatementsIntro',
      'PlaidLink',
    ]);
    // The key is no longer "first": the retry went back to the existing PlaidLink and gave it new
    // params.
    expect(route()?.params).toEqual({ invokeKey: `${NAME}-DuplicateLink-1700000000000` });
    await open();
    // The stack is now intro, PlaidLink, error screen; back takes off the upper two, so the intro
    // is left.
    await pressBackKey();
    expect(route()?.name).toBe('ConnectStatementsIntro');
  });
});

describe('instead of a link', () => {
  // Pairs each app version with the level its alternative leads to; as const keeps the pair a
  // fixed tuple when it is spread into the rows.
  const UPLOAD = ['2.0.0', 'UploadStatementSteps'] as const;
  const EMAIL = ['1.14.1', 'ShareStatement'] as const;
  test.each([
    [
      ...UPLOAD,
      'ITEM_NOT_SUPPORTED',
      'Upload statements instead',
      'itemnotsupported_upload SECONDARY',
    ],
    [
      ...UPLOAD,
      'MFA_NOT_SUPPORTED',
      'Upload statements instead',
      'mfanotsupported_upload TERTIARY',
    ],
    [...EMAIL, 'ITEM_LOGIN_REQUIRED', 'Email your statements', 'plaidfailure_email TERTIARY'],
    [
      ...UPLOAD,
      'INVALID_CREDENTIALS',
      'Upload PDF statements',
      'invalidcredentials_upload TERTIARY',
    ],
    [...EMAIL, 'INVALID_CREDENTIALS', 'Email your statement', 'invalidcredentials_email TERTIARY'],
  ])('build %s offers %s for %s', async (version, target, errorCode, choice, report) => {
    // Has to come before fail, because the version is read while the page renders.
    jest.replaceProperty(device, 'appVersion', version);
    const { route, send } = await fail({ errorCode, prevScreen: 'LinkLater' });
    // Remembered before leaving, to compare with the header after the return.
    const title = screen.getByRole('header').props.children;
    // The page for invalid credentials offers its alternative as a link inside the card, the other
    // pages as a button.
    await press(choice, errorCode === 'INVALID_CREDENTIALS' ? 'link' : 'button');
    expect(clicks()).toEqual([report]);
    expect(route()).toMatchObject({ name: target, params: { prevScreen: NAME } });

    // This event carries no error, so the screen must still hold the earlier failure. The header
    // proves that for the error code, and the back key landing on LinkLater proves it for
    // prevScreen.
    await send('BACK_TO_PLAIDDROPOFFERRORSCREEN');
    expect(screen.getByRole('header', { name: title })).toBeTruthy();
    await pressBackKey();
    expect(route()?.name).toBe('LinkLater');
  });
});

test('the steps at the bank open over the screen, and every way of closing them leads back', async () => {
  const { route } = await fail({ errorCode: 'USER_SETUP_REQUIRED' });
  // In order: the button, the hardware key, a touch on the backdrop and the cross.
  const closings = [
    () => press('Got it'),
    pressBackKey,
    async () => fireEvent(screen.getByTestId('backdrop'), 'responderRelease'),
    () => press('Close'),
  ];
  // Each round opens the steps again, so every way of closing starts from an open card. The route
  // check at the end shows that the back key closed only the card and did not leave the screen.
  for (const close of closings) {
    await press('How to complete account setup?');
    expect(screen.getByText('Follow the below steps and try again')).toBeTruthy();
    await act(async () => void (await close()));
    expect(screen.queryByText('Follow the below steps and try again')).toBeNull();
    expect(route()?.name).toBe(NAME);
  }
});
