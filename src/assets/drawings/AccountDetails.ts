// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The group sets the stroke once for all three shapes; the shoulder arc ends on the ring of radius
 * 10.
 */
export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["path",{"d":"M17.925 20.056a6 6 0 0 0-11.851.001"}],["circle",{"cx":12,"cy":11,"r":4}],["circle",{"cx":12,"cy":12,"r":10}]]]]);
