/*
 * Shows the standard deduction of each filing status, marks the saved status and lets the user
 * change it. The amounts come from the deduction summary context, the saved status from the tax
 * profile in the store. A change goes from the drawer to the profile, and then the summary is
 * loaded again. Charitable gifts are added below the amounts if the year has a cap for them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '@/common/Buttons';
import { CategoryBox } from '@/common/ExpenseSummary';
import { SelectFilingStatusOverlay } from '@/common/SelectFilingStatusOverlay';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { filingStatus } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { textOf } from '@/constants/helpers/answers';
import { wholeDollars } from '@/constants/helpers/money';
import { itemizedDeductions, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/shell/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestion } from '@/taxProfile/backendActions';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { logPress } from './logPress';

const { FILING_STATUS } = TAX_PROFILE_QUESTIONS;
/**
 * Serves as the button's title and as the logged text, so the log names what the user pressed.
 */
const CHANGE = 'Change tax filing status';

const FilingStatuses = ({ saved }: { saved: string }) => {
  // While no deductions are known, the empty default yields no rows instead of a crash in
  // Object.entries.
  const { stdDeduction = {} } = useDeductionSummaryContext();
  return Object.entries(stdDeduction).map(([key, amount]) => {
    // The keys are codes and the saved answer is a label, so the key is translated before the two
    // are compared. A key without a label is never marked and is shown as it stands.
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

/** How the standard deduction comes about, and what it depends on. */
export const Standard = () => {
  const summary = useDeductionSummaryContext();
  const { appYear, summaryItemizedData, loadData, goToCategoryDeduction } = summary;
  // A missing cap counts as zero, which hides the gifts. They need both a row and a cap above
  // zero: a cap of 300 with a row shows the box, while the same cap without a row, or a row with a
  // cap of 0, shows nothing.
  const { charity_cap = 0, sch_a_category_wise_data } = summaryItemizedData;
  const saved = textOf(useSelector(getCurrentAppYearTaxProfileDetails)[FILING_STATUS]?.answer);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const gifts = sch_a_category_wise_data.find(
    (row) => row.category_display_name === itemizedDeductions.CHARITABLE_CONTRIBUTION,
  );

  // The save is awaited first so that the reload can't overtake it and bring back figures for the
  // old status. The reload isn't awaited, so the drawer's promise settles as soon as the answer is
  // saved. If the dispatch rejects, no reload starts and the rejection reaches the drawer.
  const saveAnswer = async (answer: string) => {
    await dispatch(saveTaxProfileQuestion({ questionId: FILING_STATUS, answer, appYear }));
    void loadData();
  };
  return (
    <>
      <Text type="S" color={themeColor.offWhite} style={styles.about}>
        The standard deduction is calculated based on your tax filing status.
      </Text>
      <FilingStatuses saved={saved} />
      {gifts && charity_cap > 0 ? (
        <>
          <Text center type="H5" color={themeColor.silver}>
            +
          </Text>
          <CategoryBox
            data={gifts}
            isStandard
            charityCap={charity_cap}
            goToCategoryDeduction={goToCategoryDeduction}
          />
        </>
      ) : null}
      <TertiaryButton
        title={CHANGE}
        onPress={() => {
          logPress('edit_tax_filing_status', CHANGE, CLICK_EVENT_TYPE.TERTIARY);
          setIsDrawerOpen(true);
        }}
      />
      <SelectFilingStatusOverlay
        isOpen={isDrawerOpen}
        isSingleSelect
        savedAnswer={saved}
        middleText="Filing status"
        screen="PersonalDeduction"
        onClose={() => setIsDrawerOpen(false)}
        saveAnswer={saveAnswer}
      />
    </>
  );
};

/**
 * The saved style comes after status in the array and so wins for the border colour, the one thing
 * it changes. For the other rows the entry is false, which React Native ignores.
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
