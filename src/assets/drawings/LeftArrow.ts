// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(25, 25, '0 0 24 24', '#FFFFFF', [["path",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2,"d":"m12 19l-7-7l7-7m7 7H5"}]]);
