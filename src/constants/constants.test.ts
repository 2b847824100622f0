/*
 * Checks the constants that are computed or that other code depends on: years, lookup tables,
 * route names, shortened file names and build settings. Plain tables are imported once at the top.
 * Modules that read the clock or the environment while loading go through `loadAt`, which loads
 * them afresh under a faked time. The faked clock outlives that call on purpose and is put back
 * after each test.
 */
import { banks, CATEGORY_LINE_ICON } from './categories';
import {
  BREAKDOWN_CLASSIFICATION_STATUS,
  CLASSIFICATION_STATUS_TO_STRING,
  SWIPE_ACTIONS,
} from './classification';
import { getDocType, getTrucatedFilename } from './cpa';
import { APP_FLOWS, APP_ROUTE_NAMES } from './routeNames';
import {
  getMachineStateFromQuestionId,
  getQuestionIdFromMachineState,
  onboardingQuestionIdToTaxProfileQuestionIdMap,
} from './taxProfileVocabulary';
import { TOAST_INFO } from './toasts';

/**
 * Loads a module as though the app had been started at the given moment. The clock has to be set
 * before the load, because the module reads it at top level. The isolated registry makes that code
 * run again; a cached module would keep the values of an earlier load.
 */
const loadAt = <T>(now: string, load: () => T): T => {
  jest.useFakeTimers({ now: new Date(now) });
  // `isolateModules` hands back nothing, so the result leaves the callback through this variable.
  // The callback runs at once, but the compiler cannot know that, hence the cast on return.
  let loaded: T | undefined;
  jest.isolateModules(() => {
    loaded = load();
  });
  return loaded as T;
};

// Runs after a failed test too, so a faked date cannot leak into the next one.
afterEach(() => jest.useRealTimers());

describe('years', () => {
  // Without an offset the text means local time.
  it.each([
    ['2025-12-31T23:30:00', [2024, 2025]],
    ['2026-01-01T00:00:00', [2025, 2026]],
  ])('at %s the app knows %j and starts on the first', (now, years) => {
    // A `require` inside the callback, since an import would be carried out before the clock is
    // set. The `typeof import` is erased on compiling and supplies just the types.
    const loaded = loadAt(now, () => require('./years') as typeof import('./years'));
    expect(loaded.SUPPORTED_YEARS).toEqual(years);
    // The default is the earlier of the two years: 2024 in the last half hour of 2025, and 2025
    // from midnight on.
    expect(loaded.APP_DEFAULT_YEAR).toBe(years[0]);
    expect(loaded.medicalDeductedPercentage[years[1]]).toBe(7.5);
    expect(loaded.createAppYearMap((year) => [year])).toEqual({
      [years[0]]: [years[0]],
      [years[1]]: [years[1]],
    });
  });

  it('bounds the tax seasons in US Eastern time', () => {
    const { DEADLINE_STRINGS } = loadAt(
      '2025-06-01T12:00:00',
      () => require('./years') as typeof import('./years'),
    );
    // The deadlines are functions, called here while the clock is still faked.
    const instants = Object.entries(DEADLINE_STRINGS).map(([name, at]) => [
      name,
      at().toISOString(),
    ]);
    // Midnight in the east is 05:00 UTC in winter and 04:00 in summer, so the end of April 15
    // appears as 03:59:59 on April 16. Each season starts one second after the previous one ends.
    // `deadline1EndActual` lies three days past `deadline1End` and so reaches into the second
    // season.
    expect(Object.fromEntries(instants)).toEqual({
      deadline1Start: '2025-01-01T05:00:00.000Z',
      deadline1End: '2025-04-16T03:59:59.000Z',
      deadline1EndActual: '2025-04-19T03:59:59.000Z',
      deadline2Start: '2025-04-16T04:00:00.000Z',
      deadline2End: '2025-10-16T03:59:59.000Z',
      deadline3Start: '2025-10-16T04:00:00.000Z',
      deadline3End: '2026-01-01T04:59:59.000Z',
    });
  });
});

