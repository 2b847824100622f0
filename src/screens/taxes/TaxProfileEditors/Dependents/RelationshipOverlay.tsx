/*
 * Offers the known relationships as a radio list in a drawer that slides in. It keeps no choice of
 * its own: the checked entry follows from the saved answer, and a tap hands the new one to the
 * parent. The back arrow, the close button and a press outside all close it without choosing.
 */
import { ScrollView, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { stateSelectionStyles as panel } from '../StateSelection';
import { relationShipList } from './relationships';

type Props = {
  /**
   * Compared by exact text, so an answer that is not in the list leaves no radio checked.
   */
  savedAnswer: string;
  middleText: string;
  onOptionPress: (relationship: string) => void;
  onClose: () => void;
};

/** A tap on a relationship chooses it and closes the drawer. */
export const RelationshipOverlay = (props: Props) => {
  // The overlay below is open for as long as it is mounted; the parent shows and hides it by
  // rendering it or not, so onClose has to lead to unmounting.
  const { savedAnswer, middleText, onOptionPress, onClose } = props;
  return (
    <Overlay
      isOpen
      animationType="slide"
      onClose={onClose}
      onPressOutsideChildren={onClose}
      hasCloseButton
    >
      <View style={panel.bottomOverlayContainer}>
        <View style={panel.overlayHeaderContainer}>
          <Touchable
            accessibilityLabel="Back"
            hitSlop={12}
            onPress={onClose}
            style={panel.overlayIconContainer}
          >
            <Icon type={Icon.TYPE.CHEVRON_LEFT} color={themeColor.white} />
          </Touchable>
          <Text accessibilityRole="header" fontWeight="SemiBold" style={panel.overlayHeaderText}>
            {middleText}
          </Text>
        </View>
        <ScrollView contentContainerStyle={panel.overlayContentContainer}>
          <View role="radiogroup">
            {relationShipList.map((relationship) => {
              const isChosen = savedAnswer === relationship;
              return (
                <CheckBoxWithTitle
                  key={relationship}
                  title={relationship}
                  isRadio
                  isBordered={false}
                  checked={isChosen}
                  containerStyle={[
                    panel.overlayItemContainer,
                    isChosen && panel.activeItemContainer,
                  ]}
                  onPress={() => {
                    // The answer is handed over before the drawer closes. Tapping the checked
                    // entry reports the same relationship again, so a choice can be replaced here
                    // but not removed.
                    onOptionPress(relationship);
                    onClose();
                  }}
                />
              );
            })}
          </View>
        </ScrollView>
      </View>
    </Overlay>
  );
};
