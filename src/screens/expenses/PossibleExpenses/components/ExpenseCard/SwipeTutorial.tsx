/*
 * Covers the screen with a modal that offers both ways to decide a group, with a hint below that
 * one has to be picked first. Visibility belongs to the parent, and no state is kept here. Either
 * choice runs its own callback and then closeOverlay, while Back, Ok and the modal's close request
 * run closeOverlay alone, so they leave the group undecided.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { BackAwareModal } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { GroupChoice } from '@/shared/SwipeCard/GroupChoice';

type Props = {
  isVisible: boolean;
  closeOverlay: () => void;
  handleOneAtATime: () => void;
  handleAllTogether: () => void;
};

/** Asks how to decide a group that somebody tried to swipe before choosing. */
export const SwipeTutorial = (props: Props) => {
  const { isVisible, closeOverlay } = props;
  const { width } = useWindowDimensions();
  // Builds a press handler that reports the choice first and closes second. The result of the
  // choice is not awaited, so closing does not wait for work it starts.
  const choose = (choice: () => void) => () => {
    choice();
    closeOverlay();
  };
  // Has to stay below useWindowDimensions: React needs the same hooks in the same order whether
  // the modal is shown or hidden.
  if (!isVisible) return null;
  return (
    <BackAwareModal animationType="fade" onRequestClose={closeOverlay}>
      <SafeArea style={tutorialStyles.page}>
        <Touchable accessibilityLabel="Back" onPress={closeOverlay} style={tutorialStyles.back}>
          <Icon type="CHEVRON_LEFT" size="M" color={themeColor.white} />
        </Touchable>
        <View style={tutorialStyles.choice}>
          <GroupChoice
            onOneAtATime={choose(props.handleOneAtATime)}
            onAllTogether={choose(props.handleAllTogether)}
          />
        </View>
        <Image
          source={assetIndex.arrowUpwards}
          style={[tutorialStyles.arrow, { marginLeft: width * 0.4 }]}
          resizeMode="contain"
        />
        <View style={[tutorialStyles.box, { width: width * 0.8 }]}>
          <Text center type="BASE">
            First select one of the options
          </Text>
          <PrimaryButton title="Ok" onPress={closeOverlay} containerStyle={tutorialStyles.ok} />
        </View>
      </SafeArea>
    </BackAwareModal>
  );
};

/**
 * Percentage margins are measured against the parent's width, the top one too: in a parent 400
 * wide, choice gets a top margin of 180.
 */
const tutorialStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.black120 },
  back: { alignSelf: 'flex-start', margin: 16 },
  choice: { marginTop: '45%', marginHorizontal: '5%' },
  arrow: { width: 45, height: 45, marginVertical: 12 },
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    padding: 24,
    borderRadius: 16,
    backgroundColor: themeColor.black80,
  },
  ok: { width: 178, marginTop: 20 },
});
