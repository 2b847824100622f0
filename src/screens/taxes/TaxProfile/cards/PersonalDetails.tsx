/*
 * Builds the card with name, Social Security number and address from the profile's basic answers;
 * joined leaves out the parts that are blank.
 */
import { FIELD_ID as F } from '@/constants/taxProfileVocabulary';
import { getPersonalDetails } from '@/taxProfile/views';
import { SectionCard, type SectionCardProps } from './SectionCard';
import { joined } from './values';

export const PersonalDetails = (props: SectionCardProps) => {
  const details = getPersonalDetails(props.taxProfile);
  // The state is itself a list, which joined flattens. Without an apartment, "12", "", "Austin",
  // ["TX"] and "78701" become "12, Austin, TX, 78701".
  const address = [
    details[F.STREET_NUMBER],
    details[F.APARTMENT_NUMBER],
    details[F.CITY],
    details[F.STATE],
    details[F.ZIP_CODE],
  ];
  const rows = [
    { label: 'Full name', value: joined([details[F.FIRST_NAME], details[F.LAST_NAME]], ' ') },
    { label: 'Social Security number', value: details[F.SSN] },
    { label: 'Home address', value: joined(address, ', ') },
    { label: 'State of residence', value: joined(details[F.STATE], ', ') },
  ];
  return <SectionCard {...props} section="BASIC_DETAILS" heading="Your details" rows={rows} />;
};
