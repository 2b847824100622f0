// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The hands are a filled outline, so their thickness of 2 (from 11 to 13) lies in the points and
 * no strokeWidth changes it.
 */
export default drawing(48, 48, '0 0 24 24', '#FFFFFF', [["circle",{"cx":12,"cy":12,"r":11.4,"fill":"none","stroke":"currentColor","strokeWidth":1.1}],["path",{"fill":"currentColor","d":"M13 6.4L13 11.63L16.1 13.44L16.4 13.69L16.57 14.05L16.59 14.43L16.46 14.8L16.21 15.1L15.85 15.27L15.47 15.29L15.1 15.16L11 12.77L11 6.4L11.08 6.02L11.29 5.69L11.62 5.48L12 5.4L12.38 5.48L12.71 5.69L12.92 6.02Z"}]]);
