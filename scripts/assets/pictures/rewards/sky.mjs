// What weighed on the desk is up and away.
import * as kit from '../kit.mjs';
import { cloud, DEEP, ellipse, path, print, tick } from './brush.mjs';

/**
 * Scenes are strings of SVG painted from back to front, with clouds and other distant things near
 * the start. Some pieces meet only because their numbers agree: the kite's lower tip, 0, 74 in its
 * own group, lands near 0, 43 after scaling, turning and placing, right where the tail begins at
 * -4, 44, so a new tilt or place for the kite needs a new start for the tail. In `sunrise` the
 * sky, sun and hills stand between an opening and a closing `g` tag that clips them to the window;
 * the frame's bars come after it, and the id `view` has to stay unique in the document that holds
 * the picture.
 */
const { circle, line, put, rect, TONE } = kit;

/** A receipt, folded and thrown. */
export const plane = () =>
  cloud(-70, -76, 1.1) +
  cloud(84, 74, 0.9) +
  line(
    'M-36 62C-60 98 -104 96 -102 66C-100 44 -66 50 -70 80C-74 104 -100 116 -122 112',
    TONE.green,
    4,
    'stroke-dasharray="0.1 11"',
  ) +
  path('M112 -74L-104 -14L-38 18Z', kit.PAPER) +
  path('M112 -74L-38 18L-28 76L-2 36Z', '#8FA29D') +
  path('M112 -74L-2 36L50 66Z', '#DCE6E3') +
  line('M-66 -13L28 -42M-48 -1L40 -40', kit.PRINT, 5) +
  line('M-28 76L-2 36', '#8FA29D', 2);

/** A boat of paper. */
export const boat = () =>
  circle(52, -56, 40, TONE.yellow) +
  cloud(-76, -74, 1) +
  path('M0 -84L50 16H-50Z', kit.PAPER) +
  path('M0 -84L50 16H0Z', '#CCD8D5') +
  print(-24, -8, [20]) +
  print(-18, -22, [14]) +
  path('M-106 4L-50 16H50L106 4L66 64H-66Z', kit.PAPER) +
  path('M-106 4L-50 16L0 64H-66Z', '#DCE6E3') +
  path('M106 4L50 16L0 64H66Z', '#B3C2BE') +
  path(
    'M-128 50Q-112 36 -96 50T-64 50T-32 50T0 50T32 50T64 50T96 50T128 50C118 116 -118 116 -128 50Z',
    DEEP.violet,
  ) +
  line(
    'M-96 66Q-84 56 -72 66T-48 66M-20 82Q-8 72 4 82T28 82M50 66Q62 56 74 66T98 66',
    TONE.violet,
    5,
  );

/** A kite whose tail is made of small bills. */
export const kite = () =>
  cloud(-80, -46, 1.1) +
  cloud(92, 50, 0.9) +
  line('M-4 44C-30 70 20 84 -16 104C-44 118 -76 96 -112 122', kit.PAPER, 3) +
  [
    [-10, 66, 24],
    [0, 90, -28],
    [-46, 109, 12],
    [-84, 108, -14],
  ]
    .map(([x, y, turn], i) =>
      put(
        path('M0 0L-15 -9V9ZM0 0L15 -9V9Z', [TONE.green, TONE.yellow][i % 2]) +
          circle(0, 0, 4, kit.PAPER),
        x,
        y,
        1,
        turn,
      ),
    )
    .join('') +
  put(
    path('M0 -88V-22H-62Z', TONE.orange) +
      path('M0 -88V-22H62Z', kit.PAPER) +
      path('M-62 -22H0V74Z', kit.PAPER) +
      path('M62 -22H0V74Z', DEEP.orange) +
      line('M0 -88V74M-62 -22H62', kit.INK, 3) +
      rect(12, -46, 24, 5, 2.5, kit.PRINT) +
      rect(12, -35, 36, 5, 2.5, kit.PRINT) +
      rect(-40, -10, 30, 5, 2.5, kit.PRINT) +
      rect(-30, 2, 20, 5, 2.5, kit.PRINT),
    26,
    -28,
    1.02,
    20,
  );

/**
 * The string starts inside the balloon, where the ellipse painted later hides its end, and runs to
 * 0, 66, the point that the strings share above the receipt. The knot's tip at 1.06 `r` also lies
 * under the ellipse, which reaches down to 1.14 `r`, so only the wide end shows: with `r` 34 these
 * are 36 and 38.8 below `y`. Outline and highlight grow with `r`, while the knot's width and the
 * strokes do not. At a `y` of -72, an `r` over 42 would leave the 240 square at the top.
 */
