/*
 * Lets the user change the tax year in a bottom sheet, with a tag on years that have open
 * requests. The pick stays local until Save puts it in the store and closes the sheet.
 */
import { useState } from 'react';
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import type { CpaQueriesByType } from '@/contract/records/cpa';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { setCurrentYear } from '@/services/actions/session';
import { YearChoice } from '@/shared/YearSwitcher';
import { dispatch } from '@/store/storeRef';

type Props = {
  appYear: number;
  onClose: () => void;
  /**
   * Needs an entry for every app year, if only an empty object: `getTag` reads the values without
   * a check.
   */
  actionRequiredCpaQueries: AppYearMap<CpaQueriesByType>;
};

/**
 * Counts across all types: lists of 2 and 1 give "3 ACTIONS REQUIRED", a single query gives "1
 * ACTION REQUIRED", none gives no tag.
 */
const getTag = (open: CpaQueriesByType) => {
  const count = Object.values(open).flat().length;
  return count > 0 ? `${count} ACTION${count > 1 ? 'S' : ''} REQUIRED` : undefined;
};

/** Open as long as it is rendered. */
export const SwitchYearOverlay = ({ appYear, onClose, actionRequiredCpaQueries }: Props) => {
  // `appYear` is just the starting value; closing without Save drops the pick.
  const [chosen, setChosen] = useState(appYear);
  const save = () => {
    dispatch(setCurrentYear(chosen));
    onClose();
  };
  return (
    <DynamicBottomSheet
      isVisible
      title="Change tax year"
      onClose={onClose}
      portalName="SwitchYearOverlay"
    >
      <Text color={themeColor.silver} style={{ marginBottom: 16 }}>
        Select tax year to check CPA messages for that year.
      </Text>
      <YearChoice
        chosen={chosen}
        onChoose={setChosen}
        tags={createAppYearMap((year) => getTag(actionRequiredCpaQueries[year]!))}
        tagTextStyle={{ color: themeColor.velmorOrange }}
      />
      <PrimaryButton title="Save" onPress={save} />
    </DynamicBottomSheet>
  );
};
