// Turns the source column of pictures.txt into SVG.
import { brands, emojiPicture, outlineIcon } from './iconSets.mjs';
import { still } from './pictures/index.mjs';
import { art, shapes } from './shapes.mjs';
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

export const GROUNDS = {
  green: '#163B35',
  yellow: '#3D3215',
  orange: '#43241A',
  red: '#411B1E',
  violet: '#2C2350',
  silver: '#26292C',
};

export const hex = (name) => COLOURS[name] ?? name;

export function picture(name) {
  if (name.startsWith('$')) {
    if (!art[name.slice(1)]) throw new Error(`shapes.mjs has no art "${name}"`);
    return art[name.slice(1)];
  }
  return emojiPicture(name);
}

const put = (body, cx, cy, size, canvas = 32) =>
  `<g transform="translate(${+(cx - size / 2).toFixed(2)} ${+(cy - size / 2).toFixed(2)}) scale(${+(size / canvas).toFixed(4)})">${body}</g>`;

const sparkle = (cx, cy, r) =>
  `M${cx} ${cy - r}Q${cx} ${cy} ${cx + r} ${cy}Q${cx} ${cy} ${cx} ${cy + r}Q${cx} ${cy} ${cx - r} ${cy}Q${cx} ${cy} ${cx} ${cy - r}Z`;

/** What a scene is made of, from back to front, so that animations can move each part by itself. */
export function sceneParts(source, tone, w, h) {
  const [, behind, front, badge] = source.match(/^(?:(\S+) > )?(\S+)(?: \+ (\S+))?$/);
  const s = Math.min(w, h);
  const accent = hex(tone);
  const parts = [];
  const add = (role, body, canvas, dx, dy, size) =>
    parts.push({ role, body, canvas, x: w / 2 + dx * s, y: h / 2 + dy * s, size: size * s });

  const isWide = w > h * 1.3;
  const half = Math.min((w / s) * 50 - 2, 100);
  add(
    'ground',
    isWide
      ? `<rect x="${50 - half}" y="12" width="${2 * half}" height="76" rx="38" fill="${GROUNDS[tone] ?? GROUNDS.green}"/>`
      : `<circle cx="50" cy="50" r="47" fill="${GROUNDS[tone] ?? GROUNDS.green}"/>`,
    100,
    0,
    0,
    1,
  );
  if (s >= 100) {
    const star = `<path fill="${accent}" d="${sparkle(10, 10, 10)}"/>`;
    const out = isWide ? half / 100 - 0.4 : 0;
    add('sparkle', star, 20, -0.34 - out, 0.22, 0.1);
    add('sparkle', star, 20, 0.3 + out, -0.27 + out * 0.2, 0.13);
    add(
      'sparkle',
      `<circle cx="10" cy="10" r="10" fill="${accent}"/>`,
      20,
      0.36 + out,
      -0.13 + out * 0.2,
      0.028,
    );
  }
  if (isWide) {
    // There is room to stand side by side.
    const row = [
      ['behind', behind],
      ['front', front],
      ['badge', badge],
    ].filter(([, name]) => name);
    const step = Math.min(0.5, half / 100 - 0.28);
    row.forEach(([role, name], i) => {
      const size = role === 'front' ? 0.5 : 0.4;
      add(role, picture(name), 32, (i - (row.length - 1) / 2) * step, 0, size);
    });
    return parts;
  }
  const shift = behind ? 0.06 : badge ? -0.03 : 0;
  if (behind) add('behind', picture(behind), 32, -0.14, -0.12, 0.46);
  add('front', picture(front), 32, shift, shift, behind ? 0.46 : 0.56);
  if (badge) {
    const content = put(picture(badge), 20, 20, badge.startsWith('$') ? 36 : 27);
    add('badge', `<circle cx="20" cy="20" r="20" fill="#0D0F0F"/>${content}`, 40, 0.27, 0.27, 0.4);
  }
  return parts;
}

const scene = (source, tone, w, h) =>
  sceneParts(source, tone, w, h)
    .map((part) => put(part.body, part.x, part.y, part.size, part.canvas))
    .join('');

/** The front picture of a scene, with the two others on cards that lean towards it. */
function stage(source, tone, w, h) {
  const [, left, front, right] = source.match(/^(\S+) > (\S+) \+ (\S+)$/);
  const accent = hex(tone);
  const card = (name, side) =>
    `<g transform="translate(${w / 2 + side * 104} ${h / 2 + 14}) rotate(${side * 9})"><rect x="-31" y="-31" width="62" height="62" rx="16" fill="#212121" stroke="${accent}" stroke-opacity="0.35"/>${put(picture(name), 0, 0, 40)}</g>`;
  const [cx, cy, r] = [w / 2, h / 2, h * 0.43];
  const rings = [r + 16, r + 40, r + 68]
    .map(
      (radius, i) =>
        `<circle cx="${cx}" cy="${cy}" r="${radius}" fill="none" stroke="${accent}" stroke-opacity="${0.2 - i * 0.06}"/>`,
    )
    .join('');
  return [
    rings,
    card(left, -1),
    card(right, 1),
    `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${GROUNDS[tone]}"/>`,
    put(picture(front), cx, cy, r * 1.25),
    `<path fill="${accent}" d="${sparkle(cx - 112, cy - 44, 8)}${sparkle(cx + 96, cy - 50, 11)}${sparkle(cx + 126, cy - 30, 4)}"/>`,
  ].join('');
}

function logo(mark, markColour, discColour) {
  return `<circle cx="24" cy="24" r="24" fill="${discColour}"/><g fill="${markColour}">${mark}</g>`;
}

function lettering(text) {
  const lines = text.split(' ');
  const longest = Math.max(...lines.map((line) => line.length));
  const size = Math.min(lines.length > 1 ? 13 : 17, 56 / longest);
  return lines
    .map((line, i) => {
      const y = 24 + size * 0.36 + (i - (lines.length - 1) / 2) * size * 1.02;
      return `<text x="24" y="${y}" text-anchor="middle" font-family="Inter" font-weight="700" font-size="${size}">${line.replace('&', '&amp;')}</text>`;
    })
    .join('');
}

/** Returns the drawing's canvas and SVG body; `currentColor` stands for the picture's colour. */
export function draw({ entry, w, h, colour, source }) {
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
      return small(cutOut(rest[1] ?? 'disc', rest[0]));
    case 'ring':
      return small(
        `<circle cx="12" cy="12" r="11.4" fill="none" stroke="currentColor" stroke-width="1.1"/><path fill="currentColor" d="${signs[name]}"/>`,
      );
    case 'emoji':
      return { canvas: [32, 32], body: picture(name) };
    case 'picture':
      return still(name, w, h);
    case 'scene':
      return { canvas: [w, h], body: scene(name, colour, w, h) };
    case 'stage':
      return { canvas: [w, h], body: stage(name, colour, w, h) };
    case 'word':
      return {
        canvas: [48, 48],
        body: logo(lettering(name), hex(markName), hex(discName ?? 'white')),
      };
    case 'brand': {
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

export const inkOf = (colour) => (colour === '-' ? '#FFFFFF' : hex(colour.split(' on ')[0]));
