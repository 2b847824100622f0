/*
 * Builds the card with filing status, spouse and dependents. Spouse and dependent rows appear only
 * when their questions apply under the visibility rules.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { getFilingDetails } from '@/taxProfile/views';
import { isAsked } from './isAsked';
import { SectionCard, type SectionCardProps } from './SectionCard';
import { joined } from './values';

export const TaxFilingDetails = (props: SectionCardProps) => {
  const details = getFilingDetails(props.taxProfile);
  // Dependents without any detail are dropped before the numbering, so of three with a blank
  // second one the lines are 1 and 2.
  const dependents = details.dependentDetails
    .map((one) => joined([one[F.DEP_FIRST_NAME], one[F.DEP_LAST_NAME], one[F.DEP_RELATION]], ', '))
    .filter(Boolean);
  // The number in front also keeps two dependents with equal details apart, as SectionCard uses
  // each line as a key.
  const rows = [
    { label: 'Filing status', value: details[F.FILING_STATUS] },
    {
      label: 'Spouse name',
      isShown: isAsked(props, Q.SPOUSE_LEGAL_NAME),
      value: joined([details[F.FIRST_NAME], details[F.LAST_NAME]], ' '),
    },
    {
      label: "Spouse's Social Security number",
      isShown: isAsked(props, Q.SPOUSE_SSN),
      value: details[F.SPOUSE_SSN],
    },
    {
      label: 'Dependent details',
      isShown: isAsked(props, Q.DEPENDENT_DETAILS),
      value: dependents.map((line, index) => `${index + 1}. ${line}`),
    },
  ];
  return (
    <SectionCard
      {...props}
      section="TAX_FILING_INFO"
      heading="Tax filing Information"
      rows={rows}
    />
  );
};
