// Something has been achieved.
import * as kit from '../kit.mjs';
import { thing } from '../things.mjs';
import { DEEP, ellipse, path, shadow, tick } from './brush.mjs';

/**
 * Draws the scenes as strings of SVG, painted from back to front, with shared shapes taken from
 * the kit and the brush. Pieces that have to fit each other get their coordinates from one formula
 * or repeat the same curve, so a change to one often needs the same change in its partner. Helpers
 * that take an `x` write it into the path data.
 */
const { circle, line, put, rect, TONE } = kit;

/**
 * The handles come before the cup, which hides their ends. The shade repeats the right edge of the
 * cup's outline and has to change with it.
 */
export const trophy = () =>
  shadow(100, 70) +
  line('M-52 -68H-84C-88 -28 -70 -4 -38 0M52 -68H84C88 -28 70 -4 38 0', TONE.yellow, 12) +
  path('M-58 -86H58C58 -18 40 20 12 26V52H-12V26C-40 20 -58 -18 -58 -86Z', TONE.yellow) +
  path(
    'M20 -86H58C58 -18 40 20 12 26V52H2C30 0 28 -40 20 -86Z',
    DEEP.yellow,
    'fill-opacity="0.4"',
  ) +
  rect(-64, -94, 128, 16, 8, '#FFE1A0') +
  circle(0, -34, 25, kit.DARK) +
  tick(0, -34, 27, TONE.yellow) +
  rect(-32, 48, 64, 14, 5, DEEP.yellow) +
  rect(-52, 60, 104, 40, 8, kit.CARD, `stroke="${kit.EDGE}" stroke-width="1.5"`) +
  rect(-28, 73, 56, 6, 3, kit.TEXT) +
  rect(-18, 85, 36, 6, 3, kit.FAINT);

/** The flag with the app's sign stands on the top. */
export const summit = () =>
  path('M-126 96L-52 -8L14 96Z', '#33403D') +
  path('M-52 -8L-74 23L-60 18L-50 30L-40 18L-32 24Z', kit.PRINT) +
  path('M-70 96L30 -46L128 96Z', '#4A5956') +
  path('M30 -46L128 96H58Z', '#3A4744') +
  path('M30 -46L-2 0L14 -6L28 12L44 -4L62 0Z', kit.PAPER) +
  line('M2 92C52 78 -8 62 28 46C48 36 20 28 30 18', TONE.green, 4, 'stroke-dasharray="0.1 10"') +
  line('M30 -46V-116', kit.PAPER, 5) +
  path('M32 -116C52 -128 66 -106 90 -116V-74C66 -64 52 -86 32 -74Z', TONE.green) +
  put(kit.spark(13, 'dark'), 60, -95) +
  rect(-126, 94, 254, 6, 3, '#33403D');

/**
 * The rocket is drawn upright and tilted as a whole by `put`. Flame and fins come before the body,
 * which covers their inner ends. The puffs of smoke stay outside that group, so their places are
 * those of the scene, neither tilted nor scaled.
 */
export const rocket = () =>
  put(
    path('M-20 66C-30 96 -12 104 0 128C12 104 30 96 20 66Z', TONE.yellow) +
      path('M-10 66C-14 84 -6 92 0 106C6 92 14 84 10 66Z', kit.PAPER) +
      path('M-34 14L-66 52V84L-30 62ZM34 14L66 52V84L30 62Z', TONE.orange) +
      path('M0 -112C40 -76 48 -10 30 66H-30C-48 -10 -40 -76 0 -112Z', kit.PAPER) +
      path('M0 -112C40 -76 48 -10 30 66H6C26 0 26 -70 0 -112Z', '#D3DEDB') +
      path('M0 -112C16 -98 27 -80 33 -60H-33C-27 -80 -16 -98 0 -112Z', TONE.orange) +
      circle(0, -24, 23, DEEP.orange) +
      circle(0, -24, 17, kit.DARK) +
      tick(0, -24, 18, TONE.yellow) +
      rect(-20, 14, 40, 5, 2.5, kit.PRINT) +
      rect(-20, 26, 28, 5, 2.5, kit.PRINT) +
      rect(-20, 38, 36, 5, 2.5, kit.PRINT),
    12,
    -12,
    0.94,
    38,
  ) +
  [
    [-98, 84, 17],
    [-72, 102, 22],
    [-108, 58, 10],
    [-40, 108, 13],
  ]
    .map(([x, y, r]) => circle(x, y, r, TONE.white, 'fill-opacity="0.22"'))
    .join('');

