// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The mark has a margin of 9 units in its own grid: 9 × 0.5926 is 5.333, which the shift takes
 * away, so units 9 to 63 fill the box of 32.
 */
export default drawing(32, 32, '0 0 32 32', '#4AFFE0', [["g",{"transform":"translate(-5.333333333333333 -5.333333333333333) scale(0.5925925925925926)"},[["path",{"fill":"currentColor","d":"M10.99 26.24Q10 24.5 12 24.5L22 24.5Q24 24.5 25 26.23L35 43.67Q36 45.4 37 43.67L47 26.23Q48 24.5 50 24.5L60 24.5Q62 24.5 61.01 26.24L42.99 57.76Q42 59.5 40 59.5L32 59.5Q30 59.5 29.01 57.76ZM36 12Q37.52 19.98 45.5 21.5Q37.52 23.02 36 31Q34.48 23.02 26.5 21.5Q34.48 19.98 36 12Z"}]]]]);
