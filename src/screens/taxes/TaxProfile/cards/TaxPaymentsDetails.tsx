/*
 * Builds the card with the taxes already paid: one total for federal tax and one for each state in
 * the answers. A total is the four quarterly payments plus what was withheld from W2 wages, the
 * latter only if that question applies.
 */
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { useSelector } from '@/store/useSelector';
import type { Amount, QuarterTaxes } from '@/taxProfile/answerForms';
import { getTaxPaymentsDetails } from '@/taxProfile/views';
import { isAsked } from './isAsked';
import { SectionCard, type SectionCardProps } from './SectionCard';

/**
 * Blank amounts and texts that Number cannot read count as 0: quarters of 100, blank, 50 and blank
 * with 200 withheld give 350. With no answers the row shows a zero amount.
 */
const totalOf = (quarters: QuarterTaxes, withheld: Amount | undefined) => {
  const amounts = [
    quarters[F.FIRST_QUARTER_TAX],
    quarters[F.SECOND_QUARTER_TAX],
    quarters[F.THIRD_QUARTER_TAX],
    quarters[F.FOURTH_QUARTER_TAX],
    withheld,
  ];
  return CurrencyNumberFormatNoDec(
    amounts.reduce((sum: number, one) => sum + (Number(one) || 0), 0),
  );
};

export const TaxPaymentsDetails = (props: SectionCardProps) => {
  const appYear = useSelector((state) => state.appYear);
  const { federalTax, stateTax, stateW2WithHeld, ...details } = getTaxPaymentsDetails(
    props.taxProfile,
  );
  // An answer left over from a question that no longer applies stays out of the sum.
  const withheld = isAsked(props, Q.FEDERAL_W2_WITHHELD)
    ? details[F.FEDERAL_MONTHLY_W2_WITHHELD]
    : undefined;
  // The state is passed as the answer's instance, so withholding is checked for each state
  // separately.
  const rows = [
    { label: `Federal tax paid in ${appYear}`, value: totalOf(federalTax, withheld) },
    ...Object.entries(stateTax).map(([state, quarters]) => ({
      label: `${state} state tax paid in ${appYear}`,
      value: totalOf(
        quarters,
        isAsked(props, Q.STATE_W2_WITHHELD, undefined, state) ? stateW2WithHeld[state] : undefined,
      ),
    })),
  ];
  return <SectionCard {...props} section="TAX_PAYMENTS" heading="Tax payments" rows={rows} />;
};
