/*
 * Draws the states as a virtualized list of checkboxes, or of radio buttons when one state may be
 * chosen. The choice is held by the caller: a press reports the state's name, and the new
 * `selectedStates` come back as a prop. Rows are memoized, so a press redraws the rows whose mark
 * changes and not the whole list.
 */
import { memo } from 'react';
import {
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import type { UsState } from './usStates';

type RowProps = {
  name: string;
  isChosen: boolean;
  isSingleSelect: boolean;
  onPress: (name: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The memo compares props by identity. `onPress` therefore takes the name, and one function serves
 * all rows; a closure made per row would be new on each drawing and defeat it.
 */
const StateRow = memo(function StateRow(props: RowProps) {
  const { name, isChosen, isSingleSelect, onPress, style } = props;
  return (
    <CheckBoxWithTitle
      title={name}
      isRadio={isSingleSelect}
      isBordered={false}
      checked={isChosen}
      onPress={() => onPress(name)}
      containerStyle={[style, isChosen && rowStyles.chosen]}
    />
  );
});

type Props = Omit<FlatListProps<UsState>, 'data' | 'renderItem'> & {
  data: readonly UsState[];
  selectedStates: readonly string[];
  isSingleSelect?: boolean;
  /**
   * Should keep its identity between drawings, as `press` of `useStateChoice` does, or every row
   * is drawn again.
   */
  onPressState: (name: string) => void;
  /** One that does not change from drawing to drawing. */
  rowStyle?: StyleProp<ViewStyle>;
};

/** The list of a state picker. */
export const StateRows = (props: Props) => {
  // `list` is spread after the defaults and before the rest: a caller can replace `role` or
  // `initialNumToRender`, but not the keys, the rows or `extraData`, which makes the list react to
  // a new choice while `data` stays the same.
  const { selectedStates, isSingleSelect = false, onPressState, rowStyle, ...list } = props;
  return (
    <FlatList
      keyboardShouldPersistTaps="always"
      initialNumToRender={14}
      role={isSingleSelect ? 'radiogroup' : undefined}
      {...list}
      extraData={selectedStates}
      keyExtractor={({ abbreviation }) => abbreviation}
      renderItem={({ item: { name } }) => (
        <StateRow
          name={name}
          isChosen={selectedStates.includes(name)}
          isSingleSelect={isSingleSelect}
          onPress={onPressState}
          style={rowStyle}
        />
      )}
    />
  );
};

const rowStyles = StyleSheet.create({
  chosen: { backgroundColor: 'rgba(219, 255, 249, 0.1)' },
});
