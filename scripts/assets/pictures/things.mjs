// Single things, about 130 points large, which a scene of pictures.txt puts together by name. A name
// that is not here is an outline of lucide, shown on a card.
import { emojiPicture } from '../iconSets.mjs';
import * as kit from './kit.mjs';

const { circle, icon, line, put, rect, text, TONE } = kit;
const DEEP = '#1E8F7D';

/**
 * Paper centred on the origin, so content is placed from the middle: with the default size it has
 * x from -53 to 53 and y from -68 to 68.
 */
const sheet = (content, w = 106, h = 136) =>
  kit.shade(w, h, 8) + rect(-w / 2, -h / 2, w, h, 8, kit.PAPER) + content;

/**
 * One bar for each width, with tops step apart. For example, y -26, four widths and a step of 22
 * put the bars at -26, -4, 18 and 40.
 */
const print = (x, y, widths, step = 15) =>
  widths.map((width, i) => rect(x, y + i * step, width, 6, 3, kit.PRINT)).join('');

/**
 * The coloured head is a path because only its upper corners are round. Below it, twelve days are
 * placed by column and row; the marked one, column 2 of row 1, lands at x 4, y 9.
 */
const calendar = (tone) =>
  kit.shade(126, 122, 14) +
  rect(-63, -61, 126, 122, 14, kit.PAPER) +
  `<path fill="${TONE[tone]}" d="M-63 -28V-47a14 14 0 0 1 14 -14H49a14 14 0 0 1 14 14V-28Z"/>` +
  [-30, 30].map((x) => rect(x - 4, -72, 8, 22, 4, kit.INK)).join('') +
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2, 3].map((column) =>
        rect(
          -48 + column * 26,
          -14 + row * 23,
          17,
          15,
          4,
          row === 1 && column === 2 ? DEEP : '#D5DEDB',
        ),
      ),
    )
    .join('');

/**
 * The amount is anchored at its end, x 33, so a longer one would grow to the left and keep its
 * distance from the right edge of the display. The last of the nine keys takes the tone.
 */
const calculator = (tone) =>
  kit.card(106, 140) +
  rect(-40, -57, 80, 32, 7, '#0D0F0F') +
  text('$1,240', 33, -34, 17, TONE[tone], 'end') +
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2].map((column) =>
        rect(
          -40 + column * 29,
          -13 + row * 26,
          22,
          18,
          6,
          column === 2 && row === 2 ? TONE[tone] : '#3F4D4A',
        ),
      ),
    )
    .join('');

/**
 * A finished string, since no part of it depends on the tone; the table below wraps it in a
 * function.
 */
const bank =
  `<path fill="#000000" fill-opacity="0.28" d="M-62 -14H62V66H-62Z"/>` +
  `<path fill="${kit.PAPER}" stroke="${kit.PAPER}" stroke-width="6" stroke-linejoin="round" d="M-62 -22L0 -58L62 -22Z"/>` +
  circle(0, -35, 8, DEEP) +
  [-44, -15, 15, 44].map((x) => rect(x - 7, -12, 14, 52, 3, kit.PRINT)).join('') +
  rect(-66, 42, 132, 16, 5, kit.PAPER);

/**
 * Bars stand on a common baseline at y 42, so each starts at 42 minus its height: the last, 74
 * high, starts at -32. A new height needs room within the 132 wide card.
 */
const chart = (tone) =>
  kit.card(132, 116) +
  [34, 50, 44, 74]
    .map((h, i) => rect(-48 + i * 26, 42 - h, 18, h, 5, i === 3 ? TONE[tone] : '#4A5956'))
    .join('');

const envelope =
  kit.shade(142, 98, 12) +
  rect(-71, -49, 142, 98, 12, kit.PAPER) +
  line('M-62 -38L-8 4a13 13 0 0 0 16 0L62 -38', kit.PRINT, 6);

/**
 * The order of painting makes the depth: back, paper, front, label. The paper runs from y -28 to
 * 12, but the front starts at -12 and hides all but its upper 16 points.
 */
const folder = (tone) =>
  `<path fill="#000000" fill-opacity="0.28" d="M-66 -30H66V62H-66Z"/>` +
  `<path fill="${kit.PRINT}" d="M-68 -40a10 10 0 0 1 10 -10H-22L-8 -36H58a10 10 0 0 1 10 10V20H-68Z"/>` +
  rect(-54, -28, 108, 40, 5, kit.PAPER) +
  rect(-68, -12, 136, 66, 12, '#33403D') +
  rect(-52, 34, 40, 6, 3, TONE[tone]);

/**
 * The disc takes the green tone alone; with any other tone it is paper coloured, so the note
 * itself keeps its colours.
 */
const note = (tone) =>
  kit.shade(146, 88, 12) +
  rect(-73, -44, 146, 88, 12, DEEP) +
  rect(-63, -34, 126, 68, 7, 'none', 'stroke="#FFFFFF" stroke-opacity="0.4" stroke-width="2"') +
  circle(0, 0, 24, tone === 'green' ? TONE.green : kit.PAPER) +
  text('$', 0, 11, 31, kit.INK, 'middle');

