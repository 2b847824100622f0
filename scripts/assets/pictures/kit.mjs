// What the large pictures are made of: the app's own things, each drawn around its middle, in points
// of a 240 x 240 picture. A picture stands on the radar, shows few things, and lights up one of them.
import { outlineIcon } from '../iconSets.mjs';
import { logoTile } from '../logo.mjs';
import { signs, star } from '../signs.mjs';

export const TONE = {
  green: '#4AFFE0',
  yellow: '#FFC94A',
  orange: '#FF6E4A',
  red: '#FF6464',
  violet: '#A98BFF',
  silver: '#B3C2BE',
  white: '#FFFFFF',
  dark: '#0D0F0F',
};
const DARK = TONE.dark;
const CARD = '#1F2726';
const EDGE = '#4A5956';
const TEXT = '#E9F1EF';
const FAINT = '#5F6F6B';
const PAPER = '#F1F6F5';
const PRINT = '#B3C2BE';
const INK = '#24302D';

/** One thing of a picture: where it stands, how it leans, and how it moves, if it does. */
export const part = (x, y, body, more = {}) => ({ x, y, body, ...more });

export const rect = (x, y, w, h, r, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"${more && ` ${more}`}/>`;
export const circle = (x, y, r, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${more && ` ${more}`}/>`;
export const line = (d, colour, width = 2, more = '') =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`} d="${d}"/>`;
export const text = (content, x, y, size, colour = TEXT, anchor = 'start') =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="Inter" font-weight="700" font-size="${size}" fill="${colour}">${content}</text>`;
const edged = (x, y, w, h, r, fill, edge = EDGE) =>
  rect(x, y, w, h, r, fill, `stroke="${edge}" stroke-width="1.5"`);
export const put = (body, x, y, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`;
export const shade = (w, h, r) =>
  rect(-w / 2 + 2, -h / 2 + 7, w - 4, h, r, '#000000', 'fill-opacity="0.28"');

/** A dark card; `lit` names the tone of its edge. */
export const card = (w, h, lit) =>
  shade(w, h, 16) + edged(-w / 2, -h / 2, w, h, 16, CARD, lit ? TONE[lit] : EDGE);

/** The ground of every picture. */
export const radar = (tone = 'green', r = 114) =>
  [1, 0.76, 0.5]
    .map((share, i) =>
      circle(
        0,
        0,
        Math.round(r * share),
        TONE[tone],
        `fill-opacity="${[0.07, 0.06, 0.07][i]}" stroke="${TONE[tone]}" stroke-opacity="${[0.16, 0.2, 0.24][i]}"`,
      ),
    )
    .join('');

/** The radar's beam, which turns around the middle. */
export const beam = (tone = 'green') =>
  `<path fill="${TONE[tone]}" fill-opacity="0.14" d="M0 0V-114A114 114 0 0 1 98.7 -57Z"/>`;

/** A sign on a lit disc. There is one in a picture, and it says what happens. */
export const badge = (sign, tone = 'green', r = 20) =>
  circle(0, 0, r + 4, DARK) +
  circle(0, 0, r, TONE[tone]) +
  (signs[sign]
    ? put(`<path fill="${DARK}" d="${signs[sign]}"/>`, -r * 1.2, -r * 1.2, +(r / 10).toFixed(2))
    : icon(sign, r * 1.15, DARK));

export const icon = (name, size, colour) =>
  put(
    `<g color="${colour}">${outlineIcon(name)}</g>`,
    -size / 2,
    -size / 2,
    +(size / 24).toFixed(3),
  );

/** What an expense was for. */
export const category = (name, tone, r = 19) =>
  circle(0, 0, r + 4, DARK) +
  circle(0, 0, r, CARD, `stroke="${TONE[tone]}" stroke-width="1.5"`) +
  icon(name, r * 1.05, TONE[tone]);

/** An expense as the review shows it: what it was for, where, and how much. */
export const expense = ({ amount, name, tone = 'green', w = 148, lit }) =>
  card(w, 56, lit) +
  circle(-w / 2 + 28, 0, 15, TONE[tone], 'fill-opacity="0.18"') +
  put(icon(name, 17, TONE[tone]), -w / 2 + 28, 0) +
  rect(-w / 2 + 52, -12, 34, 6, 3, FAINT) +
  text(amount, -w / 2 + 52, 13, 15);

/** A receipt: widths of its lines, with the lit one's number. */
export const receipt = ({ lines = [44, 34, 50, 38], w = 96, amount, lit = -1 }) => {
  const h = 40 + lines.length * 15 + (amount ? 26 : 0);
  const teeth = Array.from({ length: 6 }, (_, i) => {
    const step = w / 6;
    const x = w / 2 - i * step;
    return `L${+(x - step / 2).toFixed(1)} ${h / 2 - 6}L${+(x - step).toFixed(1)} ${h / 2}`;
  }).join('');
  const top = -h / 2 + 20;
  return (
    `<path fill="#000000" fill-opacity="0.28" d="M${-w / 2 + 2} ${-h / 2 + 8}H${w / 2 - 2}V${h / 2 + 7}H${-w / 2 + 2}Z"/>` +
    `<path fill="${PAPER}" d="M${-w / 2} ${-h / 2 + 6}a6 6 0 0 1 6 -6H${w / 2 - 6}a6 6 0 0 1 6 6V${h / 2}${teeth}Z"/>` +
    lines
      .map(
        (width, i) =>
          rect(-w / 2 + 12, top + i * 15, width * 0.8, 5, 2.5, i === lit ? '#1E8F7D' : PRINT) +
          rect(w / 2 - 28, top + i * 15, 16, 5, 2.5, i === lit ? '#1E8F7D' : PRINT),
      )
      .join('') +
    (amount
      ? rect(-w / 2 + 12, top + lines.length * 15, w - 24, 1.5, 0, PRINT) +
        text(amount, w / 2 - 12, top + lines.length * 15 + 20, 15, INK, 'end')
      : '')
  );
};

export const phone = ({ w = 108, h = 188, screen = '' } = {}) =>
  shade(w, h, 20) +
  edged(-w / 2, -h / 2, w, h, 20, '#151B1A', '#5D6F6B') +
  rect(-13, -h / 2 + 8, 26, 5, 2.5, '#3C4A47') +
  screen;

export const bankCard = (w = 142) =>
  shade(w, w * 0.63, 12) +
  rect(-w / 2, -w * 0.315, w, w * 0.63, 12, '#6B4AD6') +
  rect(-w / 2 + 14, -w * 0.315 + 16, 22, 16, 4, TONE.yellow) +
  [0, 1, 2, 3]
    .map((i) =>
      rect(-w / 2 + 14 + i * 15, 12, 10, 5, 2.5, '#FFFFFF', i < 3 ? 'fill-opacity="0.55"' : ''),
    )
    .join('');

export const tile = (size = 56) => put(logoTile(), -size / 2, -size / 2, +(size / 72).toFixed(3));
export const spark = (r, tone = 'green') => `<path fill="${TONE[tone]}" d="${star(0, 0, r)}"/>`;
export { CARD, DARK, EDGE, FAINT, INK, PAPER, PRINT, TEXT };