/**
 * The lower edge runs from right to left: five drips and the four gaps between them, each 20 wide,
 * fill the 180 from 90 to -90. A value is where a drip's straight side ends, and its round tip
 * hangs 10 lower, so 22 reaches 32.
 */
const ICING = `M-90 4L44 -44Q88 -36 90 4${[22, 34, 18, 30, 20]
  .map((end, i) => `${i ? 'V12a10 10 0 0 0 -20 0' : ''}V${end}a10 10 0 0 1 -20 0`)
  .join('')}Z`;

/** The cherry on this cake is a coin. */
export const cake = () =>
  ellipse(0, 92, 118, 15, kit.PRINT) +
  ellipse(0, 89, 110, 12, kit.PAPER) +
  path('M-88 4H88V82a6 6 0 0 1 -6 6H-82a6 6 0 0 1 -6 -6Z', '#E9A27A') +
  rect(-88, 36, 176, 12, 0, kit.PAPER) +
  rect(-88, 62, 176, 12, 0, kit.PAPER) +
  path(ICING, TONE.orange) +
  put(thing('coin'), 34, -54, 0.54);

/**
 * `x` is the middle of the lens. At -32 and 32 the upper edges run from -59 to -5 and from 5 to
 * 59, and the dark bar joins them.
 */
const lens = (x) =>
  path(
    `M${x - 27} -16H${x + 27}C${x + 30} 16 ${x + 12} 26 ${x} 26C${x - 12} 26 ${x - 30} 16 ${x - 27} -16Z`,
    kit.DARK,
  );
const shine = (x) => line(`M${x - 14} 4L${x - 2} -8M${x - 6} 12L${x + 12} -6`, TONE.yellow, 4);

/** A receipt that knows how good it looks. */
export const sunglasses = () =>
  put(
    kit.receipt({ lines: [70, 0, 0, 0, 0, 0, 56, 80], w: 132 }) +
      rect(-62, -50, 124, 90, 0, kit.PAPER) +
      rect(-70, -42, 140, 8, 4, kit.DARK) +
      put(lens(-32) + lens(32) + shine(-32) + shine(32), 0, -22) +
      line('M-18 24C-8 34 10 34 20 22', kit.INK, 6),
    0,
    0,
    1.18,
    -5,
  );

const CELLS = { w: 23, h: 22, columns: 7, rows: 5 };
/**
 * One full wave takes about 163 points, close to the flag's width of 7 x 23 = 161, so the cloth
 * shows one crest and one trough.
 */
const wave = (x) => Math.sin(x / 26) * 9;

/** The cells of a ledger make a fine flag. */
export const finish = () => {
  const { w, h, columns, rows } = CELLS;
  // Neighbouring cells ask for the same corner and get the same rounded numbers, so their edges
  // meet. Column 1, row 0 gives `23 7.0`.
  const at = (column, row) => {
    const x = column * w;
    return `${x} ${(row * h + wave(x)).toFixed(1)}`;
  };
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    const [c, r] = [i % columns, Math.floor(i / columns)];
    const d = `M${at(c, r)}L${at(c + 1, r)}L${at(c + 1, r + 1)}L${at(c, r + 1)}Z`;
    const fill = (c + r) % 2 ? kit.INK : kit.PAPER;
    // The thin stroke in the cell's own colour covers hairline gaps that smoothing can leave
    // between touching shapes.
    return path(d, fill, `stroke="${fill}" stroke-width="0.6"`);
  });
  // The pole is painted after the cells and hides their left edge. It leans 14 over a height of
  // 216, about 3.7 degrees, which the flag's turn of 4 follows; change them together.
  return (
    ellipse(-84, 117, 36, 5, '#000000', 'fill-opacity="0.35"') +
    put(cells.join(''), -66, -92, 1, 4) +
    line('M-70 -100L-84 116', TONE.orange, 9) +
    circle(-70, -104, 9, TONE.yellow)
  );
};
