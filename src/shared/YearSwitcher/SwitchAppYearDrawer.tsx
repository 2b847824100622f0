/*
 * Lets people pick a tax year in a sheet and applies it on Save. The pick stays local until then;
 * `save` either switches at once or closes the sheet and hands over to `AppYearChangeOverlay`.
 * That question ends in `switchYear`, or in `openAppYearDrawer`, which brings the sheet back. The
 * parent owns the visibility, so both ways go through its callbacks.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { setCurrentYear } from '@/services/actions/session';
import { logInfoEvent } from '@/services/analytics/events';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { type AppYearChangeHandle, AppYearChangeOverlay } from '../AppYearChangeOverlay';
import { YEARS, YearChoice } from './YearChoice';

type Props = {
  appYear: number;
  isVisible: boolean;
  closeAppYearDrawer: () => void;
  /** The way back from the question about a filed year. */
  openAppYearDrawer: () => void;
  /** A short text beside a year. */
  infoTagTextMap?: AppYearMap<string | undefined>;
  infoTextStyle?: StyleProp<TextStyle>;
};

/**
 * Handed to the question when it is opened, since the sheet is told to close just before.
 */
const SHEET_LEAVES_MS = 500;

/** Changes the tax year; asks first when last year's return counts as filed. */
export const SwitchAppYearDrawer = (props: Props) => {
  const { appYear, isVisible, closeAppYearDrawer, openAppYearDrawer, infoTagTextMap } = props;
  const isPrevFiled = useSelector(getFiledTaxesAnswerForPrevYear);
  // Held here and not inside the sheet, because `switchYear` still needs it when the sheet has
  // closed for the question. An `appYear` outside `YEARS` marks no row and keeps Save disabled
  // until a year is picked.
  const [chosen, setChosen] = useState(appYear);
  // The question is opened through this handle and not by a prop, so the overlay has to stay
  // mounted beside the sheet.
  const filedYearQuestion = useRef<AppYearChangeHandle>(null);

  const switchYear = () => {
    // `appYear` is the prop of this drawing, so `from` names the year before the switch.
    logInfoEvent({ short_desc: 'year_switched', extraParams: { from: appYear, to: chosen } });
    dispatch(setCurrentYear(chosen));
    closeAppYearDrawer();
  };
  const save = () => {
    // Both conditions are needed for the question: the current year is switched to directly even
    // if last year's return is filed, and so is last year while it is not filed.
    if (!isPrevFiled || chosen !== APP_PREV_YEAR) return switchYear();
    closeAppYearDrawer();
    filedYearQuestion.current?.openAppYearChangeOverlay(SHEET_LEAVES_MS);
  };

  return (
    <>
      <DynamicBottomSheet
        isVisible={isVisible}
        title="Change tax year"
        onClose={closeAppYearDrawer}
      >
        <Text type="BASE" color={themeColor.silver} style={styles.intro}>
          Select tax year to check your year-specific tax information
        </Text>
        <YearChoice
          chosen={chosen}
          onChoose={setChosen}
          tags={infoTagTextMap}
          tagTextStyle={props.infoTextStyle}
        />
        <PrimaryButton title="Save" disabled={!YEARS.includes(chosen)} onPress={save} />
      </DynamicBottomSheet>
      <AppYearChangeOverlay
        ref={filedYearQuestion}
        postAppYearChange={switchYear}
        onPressGoBack={openAppYearDrawer}
      />
    </>
  );
};

const styles = StyleSheet.create({
  intro: { marginBottom: 16 },
});
