// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * Lines stand 31.25 apart (375 / 12) and begin half a step in, at 15.625. The gradient is in user
 * space, so the whole grid fades from one centre; its id must match the url in the stroke.
 */
export default drawing(375, 300, '0 0 375 300', '#4AFFE0', [["defs",{},[["radialGradient",{"id":"CardTypeGridFade","gradientUnits":"userSpaceOnUse","cx":187.5,"cy":120,"r":206.25000000000003},[["stop",{"offset":0,"stopColor":"#4AFFE0","stopOpacity":0.3}],["stop",{"offset":1,"stopColor":"#4AFFE0","stopOpacity":0}]]]]],["path",{"fill":"none","stroke":"url(#CardTypeGridFade)","strokeWidth":1,"d":"M15.625 0V300M46.875 0V300M78.125 0V300M109.375 0V300M140.625 0V300M171.875 0V300M203.125 0V300M234.375 0V300M265.625 0V300M296.875 0V300M328.125 0V300M359.375 0V300M0 15.625H375M0 46.875H375M0 78.125H375M0 109.375H375M0 140.625H375M0 171.875H375M0 203.125H375M0 234.375H375M0 265.625H375M0 296.875H375"}]]);
