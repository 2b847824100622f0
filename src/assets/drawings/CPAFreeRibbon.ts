// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The right edge runs in from 96 to 87 at mid-height, which makes the notch; the letters are
 * strokes and need no font.
 */
export default drawing(96, 32, '0 0 96 32', '#FFC94A', [["path",{"fill":"currentColor","d":"M0 0h96l-9 16 9 16H0Z"}],["g",{"fill":"none","stroke":"#0D0F0F","strokeWidth":2.6,"strokeLinecap":"round","strokeLinejoin":"round"},[["path",{"d":"M16 22V10h7M16 16h5.6M31 22V10h4a3.3 3.3 0 0 1 0 6.6h-4M35.4 16.8L39 22M54 10h-7v12h7M47 16h5.6M69 10h-7v12h7M62 16h5.6"}]]]]);
