// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Paint order matters: the disc lies at the back, then the sparkles, the two box sides, the dark
 * opening and last the flaps, which cover its edges. The box uses a 32-unit grid: 32 × 2.8 is
 * 89.6, and 35.2 on either side makes 160.
 */
export default drawing(160, 160, '0 0 160 160', '#A5A5A5', [["circle",{"cx":80,"cy":80,"r":75.2,"fill":"#26292C"}],["path",{"fill":"#A5A5A5","d":"M25.6 107.2Q25.6 115.2 33.6 115.2Q25.6 115.2 25.6 123.2Q25.6 115.2 17.6 115.2Q25.6 115.2 25.6 107.2ZM128 26.4Q128 36.8 138.4 36.8Q128 36.8 128 47.199999999999996Q128 36.8 117.6 36.8Q128 36.8 128 26.4Z"}],["circle",{"cx":137.6,"cy":59.2,"r":2.24,"fill":"#A5A5A5"}],["g",{"transform":"translate(35.2 35.2) scale(2.8)"},[["path",{"fill":"#D3883E","d":"M4 13l12 5 12-5v11.6a2 2 0 0 1-1.2 1.8L16 31 5.2 26.4A2 2 0 0 1 4 24.6Z"}],["path",{"fill":"#A56953","d":"M16 18l12-5v11.6a2 2 0 0 1-1.2 1.8L16 31Z"}],["path",{"fill":"#6D4534","d":"M4 13l12-5 12 5-12 5Z"}],["path",{"fill":"#F3AD61","d":"M4 13l12 5-3.4 4.4L1 17.6ZM28 13l-12 5 3.4 4.4L31 17.6Z"}],["path",{"fill":"#E39D54","d":"M4 13L1.6 8.6 13 4l3 4ZM28 13l2.4-4.4L19 4l-3 4Z"}]]]]);
