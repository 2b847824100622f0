// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

export default drawing(32, 32, '0 0 32 32', '#4AFFE0', [["g",{"transform":"translate(0 0) scale(1)"},[["path",{"fill":"currentColor","transform":"translate(2 2)","d":"M2.6 5.4h5.2l5.6 13.4-2.6 5.4a1.2 1.2 0 0 1-2.2-.1Z"}],["path",{"fill":"currentColor","opacity":0.72,"d":"M11.4 26.2l7.4-16.6h5.4l-7.9 16.2a1.8 1.8 0 0 1-1.6 1h-2.6a.5.5 0 0 1-.7-.6Z"}],["path",{"fill":"currentColor","d":"M25.6 1.4000000000000004Q26.240000000000002 4.760000000000001 29.6 5.4Q26.240000000000002 6.04 25.6 9.4Q24.96 6.04 21.6 5.4Q24.96 4.760000000000001 25.6 1.4000000000000004Z"}]]]]);