const balloon = (x, y, tone, r = 34) =>
  line(`M${x} ${y + r}Q${x * 0.4} ${y + r + 40} 0 66`, kit.PAPER, 2.5) +
  path(`M${x - 7} ${y + r * 1.24}L${x} ${y + r * 1.06}L${x + 7} ${y + r * 1.24}Z`, TONE[tone]) +
  ellipse(x, y, r, r * 1.14, TONE[tone]) +
  path(
    `M${x - r * 0.6} ${y - r * 0.1}a${r * 0.7} ${r * 0.8} 0 0 1 ${r * 0.42} ${-r * 0.6}`,
    'none',
    'stroke="#FFFFFF" stroke-opacity="0.65" stroke-width="5" stroke-linecap="round"',
  );

/** What is done weighs nothing. */
export const balloons = () =>
  cloud(-92, 66, 0.9) +
  cloud(96, 84, 0.8) +
  balloon(-50, -44, 'orange') +
  balloon(50, -40, 'yellow') +
  balloon(0, -72, 'violet', 40) +
  put(kit.receipt({ lines: [44, 34, 50], w: 76 }), 0, 92, 0.8, -6);

/**
 * Where each drop starts; `umbrella` draws it 6 to the left and 16 down from there. The points
 * keep to the outside of the canopy, which spans -94 to 94, so no drop falls on the receipts
 * below. The drop from -116, -14 ends at -122, a little outside the 240 square, but `onGround`
 * puts that near x 29, still on the canvas.
 */
const RAIN = [
  [-108, -64],
  [-84, -102],
  [-34, -112],
  [24, -114],
  [76, -104],
  [106, -60],
  [-116, -14],
  [116, -10],
  [-110, 44],
  [112, 48],
];

/** The receipts stay dry. */
export const umbrella = () =>
  RAIN.map(([x, y]) => line(`M${x} ${y}l-6 16`, TONE.green, 4, 'stroke-opacity="0.55"')).join('') +
  ellipse(0, 104, 80, 8, '#000000', 'fill-opacity="0.35"') +
  put(kit.receipt({ lines: [44, 34, 50, 40], w: 74 }), -36, 52, 1, -5) +
  put(kit.receipt({ lines: [44, 50, 36], w: 70 }), 42, 58, 1, 6) +
  line('M0 -84V84a13 13 0 0 1 -26 0', kit.PAPER, 7) +
  path(
    'M-94 2A94 88 0 0 1 94 2Q78 -14 62 2Q46 -14 31 2Q15 -14 0 2Q-15 -14 -31 2Q-46 -14 -62 2Q-78 -14 -94 2Z',
    TONE.green,
  ) +
  path('M0 -86A62 88 0 0 1 31 2Q15 -14 0 2Q-15 -14 -31 2A62 88 0 0 1 0 -86Z', DEEP.green) +
  circle(0, -88, 6, kit.PAPER);

/** The sun rises behind the hills, seen from the desk. */
export const sunrise = () =>
  rect(-96, -104, 192, 196, 14, kit.PAPER) +
  `<clipPath id="view"><rect x="-84" y="-92" width="168" height="172" rx="6"/></clipPath><g clip-path="url(#view)">` +
  rect(-84, -92, 168, 172, 0, '#27443F') +
  circle(0, 18, 74, TONE.yellow, 'fill-opacity="0.16"') +
  circle(0, 18, 56, TONE.yellow, 'fill-opacity="0.25"') +
  circle(0, 18, 38, TONE.yellow) +
  path('M-90 30Q-40 -4 8 34T96 30V90H-90Z', DEEP.green) +
  path('M-90 60Q-20 24 30 52T96 50V90H-90Z', '#166A5D') +
  '</g>' +
  rect(-4, -92, 8, 172, 0, kit.PAPER) +
  rect(-84, -18, 168, 8, 0, kit.PAPER) +
  rect(-112, 88, 224, 16, 7, kit.PRINT) +
  put(
    line('M0 0V-26', TONE.green, 4) +
      path(
        'M0 -14C-20 -14 -24 -28 -22 -36C-8 -36 0 -28 0 -14ZM0 -20C18 -20 24 -34 22 -42C8 -42 0 -34 0 -20Z',
        TONE.green,
      ) +
      path('M-17 0H17L12 30H-12Z', TONE.orange),
    70,
    58,
  ) +
  put(circle(0, 0, 15, TONE.yellow) + tick(0, 0, 16), -70, 74);
