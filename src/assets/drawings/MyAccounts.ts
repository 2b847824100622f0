// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Both lines run from 3 to 21, exactly the sides of the rectangle (3 + 18), so they join its
 * frame.
 */
export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["path",{"d":"M3 11h3.75a2 2 0 0 1 1.6.8l.45.6a4 4 0 0 0 6.4 0l.45-.6a2 2 0 0 1 1.6-.8H21M3 7h18"}],["rect",{"width":18,"height":18,"x":3,"y":3,"rx":2}]]]]);
