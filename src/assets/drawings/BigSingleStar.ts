// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(48, 48, '0 0 48 48', '#FFC94A', [["path",{"fill":"currentColor","d":"M24 2Q27.52 20.48 46 24Q27.52 27.52 24 46Q20.48 27.52 2 24Q20.48 20.48 24 2Z"}]]);
