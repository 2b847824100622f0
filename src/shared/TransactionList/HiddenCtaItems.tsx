/*
 * Turns swipe actions into something people can use, in two forms: coloured picture buttons that
 * lie behind a row, and accessibility actions set on the row itself. Both take their labels from
 * lookOfSwipe and end in the same handleAction, so a screen reader user gets the same choices as
 * someone who swipes.
 */
import {
  type AccessibilityActionEvent,
  Image,
  type ImageSourcePropType,
  StyleSheet,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { themeColor } from '@/kit/theme';
import { SWIPE_BUTTON_WIDTH } from './swipeActions';

/**
 * The picture is a function, so the asset is looked up when a button is drawn and not while this
 * module loads.
 */
type Look = { label: string; color: string; picture: () => ImageSourcePropType };

const accept: Look = {
  label: 'Accept',
  color: themeColor.velmorGreen,
  picture: () => assetIndex.swipeAccept,
};
const reject: Look = {
  label: 'Reject',
  color: themeColor.velmorOrange,
  picture: () => assetIndex.swipeReject,
};

/**
 * Every action other than the two accepting ones gets the reject look, so a new kind of accept has
 * to be added here.
 */
const lookOfSwipe = (action: SwipeAction): Look =>
  action === SWIPE_ACTIONS.accept || action === SWIPE_ACTIONS.acceptIncome ? accept : reject;

/** The same actions for screen readers, on the row itself. */
export const accessibleSwipes = (
  actions: readonly SwipeAction[],
  handleAction: (action: SwipeAction) => void,
) => ({
  accessibilityActions: actions.map((name) => ({ name, label: lookOfSwipe(name).label })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
    // An event whose name is not among the offered actions finds nothing and is ignored.
    const action = actions.find((name) => name === nativeEvent.actionName);
    if (action) handleAction(action);
  },
});

type Props = {
  actions: readonly SwipeAction[];
  handleAction: (action: SwipeAction) => void;
  closeRow: () => void;
};

/** The buttons behind a row. */
export const HiddenCtaItems = ({ actions, handleAction, closeRow }: Props) =>
  actions.map((action) => {
    const { label, color, picture } = lookOfSwipe(action);
    return (
      <Touchable
        key={action}
        accessibilityLabel={label}
        onPress={() => {
          // The row begins to slide shut before the action runs, so it does not stand open while
          // the action does its work.
          closeRow();
          handleAction(action);
        }}
        style={[ctaStyles.button, { backgroundColor: color }]}
      >
        <Image source={picture()} tintColor={themeColor.black} style={ctaStyles.picture} />
      </Touchable>
    );
  });

const ctaStyles = StyleSheet.create({
  button: { width: SWIPE_BUTTON_WIDTH, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 32, height: 32 },
});
