import { steadyNow } from '@/constants/helpers/timing';
import { addLayer } from './layers';
import { notePress, shieldNewcomer } from './newcomers';

let until = 0;
jest.mock('@/platform/pressShield', () => ({
  raiseShield: (time: number) => {
    until = time;
  },
}));

const layer = { isModal: false, cover: () => {} };
const ground = addLayer(layer);
afterAll(ground);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** For how much longer taps are kept away. */
const rest = () => Math.max(0, until - steadyNow());
const pass = (ms: number) => jest.advanceTimersByTime(ms);

test('what follows a press gets no tap until half a second after it', () => {
  pass(5000);
  shieldNewcomer();
  expect(rest()).toBe(0);
  notePress();
  pass(120);
  shieldNewcomer();
  expect(rest()).toBe(380);
  pass(380);
  expect(rest()).toBe(0);
});

test('a sheet that opens by itself gets none at first, and what lies under it counts soon again', () => {
  pass(5000);
  const close = addLayer(layer);
  expect(rest()).toBe(500);
  pass(2000);
  notePress();
  pass(10);
  close();
  expect(rest()).toBe(240);

  pass(2000);
  notePress();
  pass(100);
  const closeAsked = addLayer(layer);
  expect(rest()).toBe(400);
  pass(2000);
  // Its owner takes it away.
  closeAsked();
  expect(rest()).toBe(0);
});

test('whoever sets the clock back can go on at once', () => {
  notePress();
  shieldNewcomer();
  pass(60_000);
  jest.setSystemTime(Date.now() - 86_400_000);
  notePress();
  shieldNewcomer();
  expect(rest()).toBe(500);
});
