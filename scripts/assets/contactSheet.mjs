// Puts all pictures on one sheet, docs/pictures.png, and four frames of everything that moves on
// another, docs/animations.png: node scripts/assets/contactSheet.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { inkOf } from './draw.mjs';
import { readManifest, render, svg } from './generate.mjs';
import { frameSvg } from './lottie.mjs';
import { animate } from './motions.mjs';

const [columns, cell, label] = [16, 104, 16];
const docs = join(dirname(fileURLToPath(import.meta.url)), '../../docs');

/**
 * Lays the cells out row by row and nests their SVGs in a single one, which is rendered once at
 * its own size. A cell has to bring w, h, a ground colour and a source that opens with its width
 * and height.
 */
function sheet(cells, path) {
  const body = cells.map(({ name, w, h, ground, source }, index) => {
    const x = (index % columns) * cell;
    const y = Math.floor(index / columns) * (cell + label);
    // Fits the picture into 88 x 88 but enlarges it at most twice: 24 x 24 becomes 48 x 48, with
    // 28 left on each side.
    const scale = Math.min((cell - 16) / w, (cell - 16) / h, 2);
    const [width, height] = [w * scale, h * scale];
    // Only the first match is replaced, which is the outer svg element; its viewBox then scales
    // the content to the new size.
    const placed = source.replace(
      /width="\S+" height="\S+"/,
      `x="${x + (cell - width) / 2}" y="${y + (cell - height) / 2}" width="${width}" height="${height}"`,
    );
    return `<rect x="${x + 2}" y="${y + 2}" width="${cell - 4}" height="${cell - 4}" fill="${ground}"/>${placed}<text x="${x + cell / 2}" y="${y + cell + 9}" text-anchor="middle" font-size="8" font-family="Inter" fill="#A5A5A5">${name.slice(0, 24)}</text>`;
  });
  const [width, height] = [columns * cell, Math.ceil(cells.length / columns) * (cell + label)];
  writeFileSync(
    path,
    render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#1A1A1A"/>${body.join('')}</svg>`,
      1,
    ),
  );
}

const moves = ({ source }) => source.startsWith('move ');
const pictures = readManifest();
mkdirSync(docs, { recursive: true });
// Black pictures get a white ground, as they would vanish on a black one.
sheet(
  pictures
    .filter((picture) => !moves(picture))
    .map((picture) => ({
      ...picture,
      name: picture.entry,
      ground: inkOf(picture.colour) === '#000000' ? '#FFFFFF' : '#000000',
      source: svg(picture),
    })),
  join(docs, 'pictures.png'),
);
sheet(
  pictures.filter(moves).flatMap((picture) => {
    const animation = animate(picture);
    // Of 200 frames these shares pick 30, 80, 130 and 180, so the very start and end, where layers
    // may be faded out, are left aside.
    return [0.15, 0.4, 0.65, 0.9].map((share) => {
      const frame = Math.round(animation.frames * share);
      const name = `${picture.entry.slice(0, 18)} ${frame}`;
      return { ...animation, name, ground: '#000000', source: frameSvg(animation, frame) };
    });
  }),
  join(docs, 'animations.png'),
);
