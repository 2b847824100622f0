// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The disc and three dots are one path, so evenodd leaves the dots as holes; their centres stand
 * 4.6 apart.
 */
export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["path",{"fill":"currentColor","fillRule":"evenodd","d":"M1 12a11 11 0 1 0 22 0a11 11 0 1 0 -22 0ZM6 12a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0ZM10.6 12a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0ZM15.2 12a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0Z"}]]);
