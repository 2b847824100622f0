// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Neighbouring arcs share an end point, such as 4.6,8.3 for red and yellow; only red and blue
 * leave an opening. The colours are fixed and ignore currentColor.
 */
export default drawing(24, 24, '0 0 24 24', '#FFFFFF', [["path",{"fill":"none","stroke":"#EA4335","strokeWidth":3.8,"d":"M4.6 8.3A8.4 8.4 0 0 1 18 6.1"}],["path",{"fill":"none","stroke":"#FBBC05","strokeWidth":3.8,"d":"M4.6 15.7A8.4 8.4 0 0 1 4.6 8.3"}],["path",{"fill":"none","stroke":"#34A853","strokeWidth":3.8,"d":"M17.6 18.2A8.4 8.4 0 0 1 4.6 15.7"}],["path",{"fill":"none","stroke":"#4285F4","strokeWidth":3.8,"d":"M12.2 12h8.2a8.4 8.4 0 0 1-2.8 6.2"}]]);
