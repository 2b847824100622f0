import type { Spending } from '../deductions';
import { circle, drawing, INK, icon } from './kit';

const MIDDLE = 180;
const RINGS = [172, 124, 76];
const COLOURS = ['#4AFFE0', '#FFC94A', '#A98BFF', '#FF8A6B'];
const MOST = 7;

/** The radar of the app with what it found: the more a find is worth, the larger it is. */
export const radar = (finds: Spending[]) => {
  const shown = finds.slice(0, MOST);
  const most = shown[0]?.deducted ?? 1;
  const rings = RINGS.map((r, place) =>
    circle(
      MIDDLE,
      MIDDLE,
      r,
      `fill="#4AFFE0" fill-opacity="${0.05 + place * 0.02}" stroke="#4AFFE0" stroke-opacity="${0.22 + place * 0.12}" stroke-width="1.5"`,
    ),
  );
  const beam = `<path d="M${MIDDLE} ${MIDDLE}V8A172 172 0 0 1 329 94Z" fill="url(#beam)"/>`;
  const blips = shown.map(({ icon: name, deducted }, place) => {
    const angle = ((place * 360) / shown.length - 62) * (Math.PI / 180);
    const away = place % 2 ? 74 : 126;
    const [x, y] = [MIDDLE + Math.cos(angle) * away, MIDDLE + Math.sin(angle) * away];
    const r = 19 + 17 * Math.sqrt(deducted / most);
    const colour = COLOURS[place % COLOURS.length]!;
    return (
      circle(x, y, r + 7, `fill="${colour}" fill-opacity="0.2"`) +
      circle(x, y, r, `fill="${colour}"`) +
      icon(name, x, y, r * 1.05, INK)
    );
  });
  const light = `<defs><linearGradient id="beam" x1="0" x2="1" y1="0" y2="0.4"><stop stop-color="#4AFFE0" stop-opacity="0"/><stop offset="1" stop-color="#4AFFE0" stop-opacity="0.42"/></linearGradient></defs>`;
  const centre = circle(MIDDLE, MIDDLE, 6, 'fill="#4AFFE0"');
  return drawing(360, 360, light + rings.join('') + beam + centre + blips.join(''));
};
