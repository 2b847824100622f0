/*
 * Shows a bottom sheet in which a filing status is chosen and saved. The outer component mounts
 * the sheet only while isOpen is true, so Choice starts anew at each opening, with the saved
 * answer selected and the opening logged once. A press changes only local state and tells
 * onOptionPress; saveAnswer runs on the Save button, and the sheet closes itself once that
 * succeeds.
 */
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { FILING_STATUS_ANSWER } from '@/constants/taxProfileVocabulary';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';

export type SelectFilingStatusOverlayProps = {
  isOpen: boolean;
  /** The status selected at first; an empty text selects none. */
  savedAnswer?: string;
  /** Rows with radio buttons in the place of check boxes. */
  isSingleSelect?: boolean;
  /**
   * Despite its name, the title of the sheet.
   */
  middleText?: string;
  /**
   * Called at each press of a row, before anything is saved.
   */
  onOptionPress?: (filingStatus: string) => void;
  onClose?: () => void;
  /** The drawer stays open until this has ended, and also after it has failed. */
  saveAnswer: (filingStatus: string) => unknown;
  /** Of the caller, for the events. */
  screen?: string;
};

/**
 * The values serve as row titles, as keys and as what is saved, so rewording one changes the saved
 * answer too.
 */
const STATUSES = Object.values(FILING_STATUS_ANSWER);

const Choice = (props: SelectFilingStatusOverlayProps) => {
  // isSingleSelect changes only the look and the role: one status is selected at a time in both
  // cases.
  const { savedAnswer = '', isSingleSelect, onOptionPress, saveAnswer, screen = '' } = props;
  const { close } = useContext(BottomSheetContext);
  // Read on mount only; a savedAnswer that changes while the sheet is open does not replace the
  // user's choice.
  const [selected, setSelected] = useState(savedAnswer);

  const logOpening = useEffectEvent(() =>
    trackDrawerOpen({ short_desc: 'filing_status_drawer', screen }),
  );
  useEffect(() => logOpening(), []);

  const select = (filingStatus: string) => {
    logClickEvent({
      short_desc: 'filing_status_change',
      text: '',
      type: CLICK_EVENT_TYPE.RADIO,
      screen,
    });
    setSelected(filingStatus);
    onOptionPress?.(filingStatus);
  };

  const save = async () => {
    try {
      // await takes a plain value as well as a promise, and the try also catches an error thrown
      // at once.
      await saveAnswer(selected);
    } catch {
      notifyError('Your filing status could not be saved. Please try again.');
      // Returns before close, so the choice is kept and Save can be pressed again.
      return;
    }
    close?.();
  };

  return (
    <>
      <View role={isSingleSelect ? 'radiogroup' : undefined}>
        {STATUSES.map((filingStatus) => (
          <CheckBoxWithTitle
            key={filingStatus}
            title={filingStatus}
            isRadio={isSingleSelect}
            checked={filingStatus === selected}
            onPress={() => select(filingStatus)}
          />
        ))}
      </View>
      <View style={styles.button}>
        <PrimaryButton title="Save" disabled={!selected} onPress={save} />
      </View>
    </>
  );
};

/** Lets the user say how they file their taxes. */
export const SelectFilingStatusOverlay = (props: SelectFilingStatusOverlayProps) =>
  props.isOpen ? (
    <DynamicBottomSheet
      isVisible
      title={props.middleText}
      accessibilityLabel="Filing status"
      portalName="filingStatus"
      onClose={props.onClose}
    >
      <Choice {...props} />
    </DynamicBottomSheet>
  ) : null;

const styles = StyleSheet.create({
  button: { marginTop: 16 },
});
