/*
 * Renders the decisions for a deposit's card: reject and accept side by side, and skipping below
 * them. A press only calls performSwipe with the matching action, and the owner carries it out.
 * Spacing follows the window's height and useIsLow. The frame styles of such a card and the limit
 * for a tall window are exported for use elsewhere.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { IncomeAction } from '../PossibleIncome/data/incomeActions';

const { acceptIncome, rejectIncome, skipLaterIncome } = SWIPE_ACTIONS;

/**
 * Inclusive: at a height of 800 the skip button gets a bottom margin of 18, at 799 one of 3.
 */
export const TALL_WINDOW = 800;

type Props = {
  /**
   * Changes the two titles only; the actions sent stay the same.
   */
  isMultiple?: boolean;
  /**
   * Blocks Reject and Accept but not skipping, which depends on canSkip alone.
   */
  isLocked?: boolean;
  /**
   * Counts as true when left out. False dims the skip button, blocks it and marks it as disabled
   * for screen readers.
   */
  canSkip?: boolean;
  performSwipe: (action: IncomeAction) => void;
};

/** The lower part of a deposit's card: what can be decided about it. */
export const CardActions = (props: Props) => {
  const { isMultiple = false, isLocked = false, canSkip = true, performSwipe } = props;
  // Comes from a hook, so the margin follows when the window is turned or resized.
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const isLow = useIsLow();
  return (
    <>
      <View style={[actionStyles.divider, isLow && actionStyles.lowDivider]} />
      <View style={actionStyles.buttons}>
        <PrimaryButton
          title={isMultiple ? 'Reject all' : 'Reject'}
          disabled={isLocked}
          onPress={() => performSwipe(rejectIncome)}
          containerStyle={actionStyles.button}
        />
        <PrimaryButton
          title={isMultiple ? 'Accept all' : 'Accept'}
          disabled={isLocked}
          onPress={() => performSwipe(acceptIncome)}
          containerStyle={actionStyles.button}
        />
      </View>
      <Touchable
        disabled={!canSkip}
        aria-disabled={!canSkip}
        onPress={() => performSwipe(skipLaterIncome)}
        style={[
          actionStyles.skip,
          { marginBottom: isTall ? 18 : 3 },
          isLow && actionStyles.lowSkip,
          !canSkip && actionStyles.disabled,
        ]}
      >
        <Text fontWeight="SemiBold">Skip for later</Text>
      </Touchable>
    </>
  );
};

/** The edge of such a card. */
export const { cardFrame, cardGlow } = StyleSheet.create({
  cardFrame: {
    borderWidth: 1,
    borderRadius: 20,
    borderColor: themeColor.incomeViolet,
    backgroundColor: '#212121',
  },
  cardGlow: { paddingHorizontal: 16, boxShadow: '0px 0px 12px rgba(133, 90, 255, 0.35)' },
});

/**
 * The low variants stand later in their style lists and so win: the divider's margin drops from 16
 * to 8 and the skip button's upper one from 15 to 8. Two buttons of 48% leave a gap of 4% between
 * them.
 */
const actionStyles = StyleSheet.create({
  divider: { height: 1, marginVertical: 16, backgroundColor: themeColor.black70 },
  lowDivider: { marginVertical: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
  skip: { alignSelf: 'center', marginTop: 15, paddingVertical: 2, paddingHorizontal: 8 },
  lowSkip: { marginTop: 8 },
  disabled: { opacity: 0.5 },
});
