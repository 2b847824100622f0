// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(8, 8, '0 0 8 8', '#FF6E4A', [["path",{"fill":"currentColor","d":"M0 4a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z"}]]);
