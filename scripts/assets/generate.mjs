// Draws the pictures of pictures.txt: node scripts/assets/generate.mjs [entry ...]
// Without entries it draws all of them and writes the indexes anew.
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { draw, inkOf } from './draw.mjs';
import { withOutlines } from './lettering.mjs';
import { LOGO_CANVAS, logo, logoTile } from './logo.mjs';
import { FONT, frameSvg, RATE, toLottie } from './lottie.mjs';
import { animate } from './motions.mjs';

const here = dirname(fileURLToPath(import.meta.url));
const root = join(here, '../..');
const images = join(root, 'src/assets/images');
const drawings = join(root, 'src/assets/drawings');
const animations = join(root, 'src/assets/animations');
const videos = join(root, 'src/assets/videos');

/**
 * Reads one picture per line, as five cells parted by " | "; blank lines and lines that start with
 * # are skipped. A size of "48" means 48 x 48, "320x200" gives both sides. Throws before anything
 * is drawn when two pictures would write to the same path.
 */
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
    // A file without a dot, such as "icon" or "drawing", is a kind and not a path, so many entries
    // may share it and the entry's name tells them apart.
    const path = (file.includes('.') ? file : `${file}/${entry}`).toLowerCase();
    if (paths.has(path)) throw new Error(`${entry}: the file ${path} is there already`);
    paths.add(path);
  }
  return pictures;
}

/**
 * Width and height must stay side by side in this order, because the contact sheet finds and
 * replaces them as one piece.
 */
export function svg(picture) {
  const { canvas, body } = draw(picture);
  const ink = inkOf(picture.colour);
  // Emoji bring their own colours and ignore the ink, so gray has to be done with a filter that
  // takes the saturation away.
  const faded = picture.source.startsWith('emoji') && picture.colour === 'gray';
  const content = faded
    ? `<filter id="faded"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#faded)" opacity="0.55">${body}</g>`
    : body;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${picture.w}" height="${picture.h}" viewBox="0 0 ${canvas.join(' ')}" fill="none" color="${ink}">${content}</svg>`;
}

/**
 * The zoom multiplies the size written in the SVG: a picture 24 wide becomes 72 pixels wide at 3.
 */
export const render = (source, zoom) =>
  new Resvg(source, {
    fitTo: { mode: 'zoom', value: zoom },
    font: FONT,
  })
    .render()
    .asPng();

const camel = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

