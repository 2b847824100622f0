import type { Spending } from '../deductions';
import { circle, drawing, INK, icon } from './kit';

const MOST = 36;

/** One sign for each purchase. */
export const purchases = ({ deductions, icon: sign }: Spending, colour: string) => {
  const count = Math.min(deductions.length, MOST);
  const columns = Math.ceil(Math.sqrt(count));
  const step = 348 / columns;
  const rows = Math.ceil(count / columns);
  const top = (360 - rows * step) / 2;
  const signs = Array.from({ length: count }, (_, place) => {
    const row = Math.floor(place / columns);
    const inRow = row === rows - 1 ? count - row * columns : columns;
    const x = 180 + ((place % columns) - (inRow - 1) / 2) * step;
    const y = top + (row + 0.5) * step;
    const isLit = (place * place) % 11 === 4;
    const ground = isLit ? `fill="${colour}"` : 'fill="#FFFFFF" fill-opacity="0.16"';
    return (
      circle(x, y, step * 0.42, ground) + icon(sign, x, y, step * 0.46, isLit ? INK : '#FFFFFF')
    );
  });
  return drawing(360, 360, signs.join(''));
};
