import { useEffect } from 'react';
import { steadyNow } from '@/constants/helpers/timing';
import { raiseShield } from '@/platform/pressShield';
import { PRESS_LOCK_MS } from '../Buttons/useClick';

const GOING_DOWN_MS = 250;

let pressedAt = Number.NEGATIVE_INFINITY;
/** Until when the last press keeps taps away, and until when a sheet that came by itself does. */
let afterPress = 0;
let afterOpening = 0;

const update = () => raiseShield(Math.max(afterPress, afterOpening));

export const notePress = () => {
  pressedAt = steadyNow();
};

const holdAfterPress = (duration: number) => {
  afterPress = Math.max(afterPress, pressedAt + duration);
  update();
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
  const isAsked = steadyNow() - pressedAt < PRESS_LOCK_MS;
  if (!isAsked) afterOpening = steadyNow() + PRESS_LOCK_MS;
  shieldNewcomer();
};

/** What lies under a sheet counts again once that has gone down. */
export const unshieldBelow = () => {
  afterOpening = 0;
  holdAfterPress(GOING_DOWN_MS);
};
