// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(120, 60, '0 0 120 60', '#4AFFE0', [["path",{"fill":"none","stroke":"currentColor","strokeWidth":2,"strokeLinecap":"round","strokeLinejoin":"round","strokeDasharray":"6 6","d":"M119 59H21A20 20 0 0 1 1 39V0"}]]);
