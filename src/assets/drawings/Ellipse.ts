// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(343, 120, '0 0 343 120', '#000000', [["ellipse",{"cx":171.5,"cy":120,"rx":212.66,"ry":120,"fill":"currentColor","opacity":0.8}]]);
