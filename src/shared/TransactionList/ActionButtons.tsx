/*
 * Draws the row of action buttons under a list with a selection. The list's context names the
 * actions and their order, LOOKS gives each its picture and label, and a press goes back to the
 * context's handleAction. How many buttons there are decides how tightly the labels are set.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useTransactionListContext } from './context';

/**
 * An action that is missing here gets no button, so a new swipe action needs an entry before it
 * can show. The pictures are functions, so assetIndex is read when a button is drawn and not when
 * this module loads.
 */
const LOOKS: Partial<Record<SwipeAction, { picture: () => ImageSourcePropType; label: string }>> = {
  [SWIPE_ACTIONS.accept]: { picture: () => assetIndex.accesptTick, label: 'DEDUCTION' },
  [SWIPE_ACTIONS.editCategory]: { picture: () => assetIndex.learnEditIcon, label: 'EDIT CATEGORY' },
  [SWIPE_ACTIONS.reject]: { picture: () => assetIndex.rejectCross, label: 'NON DEDUCTION' },
  [SWIPE_ACTIONS.cpa]: { picture: () => assetIndex.learnCPA, label: 'CPA' },
  [SWIPE_ACTIONS.later]: { picture: () => assetIndex.learnLater, label: 'LATER' },
  [SWIPE_ACTIONS.acceptIncome]: { picture: () => assetIndex.accesptTick, label: 'ACCEPT' },
  [SWIPE_ACTIONS.rejectIncome]: { picture: () => assetIndex.rejectCross, label: 'REJECT' },
  [SWIPE_ACTIONS.skipLaterIncome]: {
    picture: () => assetIndex.learnLater,
    label: 'SKIP FOR LATER',
  },
};

/**
 * From this many buttons on, the label 'EDIT CATEGORY' is put on two lines.
 */
const MANY = 3;

/** One button for each action that the list offers for its selection. */
export const ActionButtons = () => {
  const { actionIcons, handleAction } = useTransactionListContext();
  // Without a list of actions the bar is still drawn, only with no buttons in it.
  const { actionButtons = [] } = actionIcons;
  return (
    <View style={barStyles.bar}>
      {actionButtons.map((action) => {
        const look = LOOKS[action];
        if (!look) return null;
        // With accept, edit and reject there are three buttons and the label becomes 'EDIT' above
        // 'CATEGORY'; with two it stays on one line. The accessibility label keeps its space
        // either way.
        const isBroken = action === SWIPE_ACTIONS.editCategory && actionButtons.length >= MANY;
        return (
          <Touchable
            key={action}
            accessibilityLabel={look.label}
            onPress={() => {
              // Not awaited: the button must work again while a question is open.
              void handleAction({ action, actionType: EXPENSE_ACTION_TYPES.button });
            }}
            style={barStyles.button}
          >
            <View style={barStyles.picture}>
              <Image source={look.picture()} style={barStyles.image} />
            </View>
            <Text
              type="XS"
              center
              style={[barStyles.label, actionButtons.length > 4 && barStyles.tightLabel]}
            >
              {isBroken ? look.label.replace(' ', '\n') : look.label}
            </Text>
          </Touchable>
        );
      })}
      <View style={barStyles.filler} />
    </View>
  );
};

/**
 * The buttons share the width equally: on a screen 360 wide, four of them get (360 - 32) / 4 = 82
 * each. The filler is positioned absolutely, so it hangs 40 below the bar without adding to its
 * height of 90 or taking a share of the row.
 */
const barStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 90,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '#C4C4C420',
    backgroundColor: themeColor.blackSecondary,
  },
  button: { flex: 1, alignItems: 'center', paddingTop: 12 },
  picture: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  image: { width: 24, height: 24 },
  label: { letterSpacing: 1 },
  // Five labels are wider than a phone.
  tightLabel: { fontSize: 9, letterSpacing: 0.5 },
  // Continues the bar to the edge of the screen.
  filler: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 40,
    backgroundColor: themeColor.blackSecondary,
  },
});
