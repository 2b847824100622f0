// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import { drawing } from './drawing';

/**
 * The hands are cut out of the disc by evenodd. The fill is a fixed white, so it does not follow
 * currentColor.
 */
export default drawing(30, 30, '0 0 30 30', '#FFFFFF', [["path",{"fill":"#FFFFFF","fillRule":"evenodd","d":"M2.5 15a12.5 12.5 0 1 0 25 0a12.5 12.5 0 1 0 -25 0ZM15.95 7.8L15.95 14.72L20.16 17.84L20.41 18.11L20.54 18.46L20.52 18.83L20.36 19.16L20.09 19.41L19.74 19.54L19.37 19.52L19.04 19.36L14.05 15.68L14.05 7.8L14.12 7.44L14.33 7.13L14.64 6.92L15 6.85L15.36 6.92L15.67 7.13L15.88 7.44Z"}]]);
