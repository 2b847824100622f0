// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(2, 60, '0 0 2 60', '#555555', [["path",{"fill":"none","stroke":"currentColor","strokeWidth":2,"strokeLinecap":"round","strokeLinejoin":"round","strokeDasharray":"0.1 6","d":"M1 1V60"}]]);
