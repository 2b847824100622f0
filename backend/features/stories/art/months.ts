import { monthOfDay, sum } from '../../../domain/transactions';
import type { Spending } from '../deductions';
import { box, circle, drawing, INK, icon, words } from './kit';

const NAMES = [...'JFMAMJJASOND'];
const [FLOOR, HIGHEST, STEP] = [324, 210, 29];

/** The deductions of a year, month by month. */
export const months = ({ deductions, icon: sign }: Spending, colour: string) => {
  const amounts = NAMES.map((_, month) =>
    sum(
      deductions.filter(({ txn_date }) => monthOfDay(txn_date) === month),
      ({ tax_deductible_amount }) => tax_deductible_amount,
    ),
  );
  const most = Math.max(...amounts);
  const bars = amounts.map((amount, month) => {
    const height = Math.max((amount / most) * HIGHEST, 22);
    const x = 7 + month * STEP;
    const isBest = amount === most;
    const look = isBest
      ? `fill="${colour}"`
      : `fill="#FFFFFF" fill-opacity="${amount ? 0.5 : 0.16}"`;
    return (
      box(x, FLOOR - height, 22, height, 11, look) +
      words(NAMES[month]!, x + 11, FLOOR + 26, 15, 'text-anchor="middle" fill="#FFFFFF"') +
      (isBest ? flag(x + 11, FLOOR - height - 46, sign, colour) : '')
    );
  });
  return drawing(360, 360, bars.join(''));
};

const flag = (x: number, y: number, sign: string, colour: string) =>
  circle(Math.min(Math.max(x, 34), 326), y, 34, `fill="${colour}"`) +
  icon(sign, Math.min(Math.max(x, 34), 326), y, 38, INK);
