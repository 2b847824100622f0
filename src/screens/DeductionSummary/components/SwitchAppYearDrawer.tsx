/*
 * Offers two years in a bottom sheet and applies the one picked. The pick stays in Choice until
 * Apply hands it to switchYear from the context, so tapping a year alone doesn't switch the app.
 * Whether the sheet is open is also held in the context.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DynamicBottomSheet } from '@/common/BottomSheet';
import { PrimaryButton } from '@/common/Buttons';
import { CheckBoxWithTitle } from '@/common/CheckBox';
import { commonStyles } from '@/common/styles/commonStyles';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';

type ChoiceProps = { appYear: number; onApply: (year: number) => Promise<void> };

const Choice = ({ appYear, onApply }: ChoiceProps) => {
  // The app year is only the starting value: if it changes while Choice stays mounted, the mark
  // doesn't move. Apply passes the pick on even if it equals the current year.
  const [chosen, setChosen] = useState(appYear);
  return (
    <>
      <View role="radiogroup" style={commonStyles.mb24}>
        {[APP_CURR_YEAR, APP_PREV_YEAR].map((year) => (
          <CheckBoxWithTitle
            key={year}
            isRadio
            isBordered={false}
            title={String(year)}
            checked={year === chosen}
            onPress={() => setChosen(year)}
          />
        ))}
      </View>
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
