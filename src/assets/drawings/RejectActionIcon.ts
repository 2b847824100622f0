// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The cross is one filled outline of twelve corners, so its thickness lies in the points and not
 * in a stroke width.
 */
export default drawing(48, 48, '0 0 24 24', '#FF4B4B', [["circle",{"cx":12,"cy":12,"r":11.4,"fill":"none","stroke":"currentColor","strokeWidth":1.1}],["path",{"fill":"currentColor","d":"M12 10.59L15.25 7.33L16.67 8.75L13.41 12L16.67 15.25L15.25 16.67L12 13.41L8.75 16.67L7.33 15.25L10.59 12L7.33 8.75L8.75 7.33Z"}]]);
