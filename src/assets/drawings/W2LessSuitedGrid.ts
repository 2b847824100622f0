// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The grid lines lie 31.25 apart, starting at half a step: 15.625, 46.875 and so on. Their stroke
 * fades from 0.3 opacity at (187.5, 168) to nothing at a radius of 231, so the bottom edge, 252
 * below the centre, is invisible. Nothing here uses currentColor, so a colour prop changes
 * nothing.
 */
export default drawing(375, 420, '0 0 375 420', '#4AFFE0', [["defs",{},[["radialGradient",{"id":"W2LessSuitedGridFade","gradientUnits":"userSpaceOnUse","cx":187.5,"cy":168,"r":231.00000000000003},[["stop",{"offset":0,"stopColor":"#4AFFE0","stopOpacity":0.3}],["stop",{"offset":1,"stopColor":"#4AFFE0","stopOpacity":0}]]]]],["path",{"fill":"none","stroke":"url(#W2LessSuitedGridFade)","strokeWidth":1,"d":"M15.625 0V420M46.875 0V420M78.125 0V420M109.375 0V420M140.625 0V420M171.875 0V420M203.125 0V420M234.375 0V420M265.625 0V420M296.875 0V420M328.125 0V420M359.375 0V420M0 15.625H375M0 46.875H375M0 78.125H375M0 109.375H375M0 140.625H375M0 171.875H375M0 203.125H375M0 234.375H375M0 265.625H375M0 296.875H375M0 328.125H375M0 359.375H375M0 390.625H375"}]]);
