// Scenes of pictures.txt: "[BEHIND > ]THING[ + SIGN]" on the radar.
import * as kit from './kit.mjs';
import { thing } from './things.mjs';

const CANVAS = 240;

/** Something drawn around its middle, as a layer over the whole picture. */
const layer = (role, body, { w, h, s }, dx = 0, dy = 0, scale = 1) => ({
  role,
  body: `<g transform="translate(${CANVAS / 2} ${CANVAS / 2})">${body}</g>`,
  canvas: CANVAS,
  size: s * scale,
  x: w / 2 + (dx * s) / CANVAS,
  y: h / 2 + (dy * s) / CANVAS,
});

/** From back to front, so that animations can move each part by itself. */
export function sceneParts(source, tone, w, h) {
  const [, behind, front, sign] = source.match(/^(?:(\S+) > )?(\S+)(?: \+ (\S+))?$/);
  const frame = { w, h, s: Math.min(w, h) };
  return [
    layer('ground', kit.radar(tone), frame),
    behind && layer('behind', kit.put(thing(behind, tone), 0, 0, 1, -10), frame, -34, -28, 0.84),
    layer('front', thing(front, tone), frame, behind ? 16 : 0, behind ? 20 : 0, behind ? 0.84 : 1),
    sign && layer('badge', kit.badge(sign, tone, 27), frame, 62, 54),
  ].filter(Boolean);
}
