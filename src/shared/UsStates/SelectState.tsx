/*
 * Lays out a picker for states: a heading, a search field, tags for the chosen names, the list of
 * rows and a button. useStateChoice holds the search text, the rows to show and the chosen names,
 * and the pieces here only draw them and report presses back. The choice leaves the picker when
 * the button is pressed, not at each tap.
 */
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { isIOS } from '@/platform/device';
import { TransactionSearchInput } from '../TransactionSearchInput';
import { StateRows } from './StateRows';
import { StateTags } from './StateTags';
import { useStateChoice } from './useStateChoice';

export type SelectStateProps = {
  isSingleSelect?: boolean;
  /**
   * When false, the subtitle goes with the title.
   */
  showTitle?: boolean;
  title?: string;
  /** Only where several states can be chosen. */
  subTitle?: string;
  /**
   * When false, the list is gone, the search field stays empty whatever is typed, and the body
   * takes its height from its content.
   */
  showFlatList?: boolean;
  showSelectedStateTags?: boolean;
  /**
   * Can only disable the button further: with no state chosen it is disabled anyway.
   */
  isButtonDisabled?: boolean;
  /** The names chosen at first. */
  savedAnswer?: readonly string[];
  /**
   * Called when the search field gets the focus, which its search icon brings about as well.
   */
  onSearchBarPress?: () => void;
  /** Gets the names in the order of choice; the button waits for it. */
  handleOnPressPrimaryButton?: (names: string[]) => unknown;
  /**
   * Undefined and '' both give 'Next'.
   */
  primaryButtonTitle?: string;
};

/**
 * With the list shown, the body of a window 800 high is 600 on iOS and 640 elsewhere.
 */
const SHARE_OF_SCREEN = isIOS ? 0.75 : 0.8;

/** Picks states inside a sheet. */
export const SelectState = (props: SelectStateProps) => {
  const { isSingleSelect = false, showTitle = true, title = '', subTitle = '' } = props;
  const { showFlatList = true, showSelectedStateTags = true } = props;
  const { height } = useWindowDimensions();
  // Called here and not in the list, so that the tags, the rows and the button share one choice.
  const choice = useStateChoice(props.savedAnswer, isSingleSelect);
  const { selectedStates } = choice;
  return (
    <>
      {showTitle ? (
        <View style={pickerStyles.heading}>
          <Text type="H6" fontWeight="SemiBold" level={2}>
            {title}
          </Text>
          {subTitle && !isSingleSelect ? <Text style={pickerStyles.dim}>{subTitle}</Text> : null}
        </View>
      ) : null}
      <View style={[pickerStyles.body, showFlatList && { height: height * SHARE_OF_SCREEN }]}>
        <TransactionSearchInput
          placeholder="Search"
          value={showFlatList ? choice.text : ''}
          onChangeText={choice.setText}
          onFocus={props.onSearchBarPress}
          returnKeyLabel="Done"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
        {showSelectedStateTags ? (
          <StateTags names={selectedStates} onRemove={choice.remove} />
        ) : null}
        {showFlatList ? (
          <StateRows
            data={choice.data}
            selectedStates={selectedStates}
            isSingleSelect={isSingleSelect}
            onPressState={choice.press}
            style={pickerStyles.list}
          />
        ) : null}
        <PrimaryButton
          title={props.primaryButtonTitle || 'Next'}
          disabled={props.isButtonDisabled || selectedStates.length === 0}
          onPress={() => props.handleOnPressPrimaryButton?.([...selectedStates])}
        />
      </View>
    </>
  );
};

const pickerStyles = StyleSheet.create({
  heading: { gap: 8, marginBottom: 16 },
  dim: { opacity: 0.5 },
  // In a sheet that may not get as tall, the list gives way and not the button.
  body: { flexShrink: 1, gap: 16 },
  list: { flex: 1 },
});
