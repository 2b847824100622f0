// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Transforms apply from the inside out: x = 10 in the mark becomes 10 × 2/3 − 6, about 0.67, and
 * the outer shift of 1 makes it 1.67. Mark, dot and link are centred near y = 20, so changing one
 * vertical shift puts the row out of line.
 */
export default drawing(96, 40, '0 0 96 40', '#FFFFFF', [["g",{"transform":"translate(1 2) scale(1)"},[["g",{"transform":"translate(-6 -6) scale(0.6666666666666666)"},[["path",{"fill":"currentColor","d":"M10.99 26.24Q10 24.5 12 24.5L22 24.5Q24 24.5 25 26.23L35 43.67Q36 45.4 37 43.67L47 26.23Q48 24.5 50 24.5L60 24.5Q62 24.5 61.01 26.24L42.99 57.76Q42 59.5 40 59.5L32 59.5Q30 59.5 29.01 57.76ZM36 12Q37.52 19.98 45.5 21.5Q37.52 23.02 36 31Q34.48 23.02 26.5 21.5Q34.48 19.98 36 12Z"}]]]]],["g",{"transform":"translate(58 6) scale(1.16)"},[["path",{"fill":"none","stroke":"currentColor","strokeWidth":2,"strokeLinecap":"round","strokeLinejoin":"round","d":"M10 13a5 5 0 0 0 7.54.54l3-3a5 5 0 0 0-7.07-7.07l-1.72 1.71M14 11a5 5 0 0 0-7.54-.54l-3 3a5 5 0 0 0 7.07 7.07l1.71-1.71"}]]],["path",{"fill":"currentColor","d":"M44 20a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z"}]]);
