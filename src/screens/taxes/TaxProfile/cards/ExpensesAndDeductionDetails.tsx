/*
 * Builds the card for business expenses and deductions from three sources: the profile's answers,
 * the year's expenses and the year's itemized data. getExpenseAndDeductionDetails merges them, and
 * the rows below only format the result. An empty value is left for SectionCard to replace with a
 * text for missing answers.
 */
import { useMemo } from 'react';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { useSelector } from '@/store/useSelector';
import { EMPTY_VALUE_MSG } from '@/taxProfile/editorTexts';
import { getExpenseAndDeductionDetails } from '@/taxProfile/views';
import { isAsked } from './isAsked';
import { SectionCard, type SectionCardProps, type SectionRow } from './SectionCard';
import { joined, shareOf } from './values';

/**
 * These loans are added up into a single row.
 */
const LOANS = [F.MORTGAGE_INTEREST, F.VEHICLE_LOAN_INTEREST, F.OTHER_LOAN_INTEREST] as const;

/**
 * The details carry a message of their own when the percentage is missing. It is turned into an
 * empty string here, because SectionCard shows emptyText only for a value of length zero.
 */
const usageRow = (
  label: string,
  text: string,
  fieldId: typeof F.PHONE_PERCENTAGE | typeof F.INTERNET_PERCENTAGE,
): SectionRow => ({
  label,
  value: text === EMPTY_VALUE_MSG[fieldId] ? '' : text,
  emptyText: '- Does not apply -',
});

export const ExpensesAndDeductionDetails = (props: SectionCardProps) => {
  const { taxProfile } = props;
  const expenses = useSelector((state) => state.transactionsData.allYearsExpenses[state.appYear]);
  const deductions = useSelector((state) => state.transactionsData.itemizedData[state.appYear]);
  // Merged again only when the profile or the selected year's data changes, not at each render.
  const details = useMemo(
    () => getExpenseAndDeductionDetails(taxProfile, expenses, deductions),
    [taxProfile, expenses, deductions],
  );
  const loans = LOANS.map((fieldId) => details[fieldId]);
  // Decides whether there is anything to show, while the amount shown is the deductible part. With
  // 1200 spent and 300 deductible the row reads 300; with 500 spent and 0 deductible it shows a
  // zero amount, not the text for a missing answer.
  const spent = loans.reduce((sum, { totalAmount }) => sum + totalAmount, 0);
  const deductible = loans.reduce((sum, { deductionAmount }) => sum + deductionAmount, 0);

  const rows = [
    {
      label: 'Home office usage',
      isShown: isAsked(props, Q.HOME_OFFICE_AREA),
      value: shareOf(details[F.OFFICE_AREA], details[F.HOME_AREA], 'sq.ft.'),
    },
    { label: 'Business travel', value: joined(details[F.TRAVEL], ', ') },
    {
      label: 'Vehicle business usage',
      isShown: isAsked(props, Q.TRAVEL, F.TRAVEL),
      value: shareOf(details[F.BUSINESS_MILES], details[F.TOTAL_MILES], 'miles.'),
    },
    usageRow('Phone business usage', details[F.PHONE_PERCENTAGE], F.PHONE_PERCENTAGE),
    usageRow('Internet business usage', details[F.INTERNET_PERCENTAGE], F.INTERNET_PERCENTAGE),
    { label: 'Business meals', value: details[F.MEAL] },
    {
      label: 'Mortgage & loans interests',
      value: spent === 0 ? '' : CurrencyNumberFormatNoDec(deductible),
    },
  ];
  return (
    <SectionCard
      {...props}
      section="EXPENSES_DEDUCTIONS"
      heading="Business expenses & deductions"
      rows={rows}
    />
  );
};
