// The work is done: now comes the rest.
import * as kit from '../kit.mjs';
import { thing } from '../things.mjs';
import { DEEP, ellipse, path, print, shadow } from './brush.mjs';

/**
 * Each scene is a string of SVG in which things are tucked in by the order of painting. The
 * hammock's cloth comes after the receipt and the blanket after the phone, so each hides the lower
 * part of what it holds; the clock is drawn before the box and looks out from behind it, and the
 * ear pads lie over the ends of the headband. Moving a term up or down in such a sum changes what
 * is in front, even if its coordinates stay the same. `put` gives a finished group its place, size
 * and tilt, while the other pieces are written directly in the scene's coordinates.
 */
const { circle, line, put, rect, text, TONE } = kit;

/** A receipt in a hammock between the bars of a chart. */
export const hammock = () =>
  shadow(96, 118) +
  rect(-116, -40, 26, 136, 7, '#4A5956') +
  rect(90, -76, 26, 172, 7, TONE.green) +
  put(kit.receipt({ lines: [40, 30, 44, 34], w: 66 }), 0, -4, 1, 84) +
  line('M-90 -28L-76 -6M90 -28L76 -6', kit.PAPER, 4) +
  path('M-80 -10C-50 26 50 26 80 -10C76 76 -76 76 -80 -10Z', DEEP.green) +
  line('M-80 -10C-50 26 50 26 80 -10', TONE.green, 6) +
  line(
    'M-60 28C-36 44 36 44 60 28M-44 44C-22 54 22 54 44 44',
    TONE.green,
    3,
    'stroke-opacity="0.6"',
  );

/** A cup of coffee on the receipt it came with. */
export const coffee = () =>
  put(kit.receipt({ lines: [50, 36, 44, 40, 52, 38], w: 100 }), 62, 16, 1, 12) +
  ellipse(-16, 84, 88, 15, '#000000', 'fill-opacity="0.35"') +
  ellipse(-16, 76, 86, 15, kit.PRINT) +
  ellipse(-16, 73, 80, 12, kit.PAPER) +
  line('M36 4h12a20 20 0 0 1 0 40h-18', TONE.yellow, 11) +
  path('M-72 -14H40V22A50 50 0 0 1 -10 72H-22A50 50 0 0 1 -72 22Z', TONE.yellow) +
  ellipse(-16, -14, 56, 13, '#FFE1A0') +
  ellipse(-16, -12, 48, 9.5, '#6B4529') +
  line(
    'M-38 -42C-50 -56 -26 -66 -38 -82M-14 -42C-26 -58 -2 -70 -14 -90M10 -42C-2 -56 22 -66 10 -82',
    TONE.white,
    6,
    'stroke-opacity="0.5"',
  );

/** The phone sleeps, too. */
export const sleep = () =>
  path('M28 -104A100 100 0 1 0 100 44A82 82 0 0 1 28 -104Z', TONE.yellow) +
  put(
    kit.phone({
      w: 74,
      h: 128,
      screen:
        line('M-20 -14a8 8 0 0 0 14 0M6 -14a8 8 0 0 0 14 0', kit.TEXT, 4) +
        line('M-6 8a8 7 0 0 0 12 0', kit.TEXT, 4),
    }),
    12,
    26,
    1,
    -24,
  ) +
  path('M-28 54C0 36 34 20 62 14L92 78C62 104 6 108 -24 92Z', DEEP.violet) +
  line('M-27 56C0 38 34 22 61 16', TONE.violet, 8) +
  [
    ['z', 50, -26, 24],
    ['z', 70, -50, 32],
    ['z', 94, -78, 42],
  ]
    .map(([letter, x, y, size]) => text(letter, x, y, size, TONE.white, 'middle'))
    .join('') +
  put(kit.spark(9, 'white'), -104, -84) +
  put(kit.spark(6, 'white'), 108, -2);

/**
 * `x`, `y` is the middle of a ball of radius 35, and `tone` has to be a key of `TONE`. The
 * highlight is an open arc, so its fill is `none` and only the stroke shows; it starts 22 left of
 * the middle and 10 above it and stays inside the ball. `iceCream` calls this for the two lower
 * balls first and the upper one last, so that it rests in front of them. The lower balls reach
 * down to y 9, where the cone and its orange rim, painted later, cover them.
 */
const scoop = (x, y, tone) =>
  circle(x, y, 35, TONE[tone]) +
  path(
    `M${x - 22} ${y - 10}a24 24 0 0 1 18 -16`,
    'none',
    'stroke="#FFFFFF" stroke-opacity="0.6" stroke-width="6" stroke-linecap="round"',
  );

/** Ice cream in a cone that is a rolled receipt. */
export const iceCream = () =>
  scoop(-27, -26, 'green') +
  scoop(27, -26, 'yellow') +
  scoop(0, -66, 'violet') +
  path('M-66 -2H66L6 112Q0 120 -6 112Z', kit.PAPER) +
  path('M20 -2H66L6 112Q2 118 -2 116Z', '#D3DEDB') +
  print(-42, 14, [50, 42]) +
  print(-28, 40, [34, 24]) +
  print(-14, 66, [16]) +
  rect(-72, -10, 144, 15, 7.5, TONE.orange);

/** Headphones for the app's own icon. */
export const music = () =>
  shadow(88, 84) +
  line('M-76 18V-4a76 76 0 0 1 152 0V18', kit.PAPER, 14) +
  put(kit.tile(104), 0, 22) +
  rect(-94, 2, 34, 70, 15, TONE.violet) +
  rect(60, 2, 34, 70, 15, TONE.violet) +
  rect(-66, -2, 13, 78, 6.5, DEEP.violet) +
  rect(53, -2, 13, 78, 6.5, DEEP.violet) +
  put(kit.icon('music', 40, TONE.yellow), -100, -62, 1, -12) +
  put(kit.icon('music-2', 32, TONE.green), 104, -70, 1, 12);

/** Time, as a present. */
export const gift = () =>
  shadow(92, 88) +
  put(thing('clock', 'violet'), 0, -34, 1.02) +
  rect(-72, 4, 144, 88, 10, TONE.violet) +
  rect(-72, 4, 144, 14, 0, DEEP.violet, 'fill-opacity="0.55"') +
  rect(-13, 4, 26, 88, 0, TONE.yellow) +
  rect(-80, -8, 160, 22, 6, TONE.violet) +
  rect(-13, -8, 26, 22, 0, TONE.yellow) +
  path(
    'M0 46C-40 18 -56 44 -44 56C-34 66 -10 58 0 46C10 58 34 66 44 56C56 44 40 18 0 46Z',
    TONE.yellow,
  ) +
  circle(0, 47, 9, DEEP.yellow);
