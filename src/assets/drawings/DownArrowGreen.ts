// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(16, 16, '0 0 24 24', '#4AFFE0', [["path",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2,"d":"m6 9l6 6l6-6"}]]);
