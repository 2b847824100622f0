// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Three stars of one shape: each control point lies 0.16 of the reach from the centre on both
 * axes, as 1.52 for 9.5.
 */
export default drawing(24, 24, '0 0 24 24', '#4AFFE0', [["path",{"fill":"currentColor","d":"M10.5 3.5Q12.02 11.48 20 13Q12.02 14.52 10.5 22.5Q8.98 14.52 1 13Q8.98 11.48 10.5 3.5Z"}],["path",{"fill":"currentColor","d":"M19.4 1Q20.04 4.36 23.4 5Q20.04 5.64 19.4 9Q18.76 5.64 15.4 5Q18.76 4.36 19.4 1Z"}],["path",{"fill":"currentColor","d":"M20 17.4Q20.42 19.58 22.6 20Q20.42 20.42 20 22.6Q19.58 20.42 17.4 20Q19.58 19.58 20 17.4Z"}]]);
