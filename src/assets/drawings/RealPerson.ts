// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Radius 36 plus half the stroke of 3 gives 37.5, exactly half the box. The seal's 24-unit grid is
 * doubled to 48 and shifted by 13.5, so its stroke of 1.8 shows as 3.6.
 */
export default drawing(75, 75, '0 0 75 75', '#FFC94A', [["circle",{"cx":37.5,"cy":37.5,"r":36,"fill":"#0D0F0F","stroke":"currentColor","strokeWidth":3}],["g",{"transform":"translate(13.5 13.5) scale(2)"},[["path",{"fill":"none","stroke":"currentColor","strokeWidth":1.8,"strokeLinecap":"round","strokeLinejoin":"round","d":"M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76Z"}],["path",{"fill":"none","stroke":"currentColor","strokeWidth":1.8,"strokeLinecap":"round","strokeLinejoin":"round","d":"m9 12 2 2 4-4"}]]]]);
