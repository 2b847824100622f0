// Draws the pictures of pictures.txt: node scripts/assets/generate.mjs [entry ...]
// Without entries it draws all of them and writes the indexes anew.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { draw, inkOf } from './draw.mjs';

const here = dirname(fileURLToPath(import.meta.url));
const root = join(here, '../..');
const images = join(root, 'src/assets/images');
const drawings = join(root, 'src/assets/drawings');
const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf',
);

export function readManifest() {
  const lines = readFileSync(join(here, 'pictures.txt'), 'utf8').split('\n');
  const pictures = lines
    .filter((line) => line.trim() && !line.startsWith('#'))
    .map((line) => {
      const [entry, file, size, colour, source] = line.split(' | ').map((cell) => cell.trim());
      const [w, h = w] = size.split('x').map(Number);
      return { entry, file, w, h, colour, source };
    });
  // Some file systems do not tell upper case from lower case.
  const paths = new Set();
  for (const { entry, file } of pictures) {
    const path = (file.endsWith('.png') ? file : `${file}/${entry}`).toLowerCase();
    if (paths.has(path)) throw new Error(`${entry}: the file ${path} is there already`);
    paths.add(path);
  }
  return pictures;
}

export function svg(picture) {
  const { canvas, body } = draw(picture);
  const ink = inkOf(picture.colour);
  const faded = picture.source.startsWith('emoji') && picture.colour === 'gray';
  const content = faded
    ? `<filter id="faded"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#faded)" opacity="0.55">${body}</g>`
    : body;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${picture.w}" height="${picture.h}" viewBox="0 0 ${canvas.join(' ')}" fill="none" color="${ink}">${content}</svg>`;
}

export const render = (source, zoom) =>
  new Resvg(source, {
    fitTo: { mode: 'zoom', value: zoom },
    font: { fontFiles: [font], loadSystemFonts: false, defaultFontFamily: 'Inter' },
  })
    .render()
    .asPng();

const camel = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

/** The SVG text as nested [element, attributes, children], which needs no parser in the app. */
function nodesOf(text) {
  const top = [];
  const open = [top];
  for (const [, closing, tag, attributes, empty] of text.matchAll(
    /<(\/?)([\w]+)((?:\s+[\w-]+="[^"]*")*)\s*(\/?)>/g,
  )) {
    if (closing) {
      open.pop();
      continue;
    }
    const values = Object.fromEntries(
      [...attributes.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [
        camel(name),
        /^-?\d*\.?\d+$/.test(value) ? Number(value) : value,
      ]),
    );
    const node = [tag, values];
    open[open.length - 1].push(node);
    if (!empty) {
      node.push([]);
      open.push(node[2]);
    }
  }
  return top;
}

const call = (picture) => {
  const { canvas, body } = draw(picture);
  const ink = inkOf(picture.colour);
  return `drawing(${picture.w}, ${picture.h}, '0 0 ${canvas.join(' ')}', '${ink}', ${JSON.stringify(nodesOf(body))})`;
};

const GENERATED =
  '// Drawn by scripts/assets/generate.mjs.\n// biome-ignore-all format: path data\n';

function write(picture) {
  if (picture.file === 'icon') return;
  if (picture.file === 'drawing') {
    writeFileSync(
      join(drawings, `${picture.entry}.ts`),
      `${GENERATED}import { drawing } from './drawing';\n\nexport default ${call(picture)};\n`,
    );
    return;
  }
  const path = join(images, picture.file);
  mkdirSync(dirname(path), { recursive: true });
  const source = svg(picture);
  for (const [zoom, ending] of [
    [1, '.png'],
    [2, '@2x.png'],
    [3, '@3x.png'],
  ]) {
    writeFileSync(path.replace(/\.png$/, ending), render(source, zoom));
  }
}

function writeIndexes(pictures) {
  const entries = pictures
    .filter(({ file }) => file !== 'icon')
    .map(({ entry, file }) =>
      file === 'drawing'
        ? `  get ${entry}(): Drawing { return require('../drawings/${entry}').default; },`
        : `  get ${entry}(): ImageSourcePropType { return require('./${file}'); },`,
    );
  writeFileSync(
    join(images, 'index.ts'),
    `${GENERATED}import type { ImageSourcePropType } from 'react-native';
import type { Drawing } from '../drawings/drawing';

/** Every still picture by its name. Getters, so that a picture is loaded when it is first shown. */
export const assetIndex = {
${entries.join('\n')}
};

export type AssetName = keyof typeof assetIndex;
`,
  );
  const icons = pictures.filter(({ file }) => file === 'icon');
  writeFileSync(
    join(root, 'src/common/Icon/iconDrawings.ts'),
    `${GENERATED}import { drawing } from '@/assets/drawings/drawing';

export const iconDrawings = {
${icons.map((icon) => `  ${icon.entry}: ${call(icon)},`).join('\n')}
};
`,
  );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const wanted = process.argv.slice(2);
  const pictures = readManifest();
  if (!wanted.length) {
    for (const folder of [images, drawings]) mkdirSync(folder, { recursive: true });
    writeIndexes(pictures);
  }
  const failed = [];
  for (const picture of pictures) {
    if (wanted.length && !wanted.includes(picture.entry)) continue;
    try {
      write(picture);
    } catch (error) {
      failed.push(`${picture.entry}: ${error.message}`);
    }
  }
  if (failed.length) {
    console.error(failed.join('\n'));
    process.exitCode = 1;
  }
}
