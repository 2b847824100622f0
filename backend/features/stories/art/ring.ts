import { circle, drawing, icon } from './kit';

const RADIUS = 128;

/** How much of a whole. */
export const ring = (percent: number, sign: string, colour: string) => {
  const around = 2 * Math.PI * RADIUS;
  const part = (around * Math.min(percent, 100)) / 100;
  const band = (more: string) => circle(180, 180, RADIUS, `fill="none" stroke-width="44" ${more}`);
  return drawing(
    360,
    360,
    circle(180, 180, 172, 'fill="#FFFFFF" fill-opacity="0.07"') +
      band('stroke="#FFFFFF" stroke-opacity="0.18"') +
      band(
        `stroke="${colour}" stroke-linecap="round" stroke-dasharray="${part} ${around}" transform="rotate(-90 180 180)"`,
      ) +
      icon(sign, 180, 180, 92, '#FFFFFF'),
  );
};