/** The SVG text as nested [element, attributes, children], which needs no parser in the app. */
function nodesOf(text) {
  const top = [];
  // The last list in `open` receives the next node. An opening tag adds its list of children, a
  // closing tag removes it. So <g opacity="0.5"><path d="M0 0"/></g> becomes [["g", {opacity:
  // 0.5}, [["path", {d: "M0 0"}]]]]. Text between tags is not kept.
  const open = [top];
  for (const [, closing, tag, attributes, empty] of text.matchAll(
    /<(\/?)([\w]+)((?:\s+[\w-]+="[^"]*")*)\s*(\/?)>/g,
  )) {
    if (closing) {
      open.pop();
      continue;
    }
    // A value that is a plain number becomes one, and "0.5" turns into 0.5; lists such as "0 0 24
    // 24", colours and paths stay strings.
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

/**
 * Returns source code, not a picture. Letters have to become outlines before `nodesOf` runs, since
 * it drops text.
 */
const call = (picture) => {
  const { canvas, body } = draw(picture);
  const ink = inkOf(picture.colour);
  return `drawing(${picture.w}, ${picture.h}, '0 0 ${canvas.join(' ')}', '${ink}', ${JSON.stringify(nodesOf(withOutlines(body)))})`;
};

const GENERATED =
  '// Drawn by scripts/assets/generate.mjs.\n// biome-ignore-all format: path data\n';

/** Needs ffmpeg on the PATH; what it makes is committed, so that only who changes it needs it. */
function ffmpeg(options, input) {
  const made = spawnSync('ffmpeg', ['-v', 'error', '-y', ...options], { input });
  // Without ffmpeg on the PATH the status is null and `error` tells why; when ffmpeg itself fails,
  // the reason is in its error output.
  if (made.status !== 0) throw new Error(made.error?.message ?? `${made.stderr}`);
}

/**
 * Renders the frames as numbered PNGs in a temporary folder and has ffmpeg join them. Width and
 * height have to be even after the zoom of 1.5, as x264 demands for yuv420p: 320 gives 480.
 */
function writeClip(picture) {
  const clip = animate(picture);
  const folder = mkdtempSync(join(tmpdir(), 'clip-'));
  try {
    for (let frame = 0; frame < clip.frames; frame++) {
      // Four digits, to match the %04d that ffmpeg reads.
      const name = `${String(frame).padStart(4, '0')}.png`;
      // The video format has no transparency, hence the black ground.
      writeFileSync(join(folder, name), render(frameSvg(clip, frame, '#000000'), 1.5));
    }
    ffmpeg([
      ...['-framerate', `${RATE}`, '-i', join(folder, '%04d.png')],
      ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '24', '-pix_fmt', 'yuv420p'],
      ...['-movflags', '+faststart', '-an', join(videos, picture.file)],
    ]);
  } finally {
    // Runs after a failure too, so no frames are left behind.
    rmSync(folder, { recursive: true });
  }
}

/** For pictures as large as the screen: one density, and less to load than a PNG. */
const writePhoto = (picture, path) =>
  ffmpeg(
    ['-f', 'image2pipe', '-i', '-', '-pix_fmt', 'yuvj420p', '-q:v', '6', path],
    render(svg(picture), 3),
  );

/**
 * The `file` cell decides what is made. Icons return at once because `writeIndexes` draws them
 * together into one module; a run that names entries therefore leaves icons as they are.
 */
function write(picture) {
  if (picture.file === 'icon') return;
  if (picture.file === 'drawing') {
    writeFileSync(
      join(drawings, `${picture.entry}.ts`),
      `${GENERATED}import { drawing } from './drawing';\n\nexport default ${call(picture)};\n`,
    );
    return;
  }
  if (picture.file.endsWith('.json')) {
    const file = toLottie(animate(picture), picture.entry);
    writeFileSync(join(animations, picture.file), `${JSON.stringify(file)}\n`);
    return;
  }
  if (picture.file.endsWith('.mp4')) {
    writeClip(picture);
    return;
  }
  const path = join(images, picture.file);
  mkdirSync(dirname(path), { recursive: true });
  if (picture.file.endsWith('.jpg')) {
    writePhoto(picture, path);
    return;
  }
  const source = svg(picture);
  for (const [zoom, ending] of [
    [1, '.png'],
    [2, '@2x.png'],
    [3, '@3x.png'],
  ]) {
    writeFileSync(path.replace(/\.png$/, ending), render(source, zoom));
  }
}

/**
 * Writes a getter per file with this ending, so the require runs on access and not when the index
 * is loaded. `type` goes into the generated TypeScript as it stands.
 */
function writeMoving(pictures, folder, name, ending, type, about) {
  const entries = pictures
    .filter(({ file }) => file.endsWith(ending))
    .map(({ entry, file }) => `  get ${entry}(): ${type} { return require('./${file}'); },`);
  writeFileSync(
    join(folder, 'index.ts'),
    `${GENERATED}\n/** ${about} */\nexport const ${name} = {\n${entries.join('\n')}\n};\n`,
  );
}

/** The index of animations for browsers: a page shall not fetch them all at its start. */
function writeFetchedAnimations(pictures) {
  const entries = pictures
    .filter(({ file }) => file.endsWith('.json'))
    .map(({ entry, file }) => `  ${entry}: () => import('./${file}'),`);
  writeFileSync(
    join(animations, 'index.web.ts'),
    `${GENERATED}\n/** The same for browsers, where each animation is a file of its own, fetched when it is first shown. */\nexport const animationIndex = {\n${entries.join('\n')}\n};\n`,
  );
}

/** Apart from the other pictures, since only one screen shows them. */
function writeRewards(pictures) {
  const entries = pictures
    .filter(({ file }) => file.startsWith('rewardImages/'))
    .map(({ file, source }) => {
      // Leaves out the kind and the word after it, and turns line breaks into spaces: "reward star
      // Well / done" gives "Well done".
      const words = source.split(' ').slice(2).join(' ').replaceAll(' / ', ' ');
      // The index lies in the same folder as the pictures, so the path shrinks to the file's name.
      return `  { get image(): ImageSourcePropType { return require('./${basename(file)}'); }, words: ${JSON.stringify(words)} },`;
    });
  const folder = join(images, 'rewardImages');
  mkdirSync(folder, { recursive: true });
  writeFileSync(
    join(folder, 'index.ts'),
    `${GENERATED}import type { ImageSourcePropType } from 'react-native';

/** The pictures that reward a finished review, with what is written on them. */
export const REWARD_IMAGES = [
${entries.join('\n')}
];
`,
  );
}

/**
 * Builds the indexes from the manifest and does not look at the folders, so an entry is listed
 * whether or not its file could be drawn.
 */
function writeIndexes(pictures) {
  writeFetchedAnimations(pictures);
  writeRewards(pictures);
  writeMoving(
    pictures,
    animations,
    'animationIndex',
    '.json',
    'object',
    'Every Lottie animation by its name, parsed when it is first shown.',
  );
  writeMoving(
    pictures,
    videos,
    'videoIndex',
    '.mp4',
    'number | string',
    'Every video clip by its name, as a source for the video player.',
  );
  // Drawings and PNGs share one index; photos ending in .jpg and everything that moves are not
  // listed here.
  const entries = pictures
    .filter(({ file }) => file === 'drawing' || file.endsWith('.png'))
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
  // Icons are drawn right here, outside the loop that collects failures, so one that cannot be
  // drawn ends the run.
  const icons = pictures.filter(({ file }) => file === 'icon');
  writeFileSync(
    join(root, 'src/kit/Icon/iconDrawings.ts'),
    `${GENERATED}import { drawing } from '@/assets/drawings/drawing';

export const iconDrawings = {
${icons.map((icon) => `  ${icon.entry}: ${call(icon)},`).join('\n')}
};
`,
  );
}

/** What a phone's home screen, its splash screen and a browser show of the logo. */
function writeLogos() {
  // Changes the visible square around the logo's middle. A side of 96 starts at -12 and adds a
  // margin of 12 all round; a side of 68 starts at 2 and trims 2 from each edge.
  const square = (body, side = LOGO_CANVAS) => {
    const start = (LOGO_CANVAS - side) / 2;
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${start} ${start} ${side} ${side}">${body}</svg>`;
  };
  const png = (file, source, value = 1024) =>
    writeFileSync(
      join(root, 'src/assets', file),
      new Resvg(source, { fitTo: { mode: 'width', value } }).render().asPng(),
    );
  png('app-icon.png', square(logoTile(0)));
  // Android cuts its own shape out of the middle two thirds.
  png('app-icon-front.png', square(logo('#0D0F0F'), 96));
  png('splash-logo.png', square(logoTile()));
  // Android shows its outline only.
  png('notification-icon.png', square(logo('#FFFFFF'), 68), 96);

  writeFileSync(join(root, 'public/icon.svg'), `${square(`<title>Velmor</title>${logoTile()}`)}\n`);
  const page = join(root, 'public/index.html');
  const html = readFileSync(page, 'utf8');
  // The page shows it before anything else has been fetched.
  const marked = html.replace(/(<svg class="logo"[^>]*>)[\s\S]*?(<\/svg>)/, `$1${logoTile()}$2`);
  // A page that is up to date, or has no such element, is not written again.
  if (marked !== html) writeFileSync(page, marked);
}

// The contact sheet imports functions from this module; without this check that import would start
// drawing.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const wanted = process.argv.slice(2);
  const pictures = readManifest();
  if (!wanted.length) {
    for (const folder of [images, drawings, animations, videos])
      mkdirSync(folder, { recursive: true });
    writeIndexes(pictures);
    writeLogos();
  }
  // One bad entry does not stop the others: failures are gathered, printed at the end and turned
  // into exit code 1.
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
