/*
 * Builds the income card: the states and sources as comma-separated lists, then one row for each
 * kind of income that applies to this person. The visibility rules pick the rows through isAsked,
 * so an amount whose question does not apply stays off the card even if it was once answered.
 */
import {
  FIELD_ID as F,
  FILING_STATUS_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
  INCOME_SOURCES_ANSWER as SOURCE,
} from '@/constants/taxProfileVocabulary';
import { getIncomeDetails } from '@/taxProfile/views';
import { isAsked } from './isAsked';
import { SectionCard, type SectionCardProps } from './SectionCard';
import { joined, moneyOf } from './values';

/**
 * The order here is the order on screen. questionId and fieldId together decide whether the row is
 * shown, and fieldId also picks the amount. The const assertion keeps the ids literal, so they can
 * index the typed details.
 */
const AMOUNTS = [
  { questionId: Q.FREELANCE_INCOME, fieldId: F.FREELANCE_INCOME, label: '1099 income' },
  { questionId: Q.W2_INCOME, fieldId: F.W2_INCOME, label: SOURCE.W2_INCOME },
  {
    questionId: Q.CAPITAL_GAINS_INCOME,
    fieldId: F.CAPITAL_GAINS_INCOME,
    label: SOURCE.CAPITAL_GAINS,
  },
  { questionId: Q.INTEREST_INCOME, fieldId: F.INTEREST_INCOME, label: SOURCE.INCOME_FROM_INTEREST },
  {
    questionId: Q.DIVIDENDS_INCOME,
    fieldId: F.DIVIDENDS_INCOME,
    label: SOURCE.INCOME_FROM_DIVIDENDS,
  },
  {
    questionId: Q.GOV_BENEFITS_INCOME,
    fieldId: F.GOV_BENEFITS_INCOME,
    label: SOURCE.GOVT_BENEFITS,
  },
  {
    questionId: Q.OTHER_SOURCE_INCOME,
    fieldId: F.OTHER_SOURCE_INCOME,
    label: SOURCE.INCOME_FROM_OTHER_SOURCES,
  },
] as const;

export const IncomeDetails = (props: SectionCardProps) => {
  const details = getIncomeDetails(props.taxProfile);
  // A joint return covers both spouses, so "1099 income" becomes "1099 income (you & your
  // spouse)".
  const isJoint = details.filingStatus === FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY;
  const rows = [
    { label: 'State(s) where you earn', value: joined(details[F.EARNING_STATE], ', ') },
    { label: 'Income sources', value: joined(details[F.INCOME_SOURCES], ', ') },
    ...AMOUNTS.filter(({ questionId, fieldId }) => isAsked(props, questionId, fieldId)).map(
      ({ label, fieldId }) => ({
        label: isJoint ? `${label} (you & your spouse)` : label,
        value: moneyOf(details[fieldId]),
      }),
    ),
  ];
  return <SectionCard {...props} section="INCOME" heading="Income Details" rows={rows} />;
};
