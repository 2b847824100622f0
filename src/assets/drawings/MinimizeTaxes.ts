// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The disc is on a 100-unit grid (times 0.48 gives 48), the chart on a 32-unit one: 26.88 wide,
 * centred by 10.56. Sheet, grid lines and falling red line are painted in that order, each over
 * the one before.
 */
export default drawing(48, 48, '0 0 48 48', '#4AFFE0', [["g",{"transform":"translate(0 0) scale(0.48)"},[["circle",{"cx":50,"cy":50,"r":47,"fill":"#163B35"}]]],["g",{"transform":"translate(10.56 10.56) scale(0.84)"},[["g",{"fill":"none"},[["path",{"fill":"#e1d8ec","d":"M2.909 6.617L2.29 4.5A4 4 0 0 1 6 2h20a4 4 0 0 1 4 4v18l-1 1l.898 1.902A4 4 0 0 1 26 30H6a4 4 0 0 1-4-4V7.126z"}],["path",{"fill":"#b4acbc","d":"M10 11v10H2v1h8v8h1v-8h10v8h1v-8h8v-1h-8V11h8v-1h-8V2h-1v8H11V2h-1v8H2v1zm1 0h10v10H11z"}],["path",{"fill":"#e93e67","d":"M2.297 4.485A4 4 0 0 0 2 6v1.125l13.868 13.713a2.2 2.2 0 0 0 3.052.04l2.15-2.017a.5.5 0 0 1 .694.01l8.129 8.053q.025-.106.044-.216L30 24l-7.062-6.738a2.2 2.2 0 0 0-3.06-.03l-2.15 2.041a.5.5 0 0 1-.698-.01z"}]]]]]]);
