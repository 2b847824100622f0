// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The fills and strokes are fixed colours and none is currentColor, so changing the current colour
 * leaves this drawing as it is.
 */
export default drawing(30, 30, '0 0 30 30', '#FFC94A', [["circle",{"cx":15,"cy":15,"r":11.792,"fill":"#FFC94A","stroke":"#FFC94A","strokeWidth":1.417}],["g",{"fill":"none","stroke":"#000000","strokeWidth":1.111,"strokeLinejoin":"round","strokeLinecap":"round"},[["circle",{"cx":15,"cy":10.9,"r":3.254}],["path",{"d":"M8.2 21.6c.3-3.3 2.3-5.2 4.7-5.6l2.1 2.2 2.1-2.2c2.4.4 4.4 2.3 4.7 5.6M15 18.2l-1 1.4 1 3.6 1-3.6Z"}]]]]);
