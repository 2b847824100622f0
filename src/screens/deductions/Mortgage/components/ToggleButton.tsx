/*
 * Switches between two options, of which the second is taken at once and the first only when
 * `InactiveWarning` is confirmed. Pressing the first opens the warning and leaves the mark where
 * it is; confirming marks it and tells the caller, while closing changes nothing. The mark is kept
 * here and not by the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { InactiveWarning } from './InactiveWarning';

const FIRST = 0;
const SECOND = 1;
type Option = typeof FIRST | typeof SECOND;

type Props = {
  firstOption: string;
  secondOption: string;
  /**
   * Read once, at the first render. A later change of this prop does not move the mark; a new
   * `key` on the component would.
   */
  activeOption?: Option;
  onOptionPress?: (index: Option) => void;
  disabled?: boolean;
  /** The deduction that the first option gives up, and its year. */
  value: number;
  year: number;
  label: string;
};

/** Two options; the first one is chosen only after a warning. */
export const ToggleButton = (props: Props) => {
  const { firstOption, secondOption, onOptionPress, disabled = false, value, year, label } = props;
  const [selected, setSelected] = useState<Option>(props.activeOption ?? FIRST);
  const [isAsking, setIsAsking] = useState(false);

  // The one way to a new mark, so the caller is told of each choice. It is not awaited: the mark
  // moves even if the caller's work fails later.
  const choose = (index: Option) => {
    onOptionPress?.(index);
    setSelected(index);
  };
  // `as const` keeps each `index` typed as 0 or 1; as a plain number it would not fit `choose` or
  // the state.
  const options = [
    { title: firstOption, index: FIRST, color: themeColor.white, press: () => setIsAsking(true) },
    {
      title: secondOption,
      index: SECOND,
      color: themeColor.velmorGreen,
      press: () => choose(SECOND),
    },
  ] as const;
  return (
    <View role="radiogroup" aria-label={label} style={styles.track}>
      {options.map(({ title, index, color, press }) => {
        const isSelected = selected === index;
        return (
          <Touchable
            key={index}
            accessibilityRole="radio"
            accessibilityLabel={title}
            aria-checked={isSelected}
            disabled={disabled}
            onPress={press}
            style={[styles.option, isSelected && { backgroundColor: color }]}
          >
            <Text color={isSelected ? themeColor.black : themeColor.offWhite}>{title}</Text>
          </Touchable>
        );
      })}
      <InactiveWarning
        isOpen={isAsking}
        amount={value}
        year={year}
        onConfirm={() => {
          // The caller is told before the warning closes, and closing by `onClose` skips this
          // step.
          choose(FIRST);
          setIsAsking(false);
        }}
        onClose={() => setIsAsking(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 24,
    backgroundColor: themeColor.black80,
  },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    minHeight: 36,
    borderRadius: 20,
  },
});