describe('lookups', () => {
  it('reads the summary keys in both directions', () => {
    expect(BREAKDOWN_CLASSIFICATION_STATUS.POSSIBLE).toBe('NORMAL_PS_READY');
    expect(BREAKDOWN_CLASSIFICATION_STATUS.DEDUCTION_READY).toBe('DE_READY');
    expect(BREAKDOWN_CLASSIFICATION_STATUS.DE_READY).toBe('DEDUCTION_READY');
    // Ten names and ten keys. A smaller number means that two entries have collided.
    expect(Object.keys(BREAKDOWN_CLASSIFICATION_STATUS)).toHaveLength(20);
  });

  it('finds nothing under names that every object inherits', () => {
    // On a plain object these names would find inherited members instead of nothing. The functions
    // built on the tables must then reach their fallbacks, '' and 22.
    for (const name of ['constructor', 'toString', '__proto__']) {
      expect(CLASSIFICATION_STATUS_TO_STRING[name]).toBeUndefined();
      expect(getDocType(name)).toBe('');
      expect(getQuestionIdFromMachineState(name)).toBe(22);
    }
  });

  it('names the year in what accountants ask for', () => {
    expect(getDocType('W2_FORM', 2025)).toBe('All your W2s from 2025');
    // The state return is that of the year before the tax year, so 2025 asks for 2024.
    expect(getDocType('STATE_TAX_RETURN', 2025)).toBe('Your 2024 state tax return');
  });

  it('finds the pictures of categories and banks, and none for the others', () => {
    expect(CATEGORY_LINE_ICON['Food delivery']).toBeTruthy();
    // Several categories may share one picture; this compares identity, not just looks.
    expect(CATEGORY_LINE_ICON['Food delivery']).toBe(CATEGORY_LINE_ICON.Restaurant);
    expect(CATEGORY_LINE_ICON.Travel).toBeUndefined();
    expect(Object.values(CATEGORY_LINE_ICON).filter(Boolean)).toHaveLength(28);
    expect(Object.values(banks).filter((bank) => bank?.image)).toHaveLength(18);
    expect(banks.constructor).toBeUndefined();
  });

  it('has a toast for every action that the user sees confirmed', () => {
    // Lower-cased because that is how the toasts are keyed. An action added without a toast shows
    // up in this list.
    const silent = Object.values(SWIPE_ACTIONS).filter(
      (action) => !TOAST_INFO[action.toLowerCase()],
    );
    expect(silent).toEqual(['Unsure', 'editPercentage', 'split']);
  });

  it('translates between question ids and machine states', () => {
    expect(getMachineStateFromQuestionId(10)).toBe('STATE_SELECTION');
    expect(getQuestionIdFromMachineState('STATE_SELECTION')).toBe(10);
    expect(getMachineStateFromQuestionId(1)).toBe('WFH');
    expect(getQuestionIdFromMachineState('EARNING_STATES')).toBe(22);
    expect(onboardingQuestionIdToTaxProfileQuestionIdMap[15]).toBe(5);
    expect(onboardingQuestionIdToTaxProfileQuestionIdMap[10]).toBeUndefined();
  });
});

it('keeps every route name', () => {
  // An entry is either a route name or a group of them; both are brought into one flat list.
  const names = Object.values(APP_ROUTE_NAMES).flatMap((entry) =>
    typeof entry === 'string' ? [entry] : Object.values<string>(entry),
  );
  expect(names).toHaveLength(262);
  // Three names fewer than above, as some routes are listed more than once. A new, unique route
  // raises both numbers by one.
  expect(new Set(names).size).toBe(259);
  expect(APP_ROUTE_NAMES.LinkLater.UnLinkedScreen).toBe(APP_FLOWS.LinkLater);
});

// The dots count towards the limit: 32 letters and three dots make 35. A name of exactly 35 stays
// whole.
it.each([
  ['a'.repeat(40), `${'a'.repeat(32)}...`],
  ['a'.repeat(35), 'a'.repeat(35)],
  ['', ''],
  [undefined, ''],
])('shortens the file name %s', (name, shown) => {
  expect(getTrucatedFilename(name, 35)).toBe(shown);
});

describe('build settings', () => {
  const saved = process.env;
  beforeEach(() => {
    // A copy, so that the changes made in a test leave the saved settings untouched.
    process.env = { ...saved };
  });
  afterEach(() => {
    process.env = saved;
  });
  // Settings are read while the module loads, so each test changes them first and then calls this
  // again. The date has no bearing on the result.
  const load = () =>
    loadAt('2025-06-01', () => require('./buildConfig') as typeof import('./buildConfig'));

  it('splits the products, and has none when they are not set', () => {
    delete process.env.EXPO_PUBLIC_PLAIDLINK_PRODUCTS;
    expect(load().PlaidLinkConfig.products).toEqual([]);
    process.env.EXPO_PUBLIC_PLAIDLINK_PRODUCTS = 'transactions,auth';
    expect(load().PlaidLinkConfig.products).toEqual(['transactions', 'auth']);
  });

  it('takes a setting that is defined but empty as it is', () => {
    delete process.env.EXPO_PUBLIC_WEBSITE_BASEURL;
    expect(load().VelmorWebConfig.baseUrl).toBe('http://localhost:4180/website');
    // Empty is not the same as missing: a fallback for every falsy value would bring back the
    // local address and fail here.
    process.env.EXPO_PUBLIC_WEBSITE_BASEURL = '';
    expect(load().VelmorWebConfig.baseUrl).toBe('');
  });
});
