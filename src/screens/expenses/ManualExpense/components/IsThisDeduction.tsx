/*
 * Asks whether the expense is a deduction, as a group of radio buttons. A yes or no is reported
 * and closes the sheet; asking the CPA turns to the next page instead.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import {
  CPA_ACTION,
  type DeductionChoice,
  type DeductionValue,
  IS_DEDUCTION_DATA,
} from '../data/deductionChoices';

type Props = {
  choice?: DeductionChoice;
  onChoose: (choice: DeductionChoice) => void;
  askCpa: () => void;
};

/** The first page of the sheet. */
export const IsThisDeduction = ({ choice, onChoose, askCpa }: Props) => {
  const { close } = useContext(BottomSheetContext);
  // The mark stays local until Next is pressed, so closing the sheet before that leaves the
  // expense's answer as it was.
  const [selected, setSelected] = useState(choice?.value);
  const goOn = (value: DeductionValue) => {
    // Nothing is reported yet: this choice reaches the expense together with its question, from
    // the page that asks for it.
    if (value === CPA_ACTION) return askCpa();
    onChoose({ value });
    close?.();
  };
  return (
    <View style={pageStyles.page}>
      <View role="radiogroup" aria-label="Is this a deduction?">
        {IS_DEDUCTION_DATA.map(({ title, value }) => (
          <CheckBoxWithTitle
            key={value}
            isRadio
            title={title}
            checked={selected === value}
            onPress={() => setSelected(value)}
          />
        ))}
      </View>
      <PrimaryButton title="Next" disabled={!selected} onPress={() => selected && goOn(selected)} />
    </View>
  );
};

const pageStyles = StyleSheet.create({ page: { gap: 16 } });
