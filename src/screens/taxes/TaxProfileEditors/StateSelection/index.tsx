/*
 * Lets somebody search for and select several states, and hands the names over on Done. The shared
 * choice hook holds the search text, the filtered rows and the selection, while this component
 * adds the layout, the event and the scroll hint. Selected states also appear as tags, so they can
 * be removed even when the search hides their row.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { StateRows, StateTags, useStateChoice } from '@/shared/UsStates';
import { stateSelectionStyles } from './stateSelectionStyles';

export { stateSelectionStyles } from './stateSelectionStyles';

type Props = {
  /**
   * Taken as the starting selection; changes stay in the hook until Done.
   */
  savedAnswer: readonly string[];
  /**
   * Called only from Done, always followed by goToNextQuestion.
   */
  saveAnswer: (names: string[]) => void;
  goToNextQuestion: () => void;
};

/**
 * The fade below appends 00 to this colour as its alpha, which works only with a six-digit hex
 * value. The gradient then runs from fully transparent to the plain background.
 */
const background = themeColor.defaultBGColor;

/** Asks for all states in which somebody earns money, over an editor. */
export const StateSelection = (props: Props) => {
  const choice = useStateChoice(props.savedAnswer);
  const { selectedStates } = choice;
  // The arrow hints that the list goes on. It disappears at the first drag and does not return
  // while the component is mounted.
  const [isHintShown, setIsHintShown] = useState(true);

  // Done is disabled while nothing is selected, so a press on it passes on at least one state.
  const confirm = () => {
    logClickEvent({
      short_desc: 'StateSelectionOnClickNext',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // A fresh array is handed out, which the caller may keep or change without touching the
    // selection here.
    props.saveAnswer([...selectedStates]);
    // Comes after saving, so the answer is already with the caller when this view is left.
    props.goToNextQuestion();
  };

  // The view brings no header, as it stands over an editor, and the keyboard's own Done merely
  // closes the keyboard without confirming the choice.
  return (
    <VelmorScreen
      withoutHeader
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Done"
      primaryButtonDisabled={selectedStates.length === 0}
      primaryButtonOnPress={confirm}
    >
      <View style={stateSelectionStyles.page}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Select all states where you earn income
        </Text>
        <TransactionSearchInput
          placeholder="Search"
          value={choice.text}
          onChangeText={choice.setText}
          returnKeyLabel="Done"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
        <StateTags names={selectedStates} onRemove={choice.remove} />
        <View style={stateSelectionStyles.listContainer}>
          <StateRows
            data={choice.data}
            selectedStates={selectedStates}
            onPressState={choice.press}
            rowStyle={stateSelectionStyles.itemContainer}
            onScrollBeginDrag={() => setIsHintShown(false)}
          />
          <LinearGradient
            colors={[`${background}00`, background]}
            style={stateSelectionStyles.fade}
          >
            {isHintShown ? (
              <Icon type={Icon.TYPE.CARET_DOWN} size={Icon.SIZES.XS} color={themeColor.silver} />
            ) : null}
          </LinearGradient>
        </View>
      </View>
    </VelmorScreen>
  );
};
