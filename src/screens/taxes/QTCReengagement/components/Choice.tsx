/*
 * Draws options as a radio group without state of its own: the checked one is found by comparing
 * with the answer, and a press passes its value up.
 */
import { View } from 'react-native';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';

type Props = {
  /**
   * Values have to be unique within the list, as they serve both as React keys and to find the
   * checked option.
   */
  options: readonly { text: string; value: string }[];
  answer: string;
  onChoose: (value: string) => void;
};

export const Choice = ({ options, answer, onChoose }: Props) => (
  <View role="radiogroup">
    {options.map(({ text, value }) => (
      <OnboardingRevampCheckBox
        key={value}
        isRadio
        title={text}
        value={value}
        isChecked={answer === value}
        onPress={onChoose}
      />
    ))}
  </View>
);
