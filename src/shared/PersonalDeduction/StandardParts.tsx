/*
 * Shows the standard deduction as a sum: the amounts by filing status first, then gifts and
 * student loan interest, each after a plus sign. The amounts and rows come from the summary, while
 * the user's own filing status is read from the tax profile in the store to highlight its line.
 * Either addition is left out along with its plus sign when its row is missing.
 */
import { StyleSheet, View } from 'react-native';
import { filingStatus } from '@/constants/buckets';
import { textOf } from '@/constants/helpers/answers';
import { wholeDollars } from '@/constants/helpers/money';
import { itemizedDeductions, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { CategoryBox, type ExpenseSummaryValue } from '../ExpenseSummary';
import { findStudentLoan } from './personalDeduction';

type Props = {
  summary: Pick<
    ExpenseSummaryValue,
    'stdDeduction' | 'summaryItemizedData' | 'goToCategoryDeduction'
  >;
};

/**
 * Returns an array with one line for each entry of `amounts`, in the order of that object; an
 * empty object gives no lines.
 */
const FilingStatuses = ({ amounts }: { amounts: Record<string, number> }) => {
  const details = useSelector(getCurrentAppYearTaxProfileDetails);
  // The question may have no saved details yet, hence the optional access.
  const saved = textOf(details[TAX_PROFILE_QUESTIONS.FILING_STATUS]?.answer);
  return Object.entries(amounts).map(([key, amount]) => {
    // The profile holds the label of a status and not its key, so the key is translated before the
    // comparison. A key without a label is shown as it is.
    const isSaved = filingStatus[key] === saved;
    const color = isSaved ? themeColor.white : themeColor.silver;
    return (
      <View key={key} style={[styles.status, isSaved && styles.saved]}>
        <Text type="S" color={color}>
          {filingStatus[key] ?? key}
        </Text>
        <Text type="S" color={color}>
          {wholeDollars(amount)}
        </Text>
      </View>
    );
  });
};

const Plus = () => (
  <Text center type="H5" color={themeColor.silver}>
    +
  </Text>
);

/** How the standard deduction comes about, and what else counts without itemizing. */
export const StandardParts = ({ summary }: Props) => {
  // The defaults stand in for undefined only: without amounts there are no status lines, and
  // without a cap it is 0.
  const { stdDeduction = {}, summaryItemizedData, goToCategoryDeduction } = summary;
  // Gifts need both a row and a cap above 0. With a cap of 300 and a gifts row the box appears;
  // with a cap of 0 the row is ignored here.
  const { charity_cap = 0, sch_a_category_wise_data } = summaryItemizedData;
  const gifts = sch_a_category_wise_data.find(
    (row) => row.category_display_name === itemizedDeductions.CHARITABLE_CONTRIBUTION,
  );
  // Has no cap to pass: the row alone is enough for the box, even when its amount is 0.
  const studentLoan = findStudentLoan(sch_a_category_wise_data);
  return (
    <>
      <Text type="S" color={themeColor.offWhite} style={styles.about}>
        The standard deduction is calculated based on your tax filing status.
      </Text>
      <FilingStatuses amounts={stdDeduction} />
      {gifts && charity_cap > 0 ? (
        <>
          <Plus />
          <CategoryBox
            data={gifts}
            isStandard
            charityCap={charity_cap}
            goToCategoryDeduction={goToCategoryDeduction}
          />
        </>
      ) : null}
      {studentLoan ? (
        <>
          <Plus />
          <CategoryBox
            data={studentLoan}
            isStandard
            goToCategoryDeduction={goToCategoryDeduction}
          />
        </>
      ) : null}
    </>
  );
};

/**
 * `saved` stands after `status` in the style list, so its white border wins over the grey one.
 */
const styles = StyleSheet.create({
  about: { marginBottom: 16 },
  status: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
  },
  saved: { borderColor: themeColor.white },
});
