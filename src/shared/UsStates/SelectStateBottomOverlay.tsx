/*
 * Shows the state picker in a bottom sheet and hands the chosen names to the caller. `Picker` is a
 * component of its own because it reads `close` from `BottomSheetContext`, so it has to be drawn
 * below the sheet and not beside it. The primary button first passes on the names and then closes
 * the sheet.
 */
import { useContext } from 'react';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { SelectState } from './SelectState';

type PickerProps = {
  isSingleSelect?: boolean;
  /** The names chosen when the sheet opens. */
  savedAnswer?: readonly string[];
  onPressPrimaryButton?: (names: string[]) => void;
};

export type SelectStateBottomOverlayProps = PickerProps & {
  /**
   * Counts as true when left out, so mounting the component is enough to show the sheet.
   */
  isOpen?: boolean;
  middleText?: string;
  onClose?: () => void;
};

const Picker = ({ isSingleSelect, savedAnswer, onPressPrimaryButton }: PickerProps) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <SelectState
      showTitle={false}
      showSelectedStateTags={false}
      isSingleSelect={isSingleSelect}
      savedAnswer={savedAnswer}
      handleOnPressPrimaryButton={(names) => {
        // The names go out before `close`, so the caller has them by the time the sheet begins to
        // leave.
        onPressPrimaryButton?.(names);
        close?.();
      }}
    />
  );
};

/** A sheet that asks for states and closes itself. */
export const SelectStateBottomOverlay = (props: SelectStateBottomOverlayProps) => {
  // What is left in `picker` goes to `Picker` untouched. With `isOpen` false nothing is mounted,
  // so a choice that was not handed over is lost and the next opening starts from `savedAnswer`.
  const { isOpen = true, middleText = '', onClose, ...picker } = props;
  return isOpen ? (
    <DynamicBottomSheet
      isVisible
      title={middleText}
      accessibilityLabel="States"
      portalName="selectState"
      disableKeyboardHandling
      enableContentPanningGesture={false}
      onClose={onClose}
    >
      <Picker {...picker} />
    </DynamicBottomSheet>
  ) : null;
};
