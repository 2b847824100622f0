// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Eight arcs of radius 4 make the scalloped edge, and their steps add up to zero, so the path ends
 * where it began without a closing z.
 */
export default drawing(16, 16, '0 0 24 24', '#4AFFE0', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["path",{"d":"M3.85 8.62a4 4 0 0 1 4.78-4.77a4 4 0 0 1 6.74 0a4 4 0 0 1 4.78 4.78a4 4 0 0 1 0 6.74a4 4 0 0 1-4.77 4.78a4 4 0 0 1-6.75 0a4 4 0 0 1-4.78-4.77a4 4 0 0 1 0-6.76"}],["path",{"d":"m16 9l-5.5 5.5L8 12"}]]]]);
