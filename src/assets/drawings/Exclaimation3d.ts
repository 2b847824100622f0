// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Each group brings its own grid: the disc 100 units times 1.2, the sparkles 20 units times 0.6
 * and 0.78, the mark 32 units times 2.1, or 67.2, centred by a shift of 26.4. A new scale
 * therefore calls for a new shift.
 */
export default drawing(120, 120, '0 0 120 120', '#FF6E4A', [["g",{"transform":"translate(0 0) scale(1.2)"},[["circle",{"cx":50,"cy":50,"r":47,"fill":"#43241A"}]]],["g",{"transform":"translate(13.2 80.4) scale(0.6)"},[["path",{"fill":"#FF6E4A","d":"M10 0Q10 10 20 10Q10 10 10 20Q10 10 0 10Q10 10 10 0Z"}]]],["g",{"transform":"translate(88.2 19.8) scale(0.78)"},[["path",{"fill":"#FF6E4A","d":"M10 0Q10 10 20 10Q10 10 10 20Q10 10 0 10Q10 10 10 0Z"}]]],["g",{"transform":"translate(101.52 42.72) scale(0.168)"},[["circle",{"cx":10,"cy":10,"r":10,"fill":"#FF6E4A"}]]],["g",{"transform":"translate(26.4 26.4) scale(2.1)"},[["path",{"fill":"#f8312f","d":"M13 20.513a2.501 2.501 0 0 0 5 0V4.487a2.501 2.501 0 0 0-5 0zm0 6.987c0 1.375 1.125 2.5 2.5 2.5s2.5-1.125 2.5-2.5s-1.125-2.5-2.5-2.5a2.51 2.51 0 0 0-2.5 2.5"}]]]]);