/**
 * The darker disc, set 5 lower, shows as a rim below the yellow face and gives the coin its
 * thickness.
 */
const coin =
  circle(0, 5, 58, '#B77F12') +
  circle(0, 0, 58, TONE.yellow) +
  circle(0, 0, 45, 'none', 'stroke="#C98F1B" stroke-width="4"') +
  text('$', 0, 21, 58, '#6B4A08', 'middle');

/**
 * Ten points of a five-pointed star, 36 degrees apart and clockwise from the top, alternately r
 * and half of r from the middle. The leading M and closing Z are left to the caller.
 */
const corners = (r) =>
  Array.from({ length: 10 }, (_, i) => {
    const [a, reach] = [(i * Math.PI) / 5, i % 2 ? r * 0.5 : r];
    return `${(reach * Math.sin(a)).toFixed(1)} ${(-reach * Math.cos(a)).toFixed(1)}`;
  }).join('L');

/**
 * The wide stroke in the colour of the fill is what rounds the corners, and it adds 7 points on
 * every side. The shadow repeats the same path 11 lower, with the same stroke so that both
 * outlines match.
 */
const star = (tone) =>
  `<path fill="#000000" fill-opacity="0.28" stroke="#000000" stroke-opacity="0.28" stroke-width="14" stroke-linejoin="round" d="M${corners(60)}Z" transform="translate(0 11)"/>` +
  `<path fill="${TONE[tone]}" stroke="${TONE[tone]}" stroke-width="14" stroke-linejoin="round" d="M${corners(60)}Z"/>` +
  line('M-42 -16L-20 -19', '#FFFFFF', 7, 'stroke-opacity="0.7"');

/**
 * The shoulders close with an arc of radius 60, which keeps them just inside the disc of radius
 * 62. The tie comes last, over the body.
 */
const accountant = (tone) =>
  circle(0, 6, 62, '#000000', 'fill-opacity="0.28"') +
  circle(0, 0, 62, kit.CARD, `stroke="${kit.EDGE}" stroke-width="1.5"`) +
  circle(0, -16, 20, kit.PAPER) +
  `<path fill="${kit.PAPER}" d="M-38 44C-36 20 -20 10 0 10C20 10 36 20 38 44A60 60 0 0 1 -38 44Z"/>` +
  `<path fill="${TONE[tone]}" d="M-6 13H6L3 21L8 44L0 53L-8 44L-3 21Z"/>`;

const bubble = (tone) =>
  rect(-66, -49, 132, 94, 18, '#000000', 'fill-opacity="0.28"') +
  `<path fill="${kit.CARD}" stroke="${kit.EDGE}" stroke-width="1.5" d="M-50 -56H50a18 18 0 0 1 18 18V20a18 18 0 0 1 -18 18H-14L-40 60V38H-50a18 18 0 0 1 -18 -18V-38a18 18 0 0 1 18 -18Z"/>` +
  [-28, 0, 28].map((x, i) => circle(x, -9, 8, i === 2 ? TONE[tone] : kit.PRINT)).join('');

const shield = (tone) =>
  `<path fill="#000000" fill-opacity="0.28" d="M0 -58L54 -38V8C54 42 28 62 0 76C-28 62 -54 42 -54 8V-38Z"/>` +
  `<path fill="${kit.CARD}" stroke="${TONE[tone]}" stroke-width="4" stroke-linejoin="round" d="M0 -68L54 -48V-2C54 32 28 52 0 66C-28 52 -54 32 -54 -2V-48Z"/>` +
  put(icon('check', 58, TONE[tone]), 0, -2);

/**
 * The shackle is drawn before the body, whose top edge at y -16 covers the shackle's ends at -14.
 */
const lock = (tone) =>
  line('M-27 -14V-34a27 27 0 0 1 54 0V-14', kit.PRINT, 13) +
  rect(-52, -9, 104, 84, 16, '#000000', 'fill-opacity="0.28"') +
  rect(-54, -16, 108, 84, 16, TONE[tone]) +
  circle(0, 18, 11, kit.DARK) +
  rect(-4.5, 20, 9, 24, 4, kit.DARK);

const clock = (tone) =>
  circle(0, 7, 62, '#000000', 'fill-opacity="0.28"') +
  circle(0, 0, 62, kit.PAPER) +
  line('M0 -34V2L24 16', kit.INK, 9) +
  circle(0, 2, 6, TONE[tone]);

/**
 * Wider than the other things, so the table shrinks it to 0.84: the 172 points of the card become
 * about 144. The flap reaches 85.2 to each side, slightly past the card's 86 minus its corners'
 * curve.
 */
const briefcase = (tone) =>
  line('M-26 -44V-56a10 10 0 0 1 10 -10H16a10 10 0 0 1 10 10V-44', kit.PRINT, 8) +
  kit.card(172, 112) +
  `<path fill="#2C3735" d="M-85.2 -40a15 15 0 0 1 15 -15H70.2a15 15 0 0 1 15 15V-4C40 14 -40 14 -85.2 -4Z"/>` +
  rect(-14, -8, 28, 26, 7, TONE[tone]);

