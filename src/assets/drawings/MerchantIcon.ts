// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The 24-unit shop is scaled to 21.6 and shifted by 9.2, which centres it in 40; its stroke of 2
 * shrinks to 1.8. The disc keeps its dark fill while the shop follows currentColor.
 */
export default drawing(40, 40, '0 0 40 40', '#A5A5A5', [["circle",{"cx":20,"cy":20,"r":20,"fill":"#212121"}],["g",{"transform":"translate(9.2 9.2) scale(0.9)"},[["g",{"fill":"none","stroke":"currentColor","strokeLinecap":"round","strokeLinejoin":"round","strokeWidth":2},[["path",{"d":"M15 21v-5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v5m8.774-10.69a1.12 1.12 0 0 0-1.549 0a2.5 2.5 0 0 1-3.451 0a1.12 1.12 0 0 0-1.548 0a2.5 2.5 0 0 1-3.452 0a1.12 1.12 0 0 0-1.549 0a2.5 2.5 0 0 1-3.77-3.248l2.889-4.184A2 2 0 0 1 7 2h10a2 2 0 0 1 1.653.873l2.895 4.192a2.5 2.5 0 0 1-3.774 3.244"}],["path",{"d":"M4 10.95V19a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8.05"}]]]]]]);
