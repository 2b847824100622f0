// What all reward pictures have in common: they fill a phone's screen with the radar, a few scraps of
// paper in the air, and a line in the hand of someone who is glad.
import { circle, DARK, put, TONE } from '../kit.mjs';

export const SIZE = { w: 390, h: 844 };
// Tall screens show all of it, wide ones only the middle.
const MIDDLE = { x: 195, y: 425 };
const SCENE_ZOOM = 1.36;
const LINE = { size: 50, height: 50, lastBaseline: 236 };

const rings = (tone) =>
  [455, 345, 250, 170]
    .map((r, i) =>
      circle(
        MIDDLE.x,
        MIDDLE.y,
        r,
        TONE[tone],
        `fill-opacity="${[0.03, 0.04, 0.05, 0.07][i]}" stroke="${TONE[tone]}" stroke-opacity="${[0.08, 0.11, 0.15, 0.2][i]}"`,
      ),
    )
    .join('');

const SCRAPS = [
  [34, 92, 20],
  [92, 46, -35],
  [168, 104, 60],
  [246, 52, 15],
  [318, 108, -20],
  [362, 60, 40],
  [26, 262, -50],
  [366, 246, 25],
  [18, 470, 35],
  [374, 420, -40],
  [40, 640, 10],
  [350, 618, -65],
  [214, 690, 30],
];

const scraps = (tone) => {
  const colours = [TONE[tone], TONE.white, tone === 'yellow' ? TONE.green : TONE.yellow];
  return SCRAPS.map(([x, y, turn], i) =>
    put(
      `<rect x="-6" y="-3" width="12" height="6" rx="1.5" fill="${colours[i % 3]}" fill-opacity="0.75"/>`,
      x,
      y,
      1,
      turn,
    ),
  ).join('');
};

const words = (lines) =>
  lines
    .map((words, i) => {
      const y = LINE.lastBaseline - (lines.length - 1 - i) * LINE.height;
      return `<text x="${MIDDLE.x}" y="${y}" text-anchor="middle" font-family="Caveat" font-weight="700" font-size="${LINE.size}" fill="${TONE.white}">${words}</text>`;
    })
    .join('');

/** A scene, drawn around its middle in 240 x 240 points, on its ground and under its words. */
export const onGround = ({ scene, tone, lines }) => {
  const id = `ground-${tone}`;
  return (
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${TONE[tone]}" stop-opacity="0.3"/><stop offset="0.8" stop-color="${TONE[tone]}" stop-opacity="0.04"/></linearGradient>` +
    `<rect width="${SIZE.w}" height="${SIZE.h}" fill="${DARK}"/><rect width="${SIZE.w}" height="${SIZE.h}" fill="url(#${id})"/>` +
    rings(tone) +
    scraps(tone) +
    words(lines) +
    put(scene, MIDDLE.x, MIDDLE.y, SCENE_ZOOM)
  );
};
