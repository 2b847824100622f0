// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The arrow uses a 24-unit grid: scaled to 21.6 and shifted by 7.2, it sits centred in 36.
 */
export default drawing(36, 36, '0 0 36 36', '#FFFFFF', [["circle",{"cx":18,"cy":18,"r":18,"fill":"#000000"}],["g",{"transform":"translate(7.2 7.2) scale(0.9)"},[["path",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2,"d":"m12 19l-7-7l7-7m7 7H5"}]]]]);
