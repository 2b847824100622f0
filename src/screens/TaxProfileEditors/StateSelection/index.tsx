/*
 * Lets the user search a list of states, pick one or more and confirm the choice. `useStateChoice`
 * holds the search text, the rows and the selection, starting from the saved answer, and the
 * search field, tags and rows all work on that one object. Nothing is saved while the user picks:
 * only `confirm` passes the names on and then asks for the next question. The callbacks are
 * optional, so the screen also works where a caller needs just some of them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { TransactionSearchInput } from '@/common/TransactionSearchInput';
import { themeColor } from '@/common/theme';
import { StateRows, StateTags, useStateChoice } from '@/common/UsStates';
import { VelmorScreen, type VelmorScreenProps } from '@/common/VelmorScreen';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { logClickEvent } from '@/services/analytics/events';
import { stateSelectionStyles } from './stateSelectionStyles';

export { stateSelectionStyles } from './stateSelectionStyles';

type Props = {
  /**
   * Handed to `useStateChoice` as the starting choice; leaving it out is allowed.
   */
  savedAnswer?: readonly string[];
  /**
   * Receives the whole selection under the question `EARNING_STATES`, not just what has changed.
   */
  saveAnswer?: (questionId: number, names: string[]) => void;
  goToNextQuestion?: () => void;
  goToPreviousQuestion?: () => void;
  title?: string;
  noSubText?: boolean;
  showSelectedStateTags?: boolean;
  middleTitle?: string;
  /**
   * Spread last over the screen's props, so that a caller can replace any set here, including the
   * title, the button and its handler.
   */
  velmorScreenProps?: VelmorScreenProps;
};

/**
 * Needs to be a six-digit hex colour, because the fade appends `00` to it as alpha: a value like
 * `#101010` becomes `#10101000`, the same colour fully transparent.
 */
const background = themeColor.defaultBGColor;

/** Asks for all states in which somebody earns money, on a screen of its own. */
export const StateSelection = (props: Props) => {
  const { title = 'Select state for tax filing', noSubText, showSelectedStateTags } = props;
  const choice = useStateChoice(props.savedAnswer);
  const { selectedStates } = choice;
  // The arrow that points to more rows goes with the first drag of the list and doesn't come back
  // while the screen is mounted.
  const [isHintShown, setIsHintShown] = useState(true);

  const confirm = () => {
    logClickEvent({
      short_desc: 'StateSelectionOnClickNext',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // Saves before moving on, so the answer is handed over while this screen is still the current
    // one. The copy gives the caller an array of its own.
    props.saveAnswer?.(TAX_PROFILE_QUESTIONS.EARNING_STATES, [...selectedStates]);
    props.goToNextQuestion?.();
  };

  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={props.middleTitle}
      onBackPress={props.goToPreviousQuestion}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonDisabled={selectedStates.length === 0}
      primaryButtonOnPress={confirm}
      {...props.velmorScreenProps}
    >
      <View style={stateSelectionStyles.page}>
        <View>
          <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
            {title}
          </Text>
          {noSubText ? null : <Text color={themeColor.silver}>Pick one or more.</Text>}
        </View>
        <TransactionSearchInput
          placeholder="Search"
          value={choice.text}
          onChangeText={choice.setText}
          returnKeyLabel="Done"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
        {showSelectedStateTags ? (
          <StateTags names={selectedStates} onRemove={choice.remove} />
        ) : null}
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
