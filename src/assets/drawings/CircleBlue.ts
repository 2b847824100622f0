// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(120, 120, '0 0 120 120', '#1F3A4D', [["path",{"fill":"currentColor","d":"M0 60a60 60 0 1 0 120 0a60 60 0 1 0 -120 0Z"}]]);
