// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(343, 140, '0 0 343 140', '#1F3A4D', [["ellipse",{"cx":171.5,"cy":0,"rx":212.66,"ry":140,"fill":"currentColor"}]]);
