/*
 * Shows a bottom sheet in which a year is picked and then applied. A tap on a year changes only
 * local state; `switchYear` of the summary context is called once "Apply" is pressed.
 */
import { useState } from 'react';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { YearChoice } from '@/shared/YearSwitcher';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';

type ChoiceProps = { appYear: number; onApply: (year: number) => Promise<void> };

const Choice = ({ appYear, onApply }: ChoiceProps) => {
  // `appYear` is only the starting value: if it changes while this is mounted, the choice stays.
  const [chosen, setChosen] = useState(appYear);
  return (
    <>
      <YearChoice chosen={chosen} onChoose={setChosen} />
      <PrimaryButton title="Apply" onPress={() => onApply(chosen)} />
    </>
  );
};

/** Chooses the year that the summary shows, which is the year of the whole app. */
export const SwitchAppYearDrawer = () => {
  const summary = useDeductionSummaryContext();
  return (
    <DynamicBottomSheet
      isVisible={summary.isYearlySelectionDrawer}
      title="Change tax year"
      onClose={summary.onCloseYearlyFilterDrawer}
    >
      <Choice appYear={summary.appYear} onApply={summary.switchYear} />
    </DynamicBottomSheet>
  );
};
