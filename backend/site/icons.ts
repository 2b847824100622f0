import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

let set: IconSet | undefined;

const LOOKS = {
  plain: { line: '#74FFB4', ground: '#394790' },
  /** For cards that have a colour of their own. */
  onColor: { line: '#FFFFFF', ground: '#FFFFFF29' },
};

/** The lines of an icon in a field of 24 x 24; null when the set has none of that name. */
export const iconShapes = (name: string): string | null => {
  set ??= JSON.parse(
    readFileSync(require.resolve('@iconify-json/lucide/icons.json'), 'utf8'),
  ) as IconSet;
  const { icons, aliases = {} } = set;
  const key = Object.hasOwn(aliases, name) ? aliases[name]!.parent : name;
  return Object.hasOwn(icons, key) ? icons[key]!.body : null;
};

/** For the densest screens. */
const PIXELS = 288;

/** A line icon as a picture of its own, of a kind that phones draw too. */
export const drawIcon = (name: string, look: keyof typeof LOOKS = 'plain') => {
  const shapes = iconShapes(name);
  if (!shapes) return null;
  const { line, ground } = LOOKS[look];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-12 -12 48 48" color="${line}"><circle cx="12" cy="12" r="24" fill="${ground}"/>${shapes}</svg>`;
  const drawing = new Resvg(svg, { fitTo: { mode: 'width', value: PIXELS } }).render();
  return new Uint8Array(drawing.asPng());
};
