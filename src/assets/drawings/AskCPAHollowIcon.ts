// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Radius 11.4 plus half the 1.1 stroke reaches 11.95, so the ring just fits the 24-unit box
 * unclipped.
 */
export default drawing(48, 48, '0 0 24 24', '#FFC94A', [["circle",{"cx":12,"cy":12,"r":11.4,"fill":"none","stroke":"currentColor","strokeWidth":1.1}],["path",{"fill":"currentColor","d":"M9 9a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM6.2 17.6c.5-2.9 2.8-4.3 5.8-4.3s5.3 1.4 5.8 4.3a8.1 8.1 0 0 1-11.6 0Z"}]]);
