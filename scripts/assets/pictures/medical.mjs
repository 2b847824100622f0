// Medical expenses beside what they have to exceed: only the part above the line counts.
import * as kit from './kit.mjs';

/**
 * Draws two bars on one scale, the limit on the left and the medical bill on the right. `heightOf`
 * turns dollars into height for the bars, the labels above them and the dashed line, so these stay
 * in step.
 */
const { part, rect, line, text, TONE } = kit;

const GROUND = 78;
const FULL = 150;
const LIMIT = 3000;
const MOST = 3700;

const heightOf = (amount) => (amount / MOST) * FULL;
const bar = (x, amount, fill) =>
  rect(x - 36, GROUND - heightOf(amount), 72, heightOf(amount), 8, fill);
const dollars = (amount) => `$${amount.toLocaleString('en-US')}`;
const named = (x, name, amount) =>
  text(name, x, GROUND + 30, 17, TONE.silver, 'middle') +
  text(dollars(amount), x, GROUND - heightOf(amount) - 10, 19, TONE.white, 'middle');

const example = (amount, tone) => {
  const limit = GROUND - heightOf(LIMIT);
  // At 3700 the bar is 150 high and a square grey piece covers its lower 121.6, leaving colour
  // only over the line; at 2100 nothing is covered.
  const isAbove = amount > LIMIT;
  return [
    part(
      0,
      0,
      bar(-80, LIMIT, '#4A5956') +
        bar(80, amount, TONE[tone]) +
        (isAbove ? rect(44, limit, 72, GROUND - limit, 0, '#4A5956') : '') +
        line(`M-150 ${limit}H150`, TONE.yellow, 2.5, 'stroke-dasharray="7 7"') +
        line(`M-150 ${GROUND}H150`, TONE.silver, 2) +
        named(-80, '7.5% of income', LIMIT) +
        named(80, 'Medical', amount),
    ),
  ];
};

export const belowLimit = () => example(2100, 'red');
export const aboveLimit = () => example(MOST, 'green');
