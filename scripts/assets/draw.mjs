// Turns the source column of pictures.txt into SVG.
import { brands, emojiPicture, outlineIcon } from './iconSets.mjs';
import { still } from './pictures/index.mjs';
import { reward } from './pictures/rewards/index.mjs';
import { sceneParts } from './pictures/scene.mjs';
import { shapes } from './shapes.mjs';
import { cutOut, signs } from './signs.mjs';

export const COLOURS = {
  green: '#4AFFE0',
  success: '#1FE270',
  yellow: '#FFC94A',
  orange: '#FF6E4A',
  red: '#FF4B4B',
  violet: '#855AFF',
  white: '#FFFFFF',
  silver: '#A5A5A5',
  gray: '#555555',
  black: '#000000',
};

/**
 * A colour that is not in the list passes through unchanged, so the manifest can also hold a code
 * such as #123456.
 */
export const hex = (name) => COLOURS[name] ?? name;

/**
 * Centres a square drawing on cx, cy. A mark of 24 put at 24, 24 in size 28 gives translate(10 10)
 * scale(1.1667); the unary plus drops trailing zeros.
 */
const put = (body, cx, cy, size, canvas = 32) =>
  `<g transform="translate(${+(cx - size / 2).toFixed(2)} ${+(cy - size / 2).toFixed(2)}) scale(${+(size / canvas).toFixed(4)})">${body}</g>`;

const scene = (source, tone, w, h) =>
  sceneParts(source, tone, w, h)
    .map((part) => put(part.body, part.x, part.y, part.size, part.canvas))
    .join('');

function logo(mark, markColour, discColour) {
  return `<circle cx="24" cy="24" r="24" fill="${discColour}"/><g fill="${markColour}">${mark}</g>`;
}

function lettering(text) {
  const lines = text.split(' ');
  const longest = Math.max(...lines.map((line) => line.length));
  // The longest line sets the size for all lines: seven letters give 56 / 7 = 8, while a short
  // word stops at 17, or at 13 when there are several lines.
  const size = Math.min(lines.length > 1 ? 13 : 17, 56 / longest);
  return lines
    .map((line, i) => {
      // 0.36 of the size lowers the baseline so that capitals look centred. Two lines of size 13
      // stand at 22.05 and 35.31, evenly around the baseline of a single line.
      const y = 24 + size * 0.36 + (i - (lines.length - 1) / 2) * size * 1.02;
      return `<text x="24" y="${y}" text-anchor="middle" font-family="Inter" font-weight="700" font-size="${size}">${line.replace('&', '&amp;')}</text>`;
    })
    .join('');
}

/** Returns the drawing's canvas and SVG body; `currentColor` stands for the picture's colour. */
export function draw({ entry, w, h, colour, source }) {
  // The first word chooses the drawer and the rest is its argument. A colour such as "white on
  // red" splits into the mark's colour and the disc's; without "on" the disc colour is undefined
  // and falls back to white below.
  const [kind, ...rest] = source.split(' ');
  const name = rest.join(' ');
  const [markName, discName] = colour.split(' on ');
  const small = (body) => ({ canvas: [24, 24], body });
  switch (kind) {
    case 'line':
      return small(outlineIcon(name));
    case 'solid':
      return small(outlineIcon(name).replace('fill="none"', 'fill="currentColor"'));
    case 'mark':
      // The first word names the sign, an optional second one the form it is cut out of.
      return small(cutOut(rest[1] ?? 'disc', rest[0]));
    case 'ring':
      return small(
        `<circle cx="12" cy="12" r="11.4" fill="none" stroke="currentColor" stroke-width="1.1"/><path fill="currentColor" d="${signs[name]}"/>`,
      );
    case 'emoji':
      return { canvas: [32, 32], body: emojiPicture(name) };
    case 'picture':
      return still(name, w, h);
    case 'reward':
      return reward(name, colour);
    case 'scene':
      return { canvas: [w, h], body: scene(name, colour, w, h) };
    case 'word':
      return {
        canvas: [48, 48],
        body: logo(lettering(name), hex(markName), hex(discName ?? 'white')),
      };
    case 'brand': {
      // simple-icons exports its icons as si plus the capitalised name, so "github" looks up
      // siGithub. Its hex comes without the leading #.
      const icon = brands[`si${name[0].toUpperCase()}${name.slice(1)}`];
      const own = markName === 'brand' ? `#${icon.hex}` : hex(markName);
      return {
        canvas: [48, 48],
        body: logo(put(`<path d="${icon.path}"/>`, 24, 24, 28, 24), own, hex(discName ?? 'white')),
      };
    }
    case 'shape': {
      if (name === 'appleMark')
        return small(`<path fill="currentColor" d="${brands.siApple.path}"/>`);
      if (!shapes[name]) throw new Error(`shapes.mjs has no shape "${name}"`);

      // The id derives from the entry, which keeps the ids of different entries apart when the
      // contact sheet puts many pictures into one SVG.
      return {
        canvas: [w, h],
        body: shapes[name]({
          w,
          h,
          colour: hex(colour),
          id: `${entry}Fade`,
          icon: outlineIcon,
          scene: (what, tone, size) => scene(what, tone, size, size),
        }),
      };
    }
    default:
      throw new Error(`unknown kind of source "${kind}"`);
  }
}

/**
 * The value behind `currentColor`: "-" means white, and of "white on red" the part before "on"
 * counts.
 */
export const inkOf = (colour) => (colour === '-' ? '#FFFFFF' : hex(colour.split(' on ')[0]));
