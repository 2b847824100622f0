/*
 * Draws the top bar of the review: the running total of deductions in the middle, the way back on
 * the left and undo on the right. The total is taken from the whole list of expenses in the pile,
 * and undo shows while the undo stack holds something.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { RollingAmount } from '@/kit/RollingAmount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { deductionsTotal } from '../../data/reviewQueue';
import { useCardScreenContext } from './context';

export const HeaderBar = () => {
  const { pile, frame, actions } = useCardScreenContext();
  // Undo counts as wanted unless the frame passes false. Without a backIcon the button is a larger
  // chevron labelled "Back"; only HOME changes the label to "Home".
  const { backIcon, onBackPress, showUndo = true } = frame;
  const isLow = useIsLow();
  return (
    <View style={[barStyles.bar, isLow && barStyles.low]}>
      <View style={[barStyles.total, isLow && barStyles.inLine]}>
        <Text fontSize={themefonts.font13} style={barStyles.label}>
          Total deductions
        </Text>
        <RollingAmount amount={deductionsTotal(pile.allExpenses)} style={barStyles.amount} />
      </View>
      <Touchable
        accessibilityLabel={backIcon === 'HOME' ? 'Home' : 'Back'}
        onPress={onBackPress}
        style={barStyles.button}
      >
        <Icon
          type={backIcon ?? 'CHEVRON_LEFT'}
          size={backIcon ? 'S' : 'M'}
          color={themeColor.white}
        />
      </Touchable>
      {showUndo && pile.undoCardStack.length > 0 ? (
        <Touchable
          accessibilityLabel="Undo"
          onPress={actions.handleCardUndo}
          style={barStyles.button}
        >
          <Icon type="UNDO" color={themeColor.white} />
        </Touchable>
      ) : null}
    </View>
  );
};

/**
 * The total lies across the full width, outside the row, so it stays centred whether or not undo
 * is there. Its pointerEvents of none lets presses reach the buttons under it.
 */
const barStyles = StyleSheet.create({
  bar: {
    height: 78,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    zIndex: 3,
    backgroundColor: themeColor.darkGreen,
  },
  low: { height: 44 },
  total: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  inLine: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  label: { opacity: 0.7 },
  amount: { fontSize: themefonts.font20, color: themeColor.white },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
