// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The connecting lines stop at the rims of the circles, not at their centres, as they would show
 * inside the unfilled rings.
 */
export default drawing(18, 18, '0 0 24 24', '#000000', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["circle",{"cx":18,"cy":5,"r":3}],["circle",{"cx":6,"cy":12,"r":3}],["circle",{"cx":18,"cy":19,"r":3}],["path",{"d":"m8.59 13.51l6.83 3.98m-.01-10.98l-6.82 3.98"}]]]]);
