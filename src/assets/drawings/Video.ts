// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The rect and the path inherit the group's stroke, so both take the ink that paint puts in place
 * of currentColor; #4AFFE0 is the fallback.
 */
export default drawing(32, 32, '0 0 24 24', '#4AFFE0', [["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["path",{"d":"m16 13l5.223 3.482a.5.5 0 0 0 .777-.416V7.87a.5.5 0 0 0-.752-.432L16 10.5"}],["rect",{"width":14,"height":12,"x":2,"y":6,"rx":2}]]]]);
