// Puts all pictures on one sheet, docs/pictures.png: node scripts/assets/contactSheet.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { inkOf } from './draw.mjs';
import { readManifest, render, svg } from './generate.mjs';

const [columns, cell, label] = [18, 104, 16];
const docs = join(dirname(fileURLToPath(import.meta.url)), '../../docs');

function sheet(pictures, path) {
  const rows = Math.ceil(pictures.length / columns);
  const body = pictures.map((picture, index) => {
    const x = (index % columns) * cell;
    const y = Math.floor(index / columns) * (cell + label);
    const scale = Math.min((cell - 16) / picture.w, (cell - 16) / picture.h, 2);
    const [w, h] = [picture.w * scale, picture.h * scale];
    const ground = inkOf(picture.colour) === '#000000' ? '#FFFFFF' : '#000000';
    const own = svg(picture).replace(
      /width="\S+" height="\S+"/,
      `x="${x + (cell - w) / 2}" y="${y + (cell - h) / 2}" width="${w}" height="${h}"`,
    );
    return `<rect x="${x + 2}" y="${y + 2}" width="${cell - 4}" height="${cell - 4}" fill="${ground}"/>${own}<text x="${x + cell / 2}" y="${y + cell + 9}" text-anchor="middle" font-size="8" font-family="Inter" fill="#A5A5A5">${picture.entry.slice(0, 24)}</text>`;
  });
  const [width, height] = [columns * cell, rows * (cell + label)];
  writeFileSync(
    path,
    render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#1A1A1A"/>${body.join('')}</svg>`,
      1,
    ),
  );
}

mkdirSync(docs, { recursive: true });
sheet(readManifest(), join(docs, 'pictures.png'));
