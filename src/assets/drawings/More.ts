// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["circle",{"cx":12,"cy":12,"r":10}],["path",{"d":"M17 12h.01M12 12h.01M7 12h.01"}]]]]);
