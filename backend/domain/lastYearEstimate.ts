import { type Amounts, boxOf, plus, type QuarterlyEstimate, step } from './quarterlySteps';
import { estimateOf, type Payments } from './quarterPayment';

type LastYearTaxes = {
  year: number;
  own: Amounts;
  spouse: Amounts;
  /** Who earned much has to pay a tenth more than last year to be safe. */
  isHighIncome: boolean;
};

/** Who pays as much as last year owes no penalty, whatever this year brings. */
export const estimateFromLastYear = (
  last: LastYearTaxes,
  payments: Payments,
): QuarterlyEstimate => {
  const { year, own, spouse, isHighIncome } = last;
  const federal = Math.round(own.federal + spouse.federal);
  const state = Math.round(own.state + spouse.state);
  const extra = isHighIncome ? Math.round(federal * 0.1) : 0;
  const safe = { federal: federal + extra, state };
  return estimateOf(
    [
      step(
        `Your taxes for ${year}`,
        [
          plus('Your federal taxes', Math.round(own.federal)),
          plus('Your spouse’s federal taxes', federal - Math.round(own.federal)),
          plus('Your state taxes', Math.round(own.state)),
          plus('Your spouse’s state taxes', state - Math.round(own.state)),
        ],
        [`Taxes for ${year}`, federal + state],
        ['These are the amounts that you entered.'],
      ),
      {
        ...step(
          `What to pay for ${year + 1}`,
          [
            plus('Federal taxes', federal),
            plus('10% more, as your income was high', extra),
            plus('State taxes', state),
          ],
          [`Payments for ${year + 1}`, safe.federal + state],
          [
            `Whoever pays this much owes the IRS no penalty, even if the taxes for ${year + 1} turn out higher. The rest is paid with the tax return.`,
            `Left out: what you earn and deduct in ${year + 1}, and what an employer withholds.`,
          ],
        ),
        result_box: boxOf(safe, false),
      },
    ],
    { ...safe, year: year + 1, isApproximate: false },
    payments,
  );
};
