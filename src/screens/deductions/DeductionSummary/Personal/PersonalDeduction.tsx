/*
 * Compares the itemized and the standard personal deduction and lets the user look into either.
 * The summary context supplies the data once the gate lets the content through; from it come the
 * two amounts, the recommended one and the total on top. Pressing a tab swaps the part below the
 * tabs and leaves the total and its explanation as they are, since these depend on the data and
 * not on the tab.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { trackScreenOpen } from '@/services/analytics/events';
import { SmallText } from '@/shared/ExpenseSummary';
import {
  type PersonalOption,
  personalDeduction,
  personalOptions,
} from '@/shared/PersonalDeduction';
import { SummaryGate } from '../components/SummaryGate';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { useSummaryFocus } from '../useSummaryFocus';
import { Itemized } from './Itemized';
import { logPress, SCREEN } from './logPress';
import { OptionTabs } from './OptionTabs';
import { Standard } from './Standard';

const WHY: Record<PersonalOption, string> = {
  Itemized:
    'We’ve calculated your personal deductions based on your itemized deductions, as they are higher than the standard deduction that applies to you.',
  Standard:
    'We’ve calculated your personal deductions based on the standard deduction that applies to you, as it is greater than your itemized deductions.',
};

const Comparison = () => {
  const { summaryItemizedData } = useDeductionSummaryContext();
  const amounts = personalOptions(summaryItemizedData);
  // A tie falls to Standard, as the comparison is strict: 16,000 itemized against 15,000 standard
  // gives Itemized, but 15,000 against 15,000 gives Standard.
  const recommended = amounts.Itemized > amounts.Standard ? 'Itemized' : 'Standard';
  // The recommendation is just the starting tab. React reads it at mounting, so a later reload can
  // change the recommendation and its text while the open tab stays. The component sits inside the
  // gate, so this first value comes from loaded figures.
  const [selected, setSelected] = useState<PersonalOption>(recommended);
  const select = (option: PersonalOption) => {
    logPress(option === 'Itemized' ? 'itemized_ded' : 'standard_ded', option);
    setSelected(option);
  };
  return (
    <ScreenScroll contentContainerStyle={styles.page}>
      <View style={styles.total}>
        <SmallText text="TOTAL PERSONAL DEDUCTIONS" />
        <Text type="H3" fontWeight="SemiBold">
          {wholeDollars(personalDeduction(summaryItemizedData))}
        </Text>
        <Text center type="S" color={themeColor.offWhite}>
          {WHY[recommended]}
        </Text>
      </View>
      <OptionTabs {...{ amounts, recommended, selected }} onSelect={select} />
      <View style={styles.content}>{selected === 'Itemized' ? <Itemized /> : <Standard />}</View>
    </ScreenScroll>
  );
};

/** Which of the two personal deductions counts, and of what each consists. */
export const PersonalDeduction = () => {
  // Called outside the gate, so the hook is in place even while the figures load or have failed.
  useSummaryFocus(() => trackScreenOpen(SCREEN));
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Personal deductions"
      containerStyle={styles.edgeToEdge}
      runsToLowerEdge
    >
      <SummaryGate screen="PersonalDeduction">
        <Comparison />
      </SummaryGate>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  page: { flexGrow: 1, paddingBottom: 40 },
  total: { alignItems: 'center', gap: 8, paddingHorizontal: MARGIN_SIDE, paddingVertical: 24 },
  content: { paddingHorizontal: MARGIN_SIDE, paddingVertical: 24 },
});
