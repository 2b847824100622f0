/*
 * Checks for how long taps are kept away after presses and after sheets open or close. Fake timers
 * move the clock, and the mocked shield only records the end time it is given, which rest() turns
 * into the time left. The module under test keeps its last press between tests, so each test that
 * needs a quiet start first lets 5000 ms pass.
 */
import { steadyNow } from '@/constants/helpers/timing';
import type { Hold } from '@/platform/pressShield';
import { addLayer } from './layers';
import { forgetPress, isMeantForOlder, isTapHeld, notePress, shieldNewcomer } from './newcomers';

let until = 0;
jest.mock('@/platform/pressShield', () => ({
  raiseShield: (hold: Hold) => {
    until = hold.until;
  },
}));

const layer = { isModal: false, cover: () => {} };
/**
 * The first layer counts as the ground and raises no shield. With it in place, each addLayer in
 * the tests acts as a sheet that opens.
 */
const ground = addLayer(layer);
beforeAll(() => jest.useFakeTimers());
afterAll(() => {
  ground();
  jest.useRealTimers();
});

/** For how much longer taps are kept away. */
const rest = () => Math.max(0, until - steadyNow());
const pass = (ms: number) => jest.advanceTimersByTime(ms);
const tapAt = (x: number, y: number) => ({ at: steadyNow(), x, y });
const press = () => notePress(tapAt(195, 800));

// Without a recent press there is nothing to keep away. After one, the shield counts from the
// press and not from the newcomer: 500 - 120 leaves 380.
test('what follows a press gets no tap until half a second after it', () => {
  pass(5000);
  shieldNewcomer();
  expect(rest()).toBe(0);
  press();
  pass(120);
  shieldNewcomer();
  expect(rest()).toBe(380);
  pass(380);
  expect(rest()).toBe(0);
});

// No press came shortly before the first sheet, so it gets the full 500 from its opening. Closing
// drops that and leaves 250 from the press, of which 10 have passed: 240. The second sheet follows
// a press by 100 ms, so only 400 remain.
test('a sheet that opens by itself gets none at first, and what lies under it counts soon again', () => {
  pass(5000);
  const close = addLayer(layer);
  expect(rest()).toBe(500);
  pass(2000);
  press();
  pass(10);
  close();
  expect(rest()).toBe(240);

  pass(2000);
  press();
  pass(100);
  const closeAsked = addLayer(layer);
  expect(rest()).toBe(400);
  pass(2000);
  // Its owner takes it away.
  closeAsked();
  expect(rest()).toBe(0);
});

// If the times followed the wall clock, the old end would now lie almost a day ahead and the rest
// would be 86,340,500 instead of 500.
test('whoever sets the clock back can go on at once', () => {
  press();
  shieldNewcomer();
  pass(60_000);
  jest.setSystemTime(Date.now() - 86_400_000);
  press();
  shieldNewcomer();
  expect(rest()).toBe(500);
});

// Two limits run from the press at (195, 800): 250 ms for any place, and 500 ms within a radius of
// 32. The tap at (190, 815) is about 16 away and so waits for the longer one. Both ends are
// exclusive, hence 249 and then 1.
test('where a sheet was closed, what lies below gets no second tap; elsewhere it does', () => {
  pass(5000);
  const close = addLayer(layer);
  pass(2000);
  press();
  close();
  pass(249);
  expect(isTapHeld(tapAt(20, 20))).toBe(true);
  pass(1);
  expect(isTapHeld(tapAt(20, 20))).toBe(false);
  expect(isTapHeld(tapAt(190, 815))).toBe(true);
  pass(250);
  expect(isTapHeld(tapAt(190, 815))).toBe(false);
});

test('a press on what stays under the finger keeps no tap away', () => {
  pass(5000);
  press();
  forgetPress();
  shieldNewcomer();
  expect(isTapHeld(tapAt(195, 800))).toBe(false);
});

// The page comes 100 ms after the first press, so that press is older than the page and marks the
// following ones in the same place as meant for what stood there before. What came at old was
// there before all of them, and gets its taps.
test('what a press has brought under the finger is not pressed by the rest of the tapping', () => {
  pass(5000);
  const old = steadyNow();
  pass(5000);
  press();
  expect(isMeantForOlder(old)).toBe(false);
  pass(100);
  const page = steadyNow();
  for (const _tap of [1, 2]) {
    pass(150);
    press();
    expect(isMeantForOlder(page)).toBe(true);
    expect(isMeantForOlder(old)).toBe(false);
  }
  // 300 away from the earlier presses, so it is no part of the same tapping.
  notePress(tapAt(195, 500));
  expect(isMeantForOlder(page)).toBe(false);

  press();
  pass(1000);
  // By the keyboard, of which no tap tells.
  expect(isMeantForOlder(page)).toBe(false);
});
