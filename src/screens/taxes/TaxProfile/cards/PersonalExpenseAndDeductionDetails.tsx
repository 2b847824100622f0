/*
 * Builds the card for personal deductions from the profile's answers and the Schedule A rows of
 * the selected year. The rows are indexed by display name and merged with the answers, and each
 * category gets a line only when the merged details hold an entry for it.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { wholeDollars } from '@/constants/helpers/money';
import {
  FIELD_ID as F,
  itemizedDeductions,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { getPersonalExpenseAndDeductionDetails } from '@/taxProfile/views';
import { SectionCard, type SectionCardProps } from './SectionCard';
import { joined } from './values';

/**
 * Each name is both the label of its row and the key of its entry in the details.
 */
const CATEGORIES = [
  itemizedDeductions.MEDICAL_AND_DENTAL,
  itemizedDeductions.CHARITABLE_CONTRIBUTION,
  itemizedDeductions.MORTGAGE_INTEREST,
];

/**
 * Handed to SectionCard, where it takes the place of the default edit event.
 */
const logEdit = () =>
  logClickEvent({
    short_desc: 'edit_pers_exp_ded',
    text: 'Edit',
    type: CLICK_EVENT_TYPE.TERTIARY,
  });

export const PersonalExpenseAndDeductionDetails = (props: SectionCardProps) => {
  const { taxProfile } = props;
  const schARows = useSelector(
    (state) => state.transactionsData.itemizedData[state.appYear]?.sch_a_category_wise_data,
  );
  // Empty until the year's data is loaded. If two rows share a display name, the later one wins.
  const byName = Object.fromEntries(
    (schARows ?? []).map((row) => [row.category_display_name, row]),
  );
  const details = getPersonalExpenseAndDeductionDetails(taxProfile, byName);
  // The first row depends on whether the itemizing question has any answer at all: false, 0 or an
  // empty text counts as answered, while null or a missing entry hides the row.
  const rows = [
    {
      label: 'Schedule A (Itemized) deductions',
      isShown: (taxProfile[Q.ITEMIZE_DEDUCTION]?.answer ?? null) !== null,
      value: joined(details[F.SCHEDULE_A_DEDUCTIONS], ', '),
    },
    ...CATEGORIES.map((name) => ({
      label: name,
      isShown: Boolean(details[name]),
      value: wholeDollars(details[name]?.amount),
    })),
    {
      label: 'Other personal deductions',
      value: joined(details[F.OTHER_PERSONAL_DEDUCTIONS], ', '),
    },
  ];
  return (
    <SectionCard
      {...props}
      section="PERS_EXP_DEDUCTION"
      heading={'Personal expenses &\ndeductions'}
      rows={rows}
      logEdit={logEdit}
    />
  );
};
