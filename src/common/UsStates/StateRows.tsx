/*
 * Draws the states as check boxes or, in single-select mode, as radio buttons. The caller owns the
 * selection: a press reports the state's name through `onPressState`, and the rows change once a
 * new `selectedStates` comes in.
 */
import { memo } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { CheckBoxWithTitle } from '../CheckBox';
import type { UsState } from './usStates';

type RowProps = {
  name: string;
  isChosen: boolean;
  isSingleSelect: boolean;
  onPress: (name: string) => void;
};

/**
 * Memoised, so a new selection redraws only the rows whose `isChosen` flips, as long as
 * `onPressState` keeps its identity.
 */
const StateRow = memo(function StateRow({ name, isChosen, isSingleSelect, onPress }: RowProps) {
  return (
    <CheckBoxWithTitle
      title={name}
      isRadio={isSingleSelect}
      isBordered={false}
      checked={isChosen}
      onPress={() => onPress(name)}
      containerStyle={isChosen && rowStyles.chosen}
    />
  );
});

type Props = Omit<FlatListProps<UsState>, 'data' | 'renderItem'> & {
  data: readonly UsState[];
  selectedStates: readonly string[];
  isSingleSelect?: boolean;
  onPressState: (name: string) => void;
};

/** The list of a state picker. */
export const StateRows = (props: Props) => {
  // `list` is spread after the defaults, which callers may override, but before `extraData` and
  // `keyExtractor`, which they may not.
  const { selectedStates, isSingleSelect = false, onPressState, ...list } = props;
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
        />
      )}
    />
  );
};

const rowStyles = StyleSheet.create({
  chosen: { backgroundColor: 'rgba(219, 255, 249, 0.1)' },
});
