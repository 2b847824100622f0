// The icon sets that pictures are composed of.
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const lucide = require('@iconify-json/lucide/icons.json');
const emoji = require('@iconify-json/fluent-emoji-flat/icons.json');

export const brands = require('simple-icons');

/** An outline on a canvas of 24 x 24, in the current colour. */
export function outlineIcon(name) {
  const icon = lucide.icons[name] ?? lucide.icons[lucide.aliases[name]?.parent];
  if (!icon) throw new Error(`lucide has no icon "${name}"`);
  return icon.body;
}

/** A coloured picture on a canvas of 32 x 32. */
export function emojiPicture(name) {
  if (!emoji.icons[name]) throw new Error(`fluent-emoji-flat has no picture "${name}"`);
  return emoji.icons[name].body;
}
