import { sum } from '../../../domain/transactions';
import type { Spending } from '../deductions';
import { box, circle, drawing, INK, icon, shortened, words } from './kit';

const LINES = 5;
const [LEFT, RIGHT, TOP] = [64, 296, 16];
const END = 'text-anchor="end"';

const inCents = (amount: number) =>
  `$${amount.toLocaleString('en-US', { minimumFractionDigits: 2 })}`;
const dayOf = (date: string) =>
  new Date(date).toLocaleDateString('en-US', { month: 'short', day: 'numeric', timeZone: 'UTC' });

const paper = (height: number) => {
  const [left, right] = [LEFT - 24, RIGHT + 24];
  const teeth = 'l-10 10l-10 -10'.repeat((right - left) / 20);
  return `<path d="M${left + 16} ${TOP}H${right - 16}Q${right} ${TOP} ${right} ${TOP + 16}V${height}${teeth}V${TOP + 16}Q${left} ${TOP} ${left + 16} ${TOP}Z" fill="#FFFFFF"/>`;
};

type Line = [label: string, amount: number];

/** The latest bills; those that find no place share the last line. */
const linesOf = (deductions: Spending['deductions']): Line[] => {
  const lines = deductions.map(
    ({ txn_date, tax_deductible_amount }): Line => [dayOf(txn_date), tax_deductible_amount],
  );
  if (lines.length <= LINES) return lines;
  const others = lines.slice(LINES - 1);
  return [
    ...lines.slice(0, LINES - 1),
    [`${others.length} before`, sum(others, ([, amount]) => amount)],
  ];
};

/** The bills of a merchant, on one long receipt. */
export const receipt = ({ name, icon: sign, deductions, deducted }: Spending, colour: string) => {
  const rows = linesOf(deductions).map(([label, amount], place) => {
    const y = TOP + 128 + place * 28;
    return (
      words(label, LEFT, y, 16, 'fill="#5F6F6B"') +
      words(inCents(amount), RIGHT, y, 16, `${END} fill="${INK}"`)
    );
  });
  const end = TOP + 128 + rows.length * 28;
  const head =
    circle(180, TOP + 42, 26, `fill="${colour}"`) +
    icon(sign, 180, TOP + 42, 28, '#FFFFFF') +
    words(
      shortened(name, 24),
      180,
      TOP + 94,
      18,
      `class="heavy" text-anchor="middle" fill="${INK}"`,
    );
  const total =
    box(LEFT, end - 8, RIGHT - LEFT, 2, 1, 'fill="#D5DEDB"') +
    words('Deducted', LEFT, end + 26, 18, `class="heavy" fill="${INK}"`) +
    words(inCents(deducted), RIGHT, end + 26, 18, `class="heavy" ${END} fill="${INK}"`);
  return drawing(
    360,
    360,
    `<g transform="rotate(-3 180 180)">${paper(end + 52)}${head}${rows.join('')}${total}</g>`,
  );
};
