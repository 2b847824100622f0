/*
 * Lets a person choose among rows plus a closing none option, and hands over the chosen positions
 * on Done. Until then the selection lives in local state, so closing the picker discards it.
 * getNewSelection decides what a press does to the selection. The conversions between titles and
 * positions are exported again for the editors, which keep titles.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { ObjectiveQuestion } from '@/kit/Questions';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { PickerRow } from '@/taxProfile/editorTexts';
import { getNewSelection, NONE_OF_THE_ABOVE } from './choice';

export { getOptionIndices, getOptionTitles } from './choice';

export type SavedOptions = {
  /** By position among the rows, in the order in which they were chosen. */
  savedAnswerIndices: readonly number[];
  /**
   * Receives the whole new selection, not just what changed.
   */
  saveAnswer: (indices: number[]) => void;
};

type Props = SavedOptions & {
  title: string;
  subTitle: string;
  rows: readonly PickerRow[];
  onPressOption?: () => void;
};

/** Several of the rows, or none of them; for the overlay of an editor. */
export const OptionPicker = (props: Props) => {
  const { title, subTitle, rows, savedAnswerIndices, saveAnswer, onPressOption } = props;
  // The saved indices are read once, on mount; later changes of the prop do not reach an open
  // picker. The copy also turns the readonly list into the mutable array that saveAnswer takes.
  const [selection, setSelection] = useState([...savedAnswerIndices]);
  return (
    <VelmorScreen
      withoutHeader
      scrollableChildren
      wrapperStyles={pickerStyles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Done"
      primaryButtonDisabled={selection.length === 0}
      primaryButtonOnPress={() => saveAnswer(selection)}
    >
      <ObjectiveQuestion
        title={title}
        subTitle={subTitle}
        options={rows}
        selectedOption={({ index }) => selection.includes(index)}
        onOptionPress={({ index }, checked) => {
          onPressOption?.();
          // The none option has the position after the last row: with 5 rows, 0 to 4, it is 5.
          // titlesOf counts the same way, so the two must change together.
          setSelection(getNewSelection(selection, { index, checked, none: rows.length }));
        }}
        withOtherOption
        otherOptionProps={{ title: NONE_OF_THE_ABOVE, isRadio: true }}
      />
    </VelmorScreen>
  );
};

const pickerStyles = StyleSheet.create({ content: { paddingTop: 16 } });
