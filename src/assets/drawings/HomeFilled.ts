// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The door is a second subpath, which evenodd leaves open; its base lies on the house's lower edge
 * at 22.
 */
export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["path",{"fill":"currentColor","fillRule":"evenodd","d":"M2 10a3 3 0 0 1 1.1-2.3l7-5.9a3 3 0 0 1 3.8 0l7 5.9A3 3 0 0 1 22 10v9a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3ZM9 22h6v-7.6a1.4 1.4 0 0 0-1.4-1.4h-3.2A1.4 1.4 0 0 0 9 14.4Z"}]]);