const house = (tone) =>
  `<path fill="#000000" fill-opacity="0.28" d="M-74 -10H74V78H-74Z"/>` +
  `<path fill="${kit.CARD}" stroke="${kit.EDGE}" stroke-width="1.5" stroke-linejoin="round" d="M-76 -14L0 -78L76 -14V60a10 10 0 0 1 -10 10H-66a-10 10 0 0 1 -10 -10Z"/>` +
  line('M-90 -6L0 -82L90 -6', kit.PRINT, 9) +
  rect(-58, 0, 50, 52, 6, '#33403D') +
  rect(8, 0, 50, 52, 6, TONE[tone]);

/**
 * The glass is symmetrical about the origin and 24 wide at its waist. The sand in hourglass has
 * its own path, so a change of shape here must be repeated there.
 */
const GLASS =
  'M-42 -70H42C42 -34 12 -22 12 0C12 22 42 34 42 70H-42C-42 34 -12 22 -12 0C-12 -22 -42 -34 -42 -70Z';

/**
 * The two bars cover the glass's flat ends at -70 and 70. Together they span 168 points, which the
 * table's 0.84 brings down to about 141.
 */
const hourglass = (tone) =>
  `<path fill="${kit.CARD}" stroke="${kit.EDGE}" stroke-width="2" d="${GLASS}"/>` +
  `<path fill="${TONE[tone]}" d="M-31 -38H31C24 -22 8 -16 6 0V34C20 38 34 50 36 64H-36C-34 50 -20 38 -6 34V0C-8 -16 -24 -22 -31 -38Z"/>` +
  rect(-56, -84, 112, 14, 7, kit.PRINT) +
  rect(-56, 70, 112, 14, 7, kit.PRINT);

const plate = (name, tone) => kit.card(124, 124) + icon(name, 70, TONE[tone]);

/** For small rewards: solid, and as large as the frame. */
const applause = (name) => () => put(emojiPicture(name), -104, -104, 6.5);

/**
 * Each entry is a function from tone to SVG, drawn around the origin. Things with fixed colours
 * ignore the tone. A key here takes precedence over an icon of the same name.
 */
const things = {
  accountant,
  // The wrapper is needed because thing() calls whatever it finds, and bank is a string.
  bank: () => bank,
  'clapping-hands': applause('clapping-hands'),
  'sports-medal': applause('sports-medal'),
  'thumbs-up': applause('thumbs-up'),
  'bank-card': () => kit.bankCard(148),
  briefcase: (tone) => put(briefcase(tone), 0, 4, 0.84),
  bubble,
  calculator,
  calendar,
  chart,
  clock,
  coin: () => coin,
  document: () => sheet(print(-39, -48, [46, 78, 66, 78, 56, 70, 40], 16)),
  envelope: () => envelope,
  expense: (tone) => put(kit.expense({ amount: '$64.20', name: 'receipt-text', tone }), 0, 0, 1.1),
  folder,
  // Boxes and lines share the step of 22. A box starts 4 higher than its line and is 8 taller, so
  // their middles agree: both at -23 in the first row. The first two boxes are filled in.
  form: () =>
    sheet(
      rect(-39, -52, 54, 11, 5, kit.INK) +
        print(-16, -26, [54, 42, 54, 36], 22) +
        [0, 1, 2, 3]
          .map((i) => rect(-39, -30 + i * 22, 14, 14, 4, i < 2 ? DEEP : '#D5DEDB'))
          .join(''),
    ),
  hourglass: (tone) => put(hourglass(tone), 0, 0, 0.84),
  house: (tone) => put(house(tone), 0, 4, 0.84),
  lock,
  note,
  // The label starts at x -62, which is 9 points beyond the sheet's left edge, so it looks stuck
  // on. It comes after the print to lie on top.
  pdf: () =>
    sheet(
      print(-39, -48, [46, 78, 62], 16) +
        rect(-62, 8, 96, 40, 9, TONE.orange) +
        text('PDF', -14, 37, 25, kit.DARK, 'middle'),
    ),
  phone: () =>
    kit.phone({
      w: 92,
      h: 156,
      screen: rect(-28, -38, 56, 7, 3.5, kit.TEXT) + rect(-28, -22, 38, 7, 3.5, kit.FAINT),
    }),
  receipt: () => kit.receipt({ lines: [56, 40, 62, 50, 44, 58], w: 112, lit: 2 }),
  shield,
  star,
};

/**
 * Holds the names drawn here, not those of the icons that thing() also accepts.
 */
export const thingNames = Object.keys(things);

/**
 * Looks the name up in the table and otherwise hands it on as an icon name. So 'receipt' gives the
 * drawn receipt, while 'receipt-text' gives that outline on a card. Green stands in when the tone
 * is left out.
 */
export const thing = (name, tone = 'green') =>
  things[name] ? things[name](tone) : plate(name, tone);
