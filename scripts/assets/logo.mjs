// The app's logo, drawn once: a V that holds a star. Icon, favicon, splash screen, loader and nav bar
// all come from here.
import { star } from './signs.mjs';

export const LOGO_CANVAS = 72;
const GREEN = '#4AFFE0';
const DARK = '#0D0F0F';

/** A polygon whose corners are rounded by `radius`. */
const rounded = (points, radius) =>
  `${points
    .map((point, i) => {
      const towards = (other) => {
        const length = Math.hypot(other[0] - point[0], other[1] - point[1]);
        return point.map((n, axis) =>
          Number((n + ((other[axis] - n) * radius) / length).toFixed(2)),
        );
      };
      const from = towards(points.at(i - 1));
      const to = towards(points[(i + 1) % points.length]);
      return `${i ? 'L' : 'M'}${from.join(' ')}Q${point.join(' ')} ${to.join(' ')}`;
    })
    .join('')}Z`;

const letter = rounded(
  [
    [10, 24.5],
    [24, 24.5],
    [36, 45.4],
    [48, 24.5],
    [62, 24.5],
    [42, 59.5],
    [30, 59.5],
  ],
  2,
);

const outline = letter + star(36, 21.5, 9.5);

export const logo = (colour = 'currentColor') => `<path fill="${colour}" d="${outline}"/>`;

/** The logo on its tile; a system that cuts its icons itself gets one without corners. */
export const logoTile = (radius = 17) =>
  `<rect width="72" height="72" rx="${radius}" fill="${GREEN}"/>${logo(DARK)}`;
