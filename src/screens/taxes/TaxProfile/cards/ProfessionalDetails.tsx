/*
 * Builds the card about the person's work. The type of work is always listed, while profession and
 * business name depend on the visibility rules.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { getProfessionalDetails } from '@/taxProfile/views';
import { isAsked } from './isAsked';
import { SectionCard, type SectionCardProps } from './SectionCard';
import { joined } from './values';

export const ProfessionalDetails = (props: SectionCardProps) => {
  const details = getProfessionalDetails(props.taxProfile);
  // The business row puts name and EIN on one line; when one of them is blank, the other stands
  // alone without a comma.
  const rows = [
    { label: 'Type of work', value: joined(details[F.WORK_TYPE], ', ') },
    {
      label: 'Your freelance profession',
      isShown: isAsked(props, Q.PROFESSION, F.PROFESSION),
      value: joined(details[F.PROFESSION], ', '),
    },
    {
      label: 'Business name',
      isShown: isAsked(props, Q.BUSINESS_DETAILS),
      value: joined([details[F.BUSINESS_NAME], details[F.EIN]], ', '),
    },
  ];
  return <SectionCard {...props} section="PROFESSION" heading="Professional details" rows={rows} />;
};
