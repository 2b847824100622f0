// Drawings in the app have no text: their letters become outlines.
import { Resvg } from '@resvg/resvg-js';
import { FONT } from './lottie.mjs';

const OPEN = '<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1">';

const outlinesOf = (text) => {
  // Resvg writes its simplified tree back as SVG, in which text has become paths set in the fonts
  // of FONT.
  const plain = new Resvg(`${OPEN}${text}</svg>`, { font: FONT }).toString();
  return [...plain.matchAll(/<path fill="([^"]*)"[^>]* d="([^"]*)"/g)]
    .map(([, fill, d]) => {
      // Shortens the data to one decimal and drops spaces around commands: "M 12.347 5.96 L 3 4"
      // becomes "M12.3 6L3 4".
      const short = d
        .replace(/-?\d+\.\d+/g, (n) => `${Number(Number(n).toFixed(1))}`)
        .replace(/ ?([MLQCZ]) ?/g, '$1');
      return `<path fill="${fill}" d="${short}"/>`;
    })
    .join('');
};

export const withOutlines = (body) => body.replace(/<text[^>]*>[^<]*<\/text>/g, outlinesOf);
