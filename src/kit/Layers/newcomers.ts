import { useEffect } from 'react';
import { steadyNow } from '@/constants/helpers/timing';
import { type Hold, raiseShield, type Tap } from '@/platform/pressShield';
import { PRESS_LOCK_MS } from '../Buttons/pressLock';

const GOING_DOWN_MS = 250;
/** How far apart the two taps of an impatient thumb may lie. */
const SAME_PLACE = 32;

const NEVER: Tap = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let pressed = NEVER;
/** The presses shortly before that one. */
let before: Tap[] = [];
/** Until when the last press keeps taps away, and until when a sheet that came by itself does. */
let afterPress = 0;
let afterOpening = 0;
/** Where something was pressed away, and until when nothing there gets a tap. */
let spot: Hold['spot'] = { until: 0, x: 0, y: 0, radius: SAME_PLACE };

const getHold = (): Hold => ({ until: Math.max(afterPress, afterOpening), spot });

type Place = Pick<Tap, 'x' | 'y'>;

const isSamePlace = (a: Place, b: Place) => Math.hypot(a.x - b.x, a.y - b.y) < SAME_PLACE;

/** A busy page hears of it late, and shows later still what it brings. */
export const notePress = (tap: Tap) => {
  before = [...before, pressed].filter(({ at }) => tap.at - at < PRESS_LOCK_MS);
  pressed = { ...tap, at: steadyNow() };
};

/**
 * Whether what came then is pressed by the second tap of a double tap that has brought it, as when
 * another page takes its turn in the same screen.
 */
export const isMeantForOlder = (cameAt: number) =>
  steadyNow() - pressed.at < PRESS_LOCK_MS &&
  before.some((tap) => tap.at < cameAt && isSamePlace(tap, pressed));

/** For a press on what stays under the finger, such as a tab: the next tap finds nothing new there. */
export const forgetPress = () => {
  pressed = NEVER;
  before = [];
};

export const isTapHeld = ({ at, x, y }: Tap) => {
  const { until } = getHold();
  return at < until || (at < spot.until && isSamePlace(spot, { x, y }));
};

const holdAfterPress = (duration: number) => {
  afterPress = Math.max(afterPress, pressed.at + duration);
  raiseShield(getHold());
};

/**
 * Something else has come under the finger, such as the next screen, whose button stands where the
 * last one stood: it gets no tap that still belongs to the press that brought it.
 */
export const shieldNewcomer = () => holdAfterPress(PRESS_LOCK_MS);

/** The same for what takes turns in one place: the steps of a screen, or a page that comes and goes. */
export const useShieldedTurns = (current?: unknown) => {
  useEffect(() => {
    shieldNewcomer();
    return shieldNewcomer;
  }, [current]);
};

/** For a press that takes a thing out of a row: the next one moves under the finger. */
export const withShield =
  <Args extends unknown[]>(remove: (...args: Args) => unknown) =>
  (...args: Args) => {
    shieldNewcomer();
    return remove(...args);
  };

/** Nor does a sheet, and one that opens by itself none that was meant for what it covers. */
export const shieldSheet = () => {
  const isAsked = steadyNow() - pressed.at < PRESS_LOCK_MS;
  if (!isAsked) afterOpening = steadyNow() + PRESS_LOCK_MS;
  shieldNewcomer();
};

/**
 * For a bar or a card that goes: only where it was pressed, what lay under it gets no tap of that
 * press.
 */
export const shieldPlace = () => {
  spot = { ...spot, until: pressed.at + PRESS_LOCK_MS, x: pressed.x, y: pressed.y };
  raiseShield(getHold());
};

/** The same for a sheet; the rest of what lies under it counts again once that has gone down. */
export const unshieldBelow = () => {
  afterOpening = 0;
  shieldPlace();
  holdAfterPress(GOING_DOWN_MS);
};
