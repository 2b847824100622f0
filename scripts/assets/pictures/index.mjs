// Pictures by the name that pictures.txt uses, as a still or as layers of an animation.
import { valueAt } from '../lottie.mjs';
import * as expenses from './expenses.mjs';
import * as journey from './journey.mjs';
import * as medical from './medical.mjs';
import * as onboarding from './onboarding.mjs';
import * as questions from './questions.mjs';
import * as states from './states.mjs';

/**
 * Every export of these modules counts as a picture, so helpers must not be exported from them. If
 * two share a name, the later module wins.
 */
const pictures = { ...expenses, ...journey, ...medical, ...onboarding, ...questions, ...states };
const CANVAS = 240;
const STILL = { frames: 90, at: 60 };

/**
 * Own names only, so that inherited ones such as `toString` do not pass for pictures.
 */
export const hasPicture = (name) => Object.hasOwn(pictures, name);

/**
 * -12 becomes `[[0, -12]]`; keys and undefined pass through. `steps` relies on this, as it maps
 * over the keys.
 */
const keyed = (value) => (typeof value === 'number' ? [[0, value]] : value);
const short = (n) => Number(n.toFixed(2));

function partsOf(name, frames) {
  if (!hasPicture(name)) throw new Error(`there is no picture "${name}"`);
  return pictures[name]({ frames }).map((part) => ({
    ...part,
    turn: keyed(part.turn),
    scale: keyed(part.scale),
  }));
}

/** A picture shows everything two thirds through its movement. */
export function still(name, w, h) {
  const { frames, at } = STILL;
  // The shorter side becomes 240: for 480 by 320 the zoom is 0.75 and the canvas 360 by 240.
  const zoom = CANVAS / Math.min(w, h);
  const canvas = [short(w * zoom), short(h * zoom)];
  const parts = partsOf(name, frames).map((part) => {
    const [dx, dy] = valueAt(part.move, at, [0, 0]);
    const [turn] = valueAt(part.turn, at, [0]);
    const [scale] = valueAt(part.scale, at, [1]);
    const [fade] = valueAt(part.fade, at, [1]);
    // Turn and scale come after the shift, so they work around the part's own middle.
    const place = [
      `translate(${short(canvas[0] / 2 + part.x + dx)} ${short(canvas[1] / 2 + part.y + dy)})`,
      turn && `rotate(${short(turn)})`,
      scale !== 1 && `scale(${short(scale)})`,
    ];
    const opacity = fade === 1 ? '' : ` opacity="${short(fade)}"`;
    return `<g transform="${place.filter(Boolean).join(' ')}"${opacity}>${part.body}</g>`;
  });
  return { canvas, body: parts.join('') };
}

/** The same for lottie.mjs. */
export function layers(name, { w, h, s, frames }) {
  // Places and moves are scaled here, while the body stays in canvas points: at a size of 120, a
  // move of -62 becomes -31.
  const zoom = s / CANVAS;
  return partsOf(name, frames).map((part) => ({
    ...part,
    body: `<g transform="translate(${CANVAS / 2} ${CANVAS / 2})">${part.body}</g>`,
    canvas: CANVAS,
    size: s,
    x: w / 2 + part.x * zoom,
    y: h / 2 + part.y * zoom,
    move: part.move?.map(([t, dx, dy]) => [t, dx * zoom, dy * zoom]),
  }));
}
