// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The tick is a second subpath inside the disc, so evenodd cuts it out and whatever lies behind
 * shows through.
 */
export default drawing(48, 48, '0 0 24 24', '#4AFFE0', [["path",{"fill":"currentColor","fillRule":"evenodd","d":"M1 12a11 11 0 1 0 22 0a11 11 0 1 0 -22 0ZM8.31 11.69L10.65 14.04L15.75 8.24L16.06 8L16.44 7.9L16.82 7.95L17.16 8.15L17.4 8.46L17.5 8.84L17.45 9.22L17.25 9.56L10.75 16.96L6.89 13.11L6.68 12.78L6.6 12.4L6.68 12.02L6.89 11.69L7.22 11.48L7.6 11.4L7.98 11.48Z"}]]);
