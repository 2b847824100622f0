// More to draw with than the kit has; the reward pictures are larger than others.
import { INK, line, PRINT, put, rect, TONE } from '../kit.mjs';

export const DEEP = {
  green: '#1E8F7D',
  yellow: '#C98F1B',
  orange: '#C24E30',
  violet: '#6B4AD6',
};

export const path = (d, fill, more = '') => `<path fill="${fill}"${more && ` ${more}`} d="${d}"/>`;
export const ellipse = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${more && ` ${more}`}/>`;

/** What lies on the ground darkens it. */
export const shadow = (y, rx) => ellipse(0, y, rx, rx * 0.1, '#000000', 'fill-opacity="0.35"');

export const print = (x, y, widths, step = 12) =>
  widths.map((width, i) => rect(x, y + i * step, width, 5, 2.5, PRINT)).join('');

export const tick = (x, y, size, colour = INK) =>
  put(line('M-10 1L-3 8L10 -7', colour, 5), x, y, +(size / 20).toFixed(3));

export const cloud = (x, y, zoom, opacity = 0.16) =>
  put(
    path(
      'M-34 12a13 13 0 0 1 2 -26a20 20 0 0 1 37 -6a15 15 0 0 1 24 10a11 11 0 0 1 3 22Z',
      TONE.white,
      `fill-opacity="${opacity}"`,
    ),
    x,
    y,
    zoom,
  );
