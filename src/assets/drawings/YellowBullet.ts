// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(10, 10, '0 0 10 10', '#FFC94A', [["path",{"fill":"currentColor","d":"M0 5a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z"}]]);
