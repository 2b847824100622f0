// Everything has its place.
import * as kit from '../kit.mjs';
import { thing } from '../things.mjs';
import { DEEP, ellipse, path, print, shadow, tick } from './brush.mjs';

/**
 * Each exported function returns one string of SVG markup, drawn around 0, 0 in the 240 x 240
 * square that `onGround` enlarges. Later pieces cover earlier ones, so the order of the terms
 * matters: the pot hides the foot of the stem, and the lamp's light lies behind the desk. The
 * export names are the keys by which `reward` finds a scene, and it calls them without arguments;
 * a name used again in a module spread later in index.mjs would replace the one here.
 */
const { circle, line, put, rect, text, TONE } = kit;

/**
 * The outline starts at the leaf's base, so `x`, `y` is the point where it meets the stem. Without
 * much turn the tip points up to the right; a turn near -90 sends it to the left. The vein keeps
 * its dark green whatever `fill` is.
 */
const leaf = (x, y, turn, zoom = 1, fill = TONE.green) =>
  put(
    path('M0 0C-6 -26 10 -48 40 -50C44 -22 28 -2 0 0Z', fill) +
      line('M4 -5L26 -34', DEEP.green, 2.5),
    x,
    y,
    zoom,
    turn,
  );

/** Savings grow, too. */
export const plant = () =>
  shadow(104, 66) +
  line('M0 46C-4 10 4 -20 0 -62', DEEP.green, 7) +
  leaf(0, 34, 14, 1.1) +
  leaf(0, 20, -92, 1.1, '#35B59F') +
  leaf(0, -6, 8, 0.95, '#35B59F') +
  leaf(0, -20, -86, 0.95) +
  put(thing('coin'), 0, -77, 0.54) +
  path('M-48 50H48L38 98a8 8 0 0 1 -8 6H-30a8 8 0 0 1 -8 -6Z', TONE.orange) +
  rect(-56, 38, 112, 20, 7, '#FF8E70');

/**
 * The outline starts at the lower left corner, is 78 wide and high, and has a tab on its left and
 * one on its lower edge. `puzzle` uses it for the hole, the shadow and the loose piece, so the
 * three match; its upper right corner falls on that of the sheet, at 78, -78.
 */
const PIECE =
  'M0 0V-26a4 4 0 0 0 -6 -4a12 12 0 1 1 0 -18a4 4 0 0 0 6 -4V-78H70a8 8 0 0 1 8 8V0H52a4 4 0 0 0 -4 6a12 12 0 1 1 -18 0a4 4 0 0 0 -4 -6Z';

/** The last piece. */
export const puzzle = () =>
  rect(-78, -66, 156, 156, 10, '#000000', 'fill-opacity="0.28"') +
  rect(-80, -78, 158, 156, 10, kit.PAPER) +
  print(-62, -58, [46, 34], 14) +
  print(-62, 20, [46, 52, 40], 16) +
  print(16, 36, [44, 30], 16) +
  line(
    'M-80 0H-54a4 4 0 0 0 4 -6a12 12 0 1 1 18 0a4 4 0 0 0 4 6H0V26a4 4 0 0 1 6 4a12 12 0 1 0 0 18a4 4 0 0 1 -6 4V78',
    kit.PRINT,
    3,
  ) +
  path(PIECE, '#24302D') +
  put(path(PIECE, '#000000', 'fill-opacity="0.3"'), 16, -10, 1, 9) +
  put(path(PIECE, TONE.violet) + tick(40, -38, 34, kit.DARK), 20, -22, 1, 9);

/** Lights out over an empty desk. */
export const desk = () =>
  path('M-2 -60L50 -34L92 84H-64Z', TONE.yellow, 'fill-opacity="0.2"') +
  line('M-78 78L-92 -14L-16 -70', kit.PRINT, 8) +
  circle(-92, -14, 8, TONE.yellow) +
  put(
    path('M-30 22A30 34 0 0 1 30 22Z', TONE.yellow) + ellipse(0, 22, 30, 6, '#FFF1CF'),
    8,
    -66,
    1.15,
    27,
  ) +
  path('M-104 84a26 12 0 0 1 52 0Z', kit.PRINT) +
  [0, 1, 2]
    .map((i) => rect(-18 + i * 2, 72 - i * 10, 84 - i * 3, 9, 3, i % 2 ? '#CCD8D5' : kit.PAPER))
    .join('') +
  circle(26, 28, 21, TONE.green) +
  tick(26, 28, 23) +
  rect(-122, 84, 244, 13, 6, '#4A5956') +
  rect(-100, 97, 12, 24, 3, '#33403D') +
  rect(88, 97, 12, 24, 3, '#33403D');

/** The sign at the door. */
export const sign = () =>
  line('M-64 -34L0 -92L64 -34', kit.PRINT, 5) +
  circle(0, -94, 8, TONE.yellow) +
  put(
    rect(-104, -32, 208, 124, 16, '#000000', 'fill-opacity="0.28"') +
      rect(-104, -40, 208, 124, 16, kit.PAPER) +
      rect(-95, -31, 190, 106, 10, 'none', `stroke="${DEEP.green}" stroke-width="3"`) +
      text('ALL', 0, 10, 34, kit.INK, 'middle') +
      text('DONE', 0, 56, 48, DEEP.green, 'middle'),
    0,
    0,
    1,
    -3,
  );
